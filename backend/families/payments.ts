/*
 * Takes payments in two steps: an init stores what is to be paid in a trace, and a confirm spends
 * the trace and settles. The trace holds a list of orders with their payments, so one confirmation
 * can cover several orders. The confirm routes share one handler and differ in whether the route
 * or the body names the method. One further route turns autopay back on for an order.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';

import { ApiError } from '../errors';
import type { Consumer } from '../state/consumers';
import { toCents } from '../state/money';
import {
  findInstalment,
  findOrder,
  isOverdue,
  type Order,
  orderOwed,
  owedOf,
  settle,
  spread,
} from '../state/orders';
import { bankPayment, cardPayment, tindlePayment } from '../state/payWith';
import { consumerOf } from '../state/sessions';
import { findTrace, openTrace, spendTrace, vaultUrl, type Trace } from '../state/traces';
import { type PaymentMethodType, walletOf } from '../state/wallet';

type Pays = NonNullable<Trace['pays']>;

/**
 * Leaves out instalments with nothing owed and fails only when none remain: of two ids with the
 * first already paid, just the second is charged. Each instalment makes its own entry, even when
 * two belong to one order.
 */
const owedSchedules = (consumer: Consumer, ids: (string | number)[]): Pays => {
  const pays = ids.flatMap(id => {
    const { order, instalment } = findInstalment(consumer, id);
    const amount = owedOf(instalment);
    return amount > 0 ? [{ order, payments: [{ instalment, amount }] }] : [];
  });
  if (pays.length === 0) throw new ApiError(412, 'no_outstanding_payments');
  return pays;
};

const start = (request: FastifyRequest, consumer: Consumer, pays: Pays) => ({
  url: vaultUrl(request),
  traceId: openTrace(consumer, pays).id,
});

interface Confirmation {
  traceId: string;
  paymentMethodType?: PaymentMethodType;
}

/** Points for payments that come in time. */
const pointsFor = (pays: Pays) => {
  // One point for each payment whose instalment is not overdue, whatever its amount: three
  // payments with one overdue give "2".
  const points = pays
    .flatMap(({ payments }) => payments)
    .filter(({ instalment }) => !isOverdue(instalment)).length;
  return { toastType: 'points', tierEarned: null, pointsEarned: String(points) };
};

/**
 * The order's own payment is reused as it is when the method is the same. Otherwise the first bank
 * account, the tag or the first card is taken; a method not named here, such as APPLE_PAY, falls
 * through to the first card.
 */
const savedMethod = (consumer: Consumer, { payment }: Order, method: PaymentMethodType) => {
  const { cards, bankAccounts, tindleTag } = walletOf(consumer);
  if (method === payment.method) return payment;
  if (method === 'ACH_BANK_ACCOUNT') return bankPayment(bankAccounts[0]);
  return method === 'TINDLE_PAY' ? tindlePayment(tindleTag) : cardPayment(cards[0]);
};

const confirm = async (request: FastifyRequest, method?: PaymentMethodType) => {
  const { traceId, paymentMethodType } = request.body as Confirmation;
  // The method fixed by the route wins, then the one in the body, then the credit card.
  const paidWith = method ?? paymentMethodType ?? 'CREDIT_CARD';
  const needsVault = paidWith === 'CREDIT_CARD' || paidWith === 'APPLE_PAY';
  // Looked up before it is spent, so a confirmation that lacks a card is refused with the trace
  // still unspent.
  const { card, hasSavedMethod } = findTrace(traceId);
  if (needsVault && !card && !hasSavedMethod) {
    throw new ApiError(412, 'precondition_failed', 'No card was tokenised');
  }
  // A trace that pays nothing gives an empty list: nothing is settled and the points are "0".
  const { pays = [] } = spendTrace(consumerOf(request), traceId);
  // Counted before settle, while the instalments still show whether they were overdue.
  const nuvra = pointsFor(pays);
  for (const { order, payments } of pays) {
    // A card on the trace wins over the method asked for. Without one the method is chosen anew
    // for each order, since savedMethod compares it with that order's own payment.
    settle(payments, card ? cardPayment(card) : savedMethod(consumerOf(request), order, paidWith));
  }
  return { nuvra };
};

interface ById {
  Params: { id: string };
}

export const payments = async (server: FastifyInstance) => {
  for (const kind of ['card', 'paynow', 'paynow/lending']) {
    server.post<{ Body: { paymentScheduleIds: (string | number)[] } }>(
      `/v1/consumers/payment-schedules/${kind}/init`,
      async request => {
        const consumer = consumerOf(request);
        return start(request, consumer, owedSchedules(consumer, request.body.paymentScheduleIds));
      },
    );
  }
  for (const kind of ['card', 'paynow']) {
    server.post<ById>(`/v1/consumers/payment-schedules/:id/${kind}/init`, async request => {
      const consumer = consumerOf(request);
      return start(request, consumer, owedSchedules(consumer, [request.params.id]));
    });
  }
  server.post('/v1/consumers/payment-schedules/card/confirm', async request => confirm(request));
  // The bank account is fixed here, so a method in the body has no effect.
  server.post('/v1/consumers/payment-schedules/paynow/confirm', async request =>
    confirm(request, 'ACH_BANK_ACCOUNT'),
  );
  server.post('/v1/consumers/payment-schedules/paynow/lending/confirm', async request =>
    confirm(request),
  );

  server.post<ById & { Body: { amount: { amount: string | number } } }>(
    '/v1/consumers/orders/:id/custom-payment/init',
    async request => {
      const consumer = consumerOf(request);
      const order = findOrder(consumer, request.params.id);
      // The parts all belong to one order, so they make a single entry in the trace.
      const parts = spread(order, toCents(request.body.amount.amount));
      return start(request, consumer, [{ order, payments: parts }]);
    },
  );
  server.post<ById>('/v1/consumers/orders/:id/full-payment/lending/init', async request => {
    const consumer = consumerOf(request);
    const order = findOrder(consumer, request.params.id);
    // Spreads the whole debt as it stands at the start; the confirmation settles these stored
    // amounts.
    return start(request, consumer, [{ order, payments: spread(order, orderOwed(order)) }]);
  });
  for (const kind of ['custom-payment', 'full-payment/lending']) {
    server.post<ById>(`/v1/consumers/orders/:id/${kind}/confirm`, async request =>
      confirm(request),
    );
  }

  server.post<ById>('/v1/consumers/orders/:id/lending/enable-autopay', async request => {
    // The flag is kept the other way round, so enabling means false. Repeating the call changes
    // nothing.
    findOrder(consumerOf(request), request.params.id).isAutopayOff = false;
    return {};
  });
};
