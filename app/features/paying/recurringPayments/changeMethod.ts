import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { closeScreens, isOnShow } from '#/core/navigation/presence';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { showToast } from '#/core/sharedComponents/toast/actions';
import { ask, put, select } from '#/core/state/effects';
import { inTurn } from '#/core/state/inTurn';
import type { Saga } from '#/core/state/types';
import * as cards from '#/features/paying/cards/actions';
import { keepAddedCard } from '#/features/paying/orders/payment/flows/addCardForChange';
import { toFlowError } from '#/features/paying/orders/payment/flows/attemptPayment';
import { OrderFailPaymentFlowError } from '#/features/paying/orders/payment/flows/OrderFailPaymentFlowError';
import {
  findCardError,
  getApplePayToken,
} from '#/features/paying/orders/payment/flows/paymentSource';
import { getTindleState } from '#/features/paying/tindlePay/selectors';
import * as actions from './actions';
import { changingMethod } from './agreementScreens';
import { readAgreement } from './readAgreement';
import type { BillingAgreementId, BillingAgreementRecord, MethodChange } from './types';

interface NewMethod {
  cardId?: string | number;
  paymentSourceId?: string | number;
  tindlePaymentMethodId?: string | number;
}

/** The card scan was left: that is no failure to keep. */
class ScanLeftError extends OrderFailPaymentFlowError {}

const logChange = (event: string, { isPayingWithApplePay }: MethodChange, status: string) =>
  amplitudeClient.logEventWithProps(event, {
    paymentMethod: isPayingWithApplePay ? 'APPLE_PAY' : 'CREDIT_CARD',
    status,
  });

/** Adds the card without 3-D Secure, and gives its id. */
function* doAddNewCard({ cardParams }: MethodChange): Saga<string | undefined> {
  if (yield* findCardError(cardParams)) throw new OrderFailPaymentFlowError(undefined, true);

  const outcome = yield* ask(cards.tokenizeCard(cardParams, true), [
    cards.TOKENIZE_CARD_SUCCESS,
    cards.TOKENIZE_CARD_FAILURE,
  ]);
  if (outcome.type === cards.TOKENIZE_CARD_FAILURE) {
    throw outcome.failure === 'silent'
      ? new ScanLeftError(outcome, true)
      : new OrderFailPaymentFlowError(outcome);
  }
  yield* keepAddedCard(outcome.data);
  return outcome.data?.id;
}

function* prepareMethod(change: MethodChange): Saga<NewMethod> {
  if (change.isPayingWithApplePay) {
    const paymentSourceId = yield* getApplePayToken({
      paymentType: 'AGREEMENT_PAYMENT_CHANGE',
      paymentId: change.agreementId,
    });
    return { paymentSourceId };
  }
  if (change.isPayingWithTindlePay) {
    const { paymentSourceId, tindlePaymentMethodId } = yield* select(getTindleState);
    return { paymentSourceId, tindlePaymentMethodId };
  }
  const cardId = change.isNewCard ? yield* doAddNewCard(change) : change.cardParams.id;
  if (!cardId) throw new OrderFailPaymentFlowError();
  return { cardId };
}

const isPaidWith =
  ({ cardId, tindlePaymentMethodId }: NewMethod) =>
  ({ paymentMethod }: BillingAgreementRecord) =>
    cardId
      ? String(paymentMethod?.id) === String(cardId)
      : paymentMethod?.type === (tindlePaymentMethodId ? 'TINDLE_PAY' : 'APPLE_PAY');

function* sendChange(agreementId: BillingAgreementId, method: NewMethod): Saga {
  const outcome = yield* request({
    apiFunction: apiEndpoints.doBillingAgreementChangePaymentMethod,
    apiArgumentsArray: [
      agreementId,
      method.cardId,
      method.paymentSourceId,
      method.tindlePaymentMethodId,
    ],
    successType: actions.UPDATE_PAYMENT_METHOD_FOR_BILLING_AGREEMENT_SUCCESS,
    failureType: actions.UPDATE_PAYMENT_METHOD_FOR_BILLING_AGREEMENT_FAILURE,
    successArgs: { agreementId },
    failureArgs: { agreementId },
    changes: 'agreements',
    readBack: readAgreement(agreementId, isPaidWith(method)),
  });
  if (outcome.type === actions.UPDATE_PAYMENT_METHOD_FOR_BILLING_AGREEMENT_FAILURE)
    throw new OrderFailPaymentFlowError(outcome);
}

function* changeMethod(change: MethodChange): Saga {
  yield* sendChange(change.agreementId, yield* prepareMethod(change));
}

function* failAgreementChangePaymentFlow(
  change: MethodChange,
  failure: OrderFailPaymentFlowError,
): Saga {
  const { agreementId } = change;
  const hasLeft = !isOnShow(changingMethod(agreementId));
  yield* put(actions.agreementPaymentFlowFailure(agreementId, failure.error, failure.hideError));
  if (hasLeft || failure instanceof ScanLeftError) {
    yield* put(actions.closeAgreementErrorModal(agreementId));
  }
  if (failure.hideError) return;
  logChange('Billing Agreement Change Payment', change, 'Failure');
  if (hasLeft) yield* put(showToast({ content: t('errors.default'), type: 'FAILURE' }));
}

export function* doBillingAgreementChangePaymentMethod(change: MethodChange): Saga {
  const { agreementId } = change;
  try {
    yield* inTurn('payments', changeMethod(change));
  } catch (thrown) {
    yield* failAgreementChangePaymentFlow(change, toFlowError(thrown));
    return;
  }
  closeScreens(changingMethod(agreementId));
  yield* put(showToast({ content: t('orders.toast.cardChangedRedesign'), type: 'SUCCESS' }));
  yield* put(actions.getBillingAgreementById(agreementId));
  logChange('Billing Agreement Change Payment - V2', change, 'Success');
}
