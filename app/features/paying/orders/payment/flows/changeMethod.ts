import isEqual from 'fast-deep-equal';

import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { closeScreens, isOnShow } from '#/core/navigation/presence';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { showToast } from '#/core/sharedComponents/toast/actions';
import type { Action, Failure, Success } from '#/core/state/actions';
import { put, select } from '#/core/state/effects';
import { inTurn } from '#/core/state/inTurn';
import type { RootState, Saga } from '#/core/state/types';
import { closeChallenge, finalise3DS } from '#/features/paying/cards/threeDS/finalise3DS';
import { getTindlePaymentMethodId } from '#/features/paying/tindlePay/selectors';
import * as actions from '../../actions';
import type { CardChangeFields } from '../../paymentTypes';
import { getOrderItemById } from '../../selectors';
import type { OrderId } from '../../types';
import { CardNotAddedError, doAddNewCard, doCompleteCardAdd } from './addCardForOrder';
import { tellFailureByToast, toFlowError } from './attemptPayment';
import { nameCardSideMethod } from './describePayment';
import { OrderFailPaymentFlowError } from './OrderFailPaymentFlowError';
import { changingMethod } from './paymentScreens';
import { getApplePayToken } from './paymentSource';
import { reloadOrder, reloadOwed } from './reloadStates';
import type { PaymentMethodName } from './types';

type Completion = Action<typeof actions.ORDER_CHANGE_PREFERRED_CARD_USER_COMPLETE_3DS>;

/** The outcome of the change request, or nothing where a challenge has taken over. */
type Steps = Saga<Success | Failure | undefined>;

function* failOrderChangePaymentFlow(
  orderId: OrderId,
  paymentMethod: PaymentMethodName,
  thrown: unknown,
): Saga {
  const failure = toFlowError(thrown);
  if (!(failure instanceof CardNotAddedError)) {
    yield* put(actions.orderPaymentFlowFailure(failure.error, failure.hideError));
  }
  if (failure.hideError) return;
  amplitudeClient.logEventWithProps('Order Change Payment', { paymentMethod, status: 'Failure' });
  if (!isOnShow(changingMethod(orderId))) yield* tellFailureByToast(orderId);
}

/** Gives whether the order has its new method. */
function* attemptChange(
  orderId: OrderId,
  paymentMethod: PaymentMethodName,
  steps: Steps,
): Saga<boolean> {
  try {
    const outcome = yield* inTurn(steps);
    if (outcome && 'error' in outcome) throw new OrderFailPaymentFlowError(outcome.error);
    return outcome !== undefined;
  } catch (thrown) {
    yield* failOrderChangePaymentFlow(orderId, paymentMethod, thrown);
    return false;
  }
}

const getMethod = (state: RootState, orderId: OrderId) =>
  getOrderItemById(state, orderId)?.orderPayment;

/** Where the answer was lost: the order, loaded again, tells whether it has another method. */
function* findChanged(
  orderId: OrderId,
  before: ReturnType<typeof getMethod>,
): Saga<object | undefined> {
  yield* reloadOwed(orderId);
  const isChanged = before && !isEqual(before, yield* select(getMethod, orderId));
  return isChanged ? {} : undefined;
}

function* sendChange(
  apiFunction: typeof apiEndpoints.doOrderChangePreferredCardWithTindlePay,
  orderId: OrderId,
  methodId?: string | number | null,
): Steps {
  if (!methodId) throw new OrderFailPaymentFlowError();
  const before = yield* select(getMethod, orderId);
  return yield* request({
    apiFunction,
    apiArgumentsArray: [orderId, methodId],
    successType: actions.ORDER_CHANGE_PREFERRED_CARD_SUCCESS,
    failureType: actions.ORDER_CHANGE_PREFERRED_CARD_FAILURE,
    changes: 'orders',
    readBack: () => findChanged(orderId, before),
  });
}

const changeToCard = (orderId: OrderId, token?: string | null) =>
  sendChange(apiEndpoints.doOrderChangePreferredCard, orderId, token);

function* changeAsRequested(requested: CardChangeFields): Steps {
  const { orderId, cardParams, paymentSchedules } = requested;
  if (requested.isPayingWithApplePay) {
    const source = yield* getApplePayToken({
      paymentType: 'ORDER_PAYMENT_CHANGE',
      paymentId: orderId,
      paymentSchedules,
    });
    return yield* sendChange(apiEndpoints.doOrderChangePreferredCardWithApplePay, orderId, source);
  }
  if (requested.isPayingWithTinpay) {
    const methodId = yield* select(getTindlePaymentMethodId);
    return yield* sendChange(
      apiEndpoints.doOrderChangePreferredCardWithTindlePay,
      orderId,
      methodId,
    );
  }
  if (!requested.isNewCard) return yield* changeToCard(orderId, cardParams.token);
  const token = yield* doAddNewCard(requested);
  return token === undefined ? undefined : yield* changeToCard(orderId, token);
}

function* changeToChallengedCard({ traceId, originalAction, workflow }: Completion): Steps {
  if (!(yield* finalise3DS(traceId, workflow))) throw new CardNotAddedError();
  closeChallenge();
  const token = yield* doCompleteCardAdd(traceId, originalAction.cardParams);
  return yield* changeToCard(originalAction.orderId, token);
}

function* changeCardSide(
  { orderId, isPayingWithApplePay, isPayingWithTinpay }: CardChangeFields,
  steps: Steps,
): Saga {
  const method = nameCardSideMethod(isPayingWithApplePay, isPayingWithTinpay);
  if (!(yield* attemptChange(orderId, method, steps))) return;
  closeScreens(changingMethod(orderId));
  yield* put(showToast({ content: t('orders.toast.cardChangedRedesign'), type: 'SUCCESS' }));
  yield* reloadOrder(orderId);
  amplitudeClient.logEventWithProps('Order Change Payment - V2', {
    paymentMethod: method === 'TINDLE_PAY' ? 'TINPAY' : method,
    status: 'Success',
    paymentType: (yield* select(getOrderItemById, orderId))?.paymentType,
  });
}

/** To a card, wallet pay or Tindle Pay. */
export const doOrderChangePreferredCard = (requested: CardChangeFields) =>
  changeCardSide(requested, changeAsRequested(requested));

export const doOrderChangePreferredCardUserComplete3DS = (completion: Completion) =>
  changeCardSide(completion.originalAction, changeToChallengedCard(completion));

export function* doOrderChangePreferredBankAccount({
  orderId,
  bankAccountId,
}: Action<typeof actions.ORDER_CHANGE_PREFERRED_BANK_ACCOUNT_REQUEST>): Saga {
  const paymentMethod = 'ACH_BANK_ACCOUNT';
  const before = yield* select(getMethod, orderId);
  const change = request({
    apiFunction: apiEndpoints.doOrderChangePreferredBankAccount,
    apiArgumentsArray: [orderId, bankAccountId],
    successType: actions.ORDER_CHANGE_PREFERRED_BANK_ACCOUNT_SUCCESS,
    failureType: actions.ORDER_CHANGE_PREFERRED_BANK_ACCOUNT_FAILURE,
    changes: 'orders',
    readBack: () => findChanged(orderId, before),
  });
  if (!(yield* attemptChange(orderId, paymentMethod, change))) return;
  yield* put(showToast({ content: t('orders.toast.paymentMethodUpdated'), type: 'SUCCESS' }));
  yield* reloadOrder(orderId);
  amplitudeClient.logEventWithProps('Order Change Payment', { paymentMethod, status: 'Success' });
  closeScreens(changingMethod(orderId));
}
