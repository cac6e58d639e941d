import { SessionNames, startTrace } from '#/core/analytics/tracing';
import type { Saga } from '#/core/state/types';
import type { BankPaymentFields } from '../../paymentTypes';
import { attemptPayment } from './attemptPayment';
import { finishBankAccountPayment } from './confirmPayment';
import { describePayment } from './describePayment';
import { finishBankAccountPaymentFlow } from './finishPayment';
import { startPayment } from './startPayment';
import type { Accepted } from './types';

function* chargeBankAccount(requested: BankPaymentFields): Saga<Accepted> {
  const { traceId } = yield* startPayment('bankAccount', requested);
  return yield* finishBankAccountPayment(requested, traceId);
}

export function* doOrderBankAccountPaymentFlow(requested: BankPaymentFields): Saga {
  const trace = startTrace({ name: SessionNames.orderPayment.bankAccount });
  try {
    const payment = describePayment(requested, 'ACH_BANK_ACCOUNT');
    const accepted = yield* attemptPayment(payment, chargeBankAccount(requested));
    if (accepted) yield* finishBankAccountPaymentFlow(payment, accepted, requested.paymentTotal);
  } finally {
    trace.stop();
  }
}
