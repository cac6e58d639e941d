/*
 * Lists and shows a consumer's billing and purchase agreements, and lets a billing agreement be
 * ended or paid in another way. Agreements are looked up among those of the signed-in consumer, so
 * an id that belongs to someone else is simply not found. Changes are made on the held agreement
 * itself, and the reply is built afterwards from that same object.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';

import { ApiError, notFound } from '../../errors';
import { hostOf } from '../../links';
import {
  billingAgreementRecord,
  purchaseAgreementDetails,
  purchaseAgreementRecord,
} from '../../records/agreements';
import { orderRecord, scheduleRecord } from '../../records/orders';
import { ordersOf } from '../../state/orders/orders';
import { billingAgreementsOf, purchaseAgreementsOf } from '../../state/paying/agreements';
import { chosenMethod, type MethodChoice } from '../../state/paying/chosenMethod';
import { walletOf } from '../../state/paying/wallet';
import { consumerOf } from '../../state/sessions';

interface ById {
  Params: { id: string };
}

const BILLING = '/v1/consumers/billing-agreements';
const PURCHASE = '/v1/consumers/purchase-agreements';

/**
 * Ids are numbers but come as text in the path, so they are compared as text: '7' finds agreement
 * 7, while '07' finds nothing.
 */
const find = <Agreement extends { id: number }>(agreements: Agreement[], id: string) => {
  const agreement = agreements.find(held => String(held.id) === id);
  if (!agreement) throw notFound('agreement');
  return agreement;
};

const findBilling = (request: FastifyRequest<ById>) => {
  const consumer = consumerOf(request);
  const agreement = find(billingAgreementsOf(consumer), request.params.id);
  return {
    consumer,
    agreement,
    // A function and not a finished record: the routes that cancel or change the agreement call it
    // afterwards, so the reply shows the new state.
    record: () => billingAgreementRecord(consumer, agreement, hostOf(request)),
  };
};

/** Recurring payments and pre-orders. */
export const agreements = async (server: FastifyInstance) => {
  server.get<{ Querystring: { offset?: string; limit?: string } }>(BILLING, async request => {
    const consumer = consumerOf(request);
    // Offset and limit come as text. Left out, they give the first ten agreements; an offset
    // beyond the end gives an empty list.
    const from = Number(request.query.offset ?? 0);
    return billingAgreementsOf(consumer)
      .slice(from, from + Number(request.query.limit ?? 10))
      .map(agreement => billingAgreementRecord(consumer, agreement, hostOf(request)));
  });

  server.get<ById>(`${BILLING}/:id`, async request => findBilling(request).record());

  server.delete<ById>(`${BILLING}/:id`, async request => {
    const { agreement, record } = findBilling(request);
    // The agreement stays in the list with its new status, so it can still be fetched after it has
    // been cancelled.
    agreement.status = 'CANCELLED';
    return record();
  });

  server.get<ById>(`${BILLING}/:id/orders`, async request => {
    const { consumer, agreement } = findBilling(request);
    // Orders have no link to an agreement here, so they are matched: online orders at the same
    // store, dated at or after the start of the agreement. Stores are compared by identity, which
    // needs orders and agreements to hold the very same store object.
    return ordersOf(consumer)
      .filter(({ store, channel }) => store === agreement.store && channel === 'ONLINE')
      .filter(({ orderDate }) => orderDate >= agreement.since)
      .map(order => ({
        ...orderRecord(consumer, order, hostOf(request)),
        paymentSchedules: order.instalments.map(held => scheduleRecord(consumer, order, held)),
      }));
  });

  server.put<ById & { Body: MethodChoice & { cardId?: string } }>(
    `${BILLING}/:id/payment-method`,
    async request => {
      const { consumer, agreement, record } = findBilling(request);
      // Must come before the payment is touched, so that an agreement that has ended keeps the one
      // it had.
      if (agreement.status !== 'ACTIVE') {
        throw new ApiError(412, 'precondition_failed', 'The agreement has ended');
      }
      // The app names a saved card by its id, while chosenMethod takes a token, so the id is taken
      // out and the card's token put in. That token replaces one sent in the body, and it is
      // undefined when the id fits no card in the wallet.
      const { cardId, ...choice } = request.body;
      const token = walletOf(consumer).cards.find(({ id }) => id === cardId)?.token;
      agreement.payment = chosenMethod(consumer, {}, { ...choice, token });
      // Cleared so that no bin from before the change stays beside the new payment.
      agreement.bin = undefined;
      return record();
    },
  );

  server.get(PURCHASE, async request => {
    const consumer = consumerOf(request);
    return purchaseAgreementsOf(consumer).map(agreement =>
      purchaseAgreementRecord(consumer, agreement, hostOf(request)),
    );
  });

  server.get<ById>(`${PURCHASE}/:id`, async request => {
    const consumer = consumerOf(request);
    const agreement = find(purchaseAgreementsOf(consumer), request.params.id);
    // The details are sent for a single agreement only; the list above goes without them.
    return {
      ...purchaseAgreementRecord(consumer, agreement, hostOf(request)),
      details: purchaseAgreementDetails(consumer, agreement),
    };
  });
};
