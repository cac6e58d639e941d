/*
 * Lists refunds that have no order and lets the consumer attach each to one. The consumer picks a
 * refund, asks for the orders that fit it, and posts the pair. Both later steps go through
 * findOrphan and candidatesOf, so the POST accepts just those orders that the search would offer.
 * An attached refund leaves the consumer's list.
 */
import type { FastifyInstance } from 'fastify';

import { ApiError, notFound } from '../../errors';
import type { Consumer } from '../../state/consumers';
import { dateFromNow } from '../../state/dates';
import { moneyOf } from '../../state/money';
import { ordersOf, priceOf, refund } from '../../state/orders/orders';
import { perConsumer } from '../../state/perConsumer';
import { consumerOf } from '../../state/sessions';

interface Orphan {
  id: number;
  /** As the card network names the shop. */
  name: string;
  cents: number;
  /**
   * Counted back from today: dateFromNow is given it negated, so 3 means three days ago.
   */
  daysAgo: number;
  /** The search for its order fails. */
  isBroken?: boolean;
}

/** With several orders that fit, with one, with none, and with a search that fails. */
const ORPHANS: Orphan[] = [
  { id: 70_411, name: 'NORTHSIDE GROCER 014', cents: 1840, daysAgo: 3 },
  { id: 70_398, name: 'BLUE DOOR BOOKS', cents: 1299, daysAgo: 4 },
  { id: 70_352, name: 'CORNER FLORIST', cents: 2400, daysAgo: 8 },
  { id: 70_317, name: 'PETAL NAIL STUDIO', cents: 3500, daysAgo: 11, isBroken: true },
];

/** Refunds made in store that reached us without an order. */
const orphansOf = perConsumer(({ behaviour }) => {
  // Both slice and the spread below make a new array. The POST removes entries in place, and on a
  // shared ORPHANS that would take the refund from other consumers too.
  if (behaviour === 'one-orphan-refund') return ORPHANS.slice(0, 1);
  return behaviour === 'orphan-refund' ? [...ORPHANS] : [];
});

/**
 * The id is text in a URL and may be a number in a body, hence Number: "70411" and 70411 find the
 * same refund. Text that is no number becomes NaN, which equals nothing, and ends in a 404.
 */
const findOrphan = (consumer: Consumer, id: number | string) => {
  const orphan = orphansOf(consumer).find(held => held.id === Number(id));
  if (!orphan) throw notFound('refund');
  return orphan;
};

/**
 * The network's name may go on after the shop's, so the start is compared: a store called
 * "Northside Grocer" fits "NORTHSIDE GROCER 014". Just the store's side is put in capitals, so the
 * names in ORPHANS must be in capitals already.
 */
const candidatesOf = (consumer: Consumer, { name }: Orphan) =>
  ordersOf(consumer).filter(
    ({ channel, store }) =>
      channel === 'IN_STORE_CARD' && name.startsWith(store.name.toUpperCase()),
  );

export const refunds = async (server: FastifyInstance) => {
  const url = '/v1/consumers/orphan-refunds';

  server.get(url, async request => {
    const consumer = consumerOf(request);
    return orphansOf(consumer).map(({ id, name, cents, daysAgo }) => ({
      id,
      schemeMerchantName: name,
      refundAmount: moneyOf(consumer, cents),
      refundDate: dateFromNow(-daysAgo),
    }));
  });

  server.get<{ Params: { id: string } }>(`${url}/:id/orders`, async request => {
    const consumer = consumerOf(request);
    const orphan = findOrphan(consumer, request.params.id);
    if (orphan.isBroken) throw new ApiError(500, 'error');
    return candidatesOf(consumer, orphan).map(order => ({
      id: order.id,
      merchantName: order.store.name,
      originalAmount: moneyOf(consumer, priceOf(order)),
      orderDate: order.orderDate,
    }));
  });

  server.post<{ Body: Record<'orphanRefundId' | 'orderTransactionId', number | string> }>(
    url,
    async request => {
      const consumer = consumerOf(request);
      const orphan = findOrphan(consumer, request.body.orphanRefundId);
      const order = candidatesOf(consumer, orphan).find(
        ({ id }) => id === Number(request.body.orderTransactionId),
      );
      // An order that exists but does not fit the refund gets the same 404 as an unknown one.
      if (!order) throw notFound('order');
      refund(order, orphan.cents);
      // Comes after refund, so the orphan stays listed if that throws. The splice lasts because it
      // changes the held array itself.
      orphansOf(consumer).splice(orphansOf(consumer).indexOf(orphan), 1);
      return {};
    },
  );
};
