import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { ensureToken } from '#/core/requests/ensureToken';
import { keepFresh } from '#/core/requests/freshness';
import { request } from '#/core/requests/request';
import type { Failure } from '#/core/state/actions';
import { call, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getRegion } from '#/features/account/consumer/selectors';
import { isScanRequired } from '#/features/paying/cards/cardErrors';
import { haveCardScanned } from '#/features/paying/cards/scan/haveCardScanned';
import { getSeonDeviceInfo } from '#/features/service/device/selectors';
import * as types from '../../actions';
import type { PaymentConfirmation } from '../../answers';
import type { BankPaymentFields, CardPaymentFields, OrderCardParams } from '../../paymentTypes';
import { INVALID_PAYMENT, OrderFailPaymentFlowError } from './OrderFailPaymentFlowError';
import type { Accepted } from './types';
import { toConfirmError } from './UnansweredPaymentError';

/** Tindle Pay is not tokenised: the confirmation names it. */
type NamedMethod = [paymentMethodId?: string | number, paymentMethodType?: 'TINDLE_PAY'];

function* sendCardConfirm(
  { paymentType, order }: CardPaymentFields,
  traceId: string,
  usedOCR: boolean,
  method: NamedMethod,
): Saga<Accepted | Failure> {
  if (paymentType === 'PARTIAL') {
    return yield* request({
      apiFunction: apiEndpoints.doConfirmPartialCardPayment,
      apiArgumentsArray: [traceId, order, usedOCR, ...method],
      successType: types.CONFIRM_PARTIAL_CARD_PAYMENT_SUCCESS,
      failureType: types.CONFIRM_PARTIAL_CARD_PAYMENT_FAILURE,
      changes: 'orders',
    });
  }
  return yield* request({
    apiFunction: apiEndpoints.doFinalizeOrderCardPaymentRequest,
    apiArgumentsArray: [yield* select(getSeonDeviceInfo), traceId, usedOCR, ...method],
    successType: types.FINALIZE_ORDER_CARD_PAYMENT_SUCCESS,
    failureType: types.FINALIZE_ORDER_CARD_PAYMENT_FAILURE,
    changes: 'orders',
  });
}

/** Charges the payment. It is sent again only when the back-end has asked for a scan, and the card has matched. */
export function* finishCardPayment(
  requested: CardPaymentFields,
  traceId: string,
  card: OrderCardParams,
  ...method: NamedMethod
): Saga<Accepted> {
  for (;;) {
    const outcome = yield* sendCardConfirm(requested, traceId, card.usedOCR ?? false, method);
    if (!('error' in outcome)) return { data: outcome.data };
    if (!isScanRequired(outcome.error)) throw toConfirmError(outcome.error);
    if (!(yield* haveCardScanned({ traceId, card, isPayNow: true }))) {
      throw new OrderFailPaymentFlowError(INVALID_PAYMENT, true);
    }
  }
}

function* sendBankConfirm(
  { paymentType, order, paymentMethodId }: BankPaymentFields,
  traceId: string,
): Saga<PaymentConfirmation> {
  const session = [yield* ensureToken(), yield* select(getRegion)] as const;
  if (paymentType === 'PARTIAL') {
    const confirm = apiEndpoints.doConfirmPartialBankAccountPayment(...session);
    return yield* call(confirm, traceId, order, paymentMethodId);
  }
  const signals = yield* select(getSeonDeviceInfo);
  const confirm = apiEndpoints.doFinalizeOrderBankAccountPaymentRequest(...session, signals);
  return yield* call(confirm, traceId, paymentMethodId);
}

export function* finishBankAccountPayment(
  requested: BankPaymentFields,
  traceId: string,
): Saga<Accepted> {
  try {
    const send = () => sendBankConfirm(requested, traceId);
    return { data: yield* keepFresh({ changes: 'orders' }, send) };
  } catch (failure) {
    throw toConfirmError(failure);
  }
}
