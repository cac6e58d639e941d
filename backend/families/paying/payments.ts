/*
 * Takes payments in two steps. An init route works out which instalments are paid and how much,
 * and stores this in a trace; a confirm route finds the trace, picks the payment method and
 * settles. The inits all end in start and the confirm routes share one handler, so the sums come
 * from the trace and not from the confirming request. A trace marked isPayOff has its interest
 * forgiven and its amounts worked out anew.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';

import { ApiError } from '../../errors';
import { currencyOfCountry, toCents } from '../../state/money';
import {
  findInstalment,
  findOrder,
  type Order,
  orderOwed,
  owedOf,
  settle,
  spread,
} from '../../state/orders/orders';
import { forgiveInterest } from '../../state/orders/payOff';
import { checkBrand, chosenMethod } from '../../state/paying/chosenMethod';
import { cardPayment } from '../../state/paying/payWith';
import { findTrace, openTrace, spendTrace, type Trace, vaultUrl } from '../../state/paying/traces';
import type { PaymentMethodType } from '../../state/paying/wallet';
import { earnPoints, pointsFor } from '../../state/rewards/loyalty';
import { consumerOf } from '../../state/sessions';

type Id = string | number;

interface Confirmation {
  traceId: string;
  paymentMethodId?: Id;
  paymentMethodType?: PaymentMethodType;
}

interface ById {
  Params: { id: string };
}

const nothingOwed = () => new ApiError(412, 'no_outstanding_payments');

const start = (request: FastifyRequest, pays: NonNullable<Trace['pays']>) => ({
  url: vaultUrl(request),
  traceId: openTrace(consumerOf(request), pays).id,
});

/** All of them or none: the consumer agreed to their sum. */
const startInstalments = (request: FastifyRequest, ids: Id[]) => {
  // Ids become text before they enter the Set, so that 7 and "7" count as one instalment and it is
  // not paid twice: [7, "7", 8] leads to two lookups.
  const found = [...new Set(ids.map(String))].map(id => findInstalment(consumerOf(request), id));
  const payments = found.map(({ instalment }) => ({ instalment, amount: owedOf(instalment) }));
  // The empty list must be refused before the next line takes the first element. A single
  // instalment with nothing owed refuses the whole request.
  if (payments.length === 0 || payments.some(({ amount }) => amount === 0)) throw nothingOwed();
  const [{ order }] = found;
  // Compares order objects by identity, not by id.
  if (found.some(held => held.order !== order))
    throw new ApiError(422, 'invalid_object', 'One order at a time');
  return start(request, { order, payments });
};

const findOwedOrder = (request: FastifyRequest<ById>) => {
  const order = findOrder(consumerOf(request), request.params.id);
  if (orderOwed(order) === 0) throw nothingOwed();
  return order;
};

/** A bank account and Tindle Pay are named by the confirmation; all else has been through the vault. */
const methodOf = (
  { consumer, card, savedMethod }: Trace,
  order: Order,
  { paymentMethodType, paymentMethodId }: Confirmation,
) => {
  // The type named in the confirmation goes first, so it wins even when the trace holds a card or
  // a saved method.
  if (paymentMethodType === 'ACH_BANK_ACCOUNT')
    return chosenMethod(consumer, order, { bankAccountId: paymentMethodId });
  if (paymentMethodType === 'TINDLE_PAY')
    return chosenMethod(consumer, order, { tindlePaymentMethodId: paymentMethodId });
  // Comes before the card: a trace that has both pays with the saved method.
  if (savedMethod) return chosenMethod(consumer, order, savedMethod);
  if (!card) throw new ApiError(412, 'precondition_failed', 'No card was tokenised');
  // The result is not used, so a brand that does not fit can stop the payment only by a throw.
  checkBrand(order, card);
  return cardPayment(card);
};

const confirm = async (request: FastifyRequest<{ Body: Confirmation }>) => {
  const consumer = consumerOf(request);
  const trace = findTrace(request.body.traceId);
  if (!trace.pays) throw new ApiError(412, 'precondition_failed', 'The trace pays nothing');
  const { order, payments, isPayOff } = trace.pays;
  const method = methodOf(trace, order, request.body);
  // Spent once a method is found: a confirmation that methodOf rejects never gets here. The check
  // below comes after it, so a payment refused there has already used the trace and needs a new
  // start.
  spendTrace(consumer, trace.id);
  // Another payment may have come between the start and now.
  if (payments.some(({ instalment, amount }) => amount > owedOf(instalment))) throw nothingOwed();

  // Worked out from the amounts agreed at the start, before interest is forgiven and the
  // instalments are settled.
  const points = pointsFor(order, payments);
  if (isPayOff) forgiveInterest(order);
  // orderOwed is read after forgiveInterest, so the stored amounts no longer count for a pay-off.
  // If the order owed 10500 cents at the start and 10000 after forgiveInterest, 10000 is settled.
  settle(isPayOff ? spread(order, orderOwed(order)) : payments, method);
  return { nuvra: earnPoints(consumer, points) };
};

/** A start names what is to be paid and opens a trace. Money moves when the trace is confirmed, once. */
export const payments = async (server: FastifyInstance) => {
  for (const kind of ['card', 'paynow', 'paynow/lending']) {
    server.post<{ Body: { paymentScheduleIds: Id[] } }>(
      `/v1/consumers/payment-schedules/${kind}/init`,
      async request => startInstalments(request, request.body.paymentScheduleIds),
    );
    server.post(`/v1/consumers/payment-schedules/${kind}/confirm`, confirm);
  }
  for (const kind of ['card', 'paynow']) {
    // Wraps the one id in a list, so the same checks apply. The trace id is enough to confirm, so
    // these need no confirm route of their own.
    server.post<ById>(`/v1/consumers/payment-schedules/:id/${kind}/init`, async request =>
      startInstalments(request, [request.params.id]),
    );
  }

  server.post<ById & { Body: { amount: { amount: Id; currency: string } } }>(
    '/v1/consumers/orders/:id/custom-payment/init',
    async request => {
      const order = findOwedOrder(request);
      const { amount, currency } = request.body.amount;
      // toCents is given the bare amount without its currency, so a foreign currency has to be
      // refused before it.
      if (currency !== currencyOfCountry(consumerOf(request).countryCode))
        throw new ApiError(422, 'invalid_amount');
      return start(request, { order, payments: spread(order, toCents(amount)) });
    },
  );
  server.post<ById>('/v1/consumers/orders/:id/full-payment/lending/init', async request => {
    const order = findOwedOrder(request);
    // The one start that sets isPayOff. The amounts stored here still serve in confirm for the
    // check of what is owed and for the points.
    return start(request, { order, payments: spread(order, orderOwed(order)), isPayOff: true });
  });
  for (const kind of ['custom-payment', 'full-payment/lending']) {
    server.post(`/v1/consumers/orders/:id/${kind}/confirm`, confirm);
  }
};
