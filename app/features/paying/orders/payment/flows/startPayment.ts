import { toCents, toMoneyText } from '#/core/i18n/cents';
import type { Money } from '#/core/i18n/money';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { ensureToken } from '#/core/requests/ensureToken';
import { call, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getRegion } from '#/features/account/consumer/selectors';
import type { PaymentInitResult } from '../../answers';
import type { PaymentTarget } from '../../paymentTypes';
import type { OrderId } from '../../types';
import { OrderFailPaymentFlowError } from './OrderFailPaymentFlowError';

const STARTS = {
  card: {
    chosen: apiEndpoints.doInitInstallmentCardPaymentRequest,
    custom: apiEndpoints.doInitPartialCardPaymentRequest,
    one: apiEndpoints.doInitOrderCardPaymentRequest,
  },
  bankAccount: {
    chosen: apiEndpoints.doInitInstallmentBankAccountPaymentRequest,
    custom: apiEndpoints.doInitPartialBankAccountPaymentRequest,
    one: apiEndpoints.doInitOrderBankAccountPaymentRequest,
  },
};

type Requested = PaymentTarget & { order: OrderId };

/** Of an instalment, what is on its way from a bank already is not charged again. */
export const amountOf = (target: PaymentTarget) =>
  target.paymentType ? target.paymentSchedule : target.paymentSchedule.summary.payable;

/** Nobody is charged an amount that they weren't shown. */
export const requireAmount = (money?: Money | null) => {
  if (!money?.currency || !(toCents(money.amount) > 0)) throw new OrderFailPaymentFlowError();
  return money;
};

export const requireStart = (result?: PaymentInitResult | null) => {
  if (!result?.url || !result.traceId) throw new OrderFailPaymentFlowError(result);
  return result;
};

function* sendStart(kind: keyof typeof STARTS, requested: Requested): Saga<PaymentInitResult> {
  const { chosen, custom, one } = STARTS[kind];
  const session = [yield* ensureToken(), yield* select(getRegion)] as const;
  switch (requested.paymentType) {
    case 'INSTALLMENT':
      return yield* call(chosen(...session), requested.paymentSchedule.paymentScheduleIds);
    case 'PARTIAL':
      return yield* call(
        custom(...session),
        toMoneyText(requested.paymentSchedule),
        requested.order,
      );
    default:
      return yield* call(one(...session), requested.paymentSchedule.id);
  }
}

/** Names what is to be paid. Nothing is charged until the trace that comes back is confirmed. */
export function* startPayment(
  kind: keyof typeof STARTS,
  requested: Requested,
): Saga<PaymentInitResult> {
  requireAmount(amountOf(requested));
  let result: PaymentInitResult;
  try {
    result = yield* sendStart(kind, requested);
  } catch (failure) {
    throw new OrderFailPaymentFlowError(failure);
  }
  return requireStart(result);
}
