import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { closeScreens, isOnShow } from '#/core/navigation/presence';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { ReadBack } from '#/core/requests/types';
import { showToast } from '#/core/sharedComponents/toast/actions';
import type { Action, Failure, Success } from '#/core/state/actions';
import { put, select } from '#/core/state/effects';
import { inTurn } from '#/core/state/inTurn';
import type { Saga } from '#/core/state/types';
import { closeChallenge, finalise3DS } from '#/features/paying/cards/threeDS/finalise3DS';
import { getTindlePaymentMethodId } from '#/features/paying/tindlePay/selectors';
import * as actions from '../../actions';
import type { CardChangeFields } from '../../paymentTypes';
import { getOrderItemById } from '../../selectors';
import type { OrderId } from '../../types';
import { getPaymentMethodAndIdByOrder } from '../paymentHelpers';
import { CardNotAddedError, doAddNewCard, doCompleteCardAdd } from './addCardForChange';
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
    const outcome = yield* inTurn('payments', steps);
    if (outcome && 'error' in outcome) throw new OrderFailPaymentFlowError(outcome.error);
    return outcome !== undefined;
  } catch (thrown) {
    yield* failOrderChangePaymentFlow(orderId, paymentMethod, thrown);
    return false;
  }
}

type MethodId = string | number;

/** The order names the card behind a wallet otherwise than the wallet does. */
const readMethod = (orderId: OrderId, kind: PaymentMethodName, id: MethodId): ReadBack => ({
  load: () => reloadOwed(orderId),
  find: state => {
    const held = getPaymentMethodAndIdByOrder(getOrderItemById(state, orderId));
    return kind === 'APPLE_PAY'
      ? held.paymentMethod === kind
      : String(held.paymentMethodId) === String(id);
  },
});

function* sendChange(
  apiFunction: typeof apiEndpoints.doOrderChangePreferredCardWithTindlePay,
  orderId: OrderId,
  kind: PaymentMethodName,
  methodId?: MethodId | null,
): Steps {
  if (!methodId) throw new OrderFailPaymentFlowError();
  return yield* request({
    apiFunction,
    apiArgumentsArray: [orderId, methodId],
    successType: actions.ORDER_CHANGE_PREFERRED_CARD_SUCCESS,
    failureType: actions.ORDER_CHANGE_PREFERRED_CARD_FAILURE,
    changes: 'orders',
    readBack: readMethod(orderId, kind, methodId),
  });
}

const changeToCard = (orderId: OrderId, token?: string | null) =>
  sendChange(apiEndpoints.doOrderChangePreferredCard, orderId, 'CREDIT_CARD', token);

function* changeAsRequested(requested: CardChangeFields): Steps {
  const { orderId, cardParams, paymentSchedules } = requested;
  if (requested.isPayingWithApplePay) {
    const source = yield* getApplePayToken({
      paymentType: 'ORDER_PAYMENT_CHANGE',
      paymentId: orderId,
      paymentSchedules,
    });
    return yield* sendChange(
      apiEndpoints.doOrderChangePreferredCardWithApplePay,
      orderId,
      'APPLE_PAY',
      source,
    );
  }
  if (requested.isPayingWithTinpay) {
    const methodId = yield* select(getTindlePaymentMethodId);
    return yield* sendChange(
      apiEndpoints.doOrderChangePreferredCardWithTindlePay,
      orderId,
      'TINDLE_PAY',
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
  const change = request({
    apiFunction: apiEndpoints.doOrderChangePreferredBankAccount,
    apiArgumentsArray: [orderId, bankAccountId],
    successType: actions.ORDER_CHANGE_PREFERRED_BANK_ACCOUNT_SUCCESS,
    failureType: actions.ORDER_CHANGE_PREFERRED_BANK_ACCOUNT_FAILURE,
    changes: 'orders',
    readBack: readMethod(orderId, paymentMethod, bankAccountId),
  });
  if (!(yield* attemptChange(orderId, paymentMethod, change))) return;
  yield* put(showToast({ content: t('orders.toast.paymentMethodUpdated'), type: 'SUCCESS' }));
  yield* reloadOrder(orderId);
  amplitudeClient.logEventWithProps('Order Change Payment', { paymentMethod, status: 'Success' });
  closeScreens(changingMethod(orderId));
}
