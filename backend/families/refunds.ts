/*
 * Lists a consumer's refunds that have no order, offers orders for them, and drops a refund from
 * the list once it is posted. The GET and the POST share the object that perConsumer keeps.
 */
import type { FastifyInstance } from 'fastify';

import { notFound } from '../errors';
import type { Consumer } from '../state/consumers';
import { dateFromNow } from '../state/dates';
import { moneyOf } from '../state/money';
import { ordersOf, totalOf } from '../state/orders';
import { perConsumer } from '../state/perConsumer';
import { consumerOf } from '../state/sessions';

/** In-store refunds that reached us without an order. Only one seeded consumer has some. */
const orphansOf = perConsumer(consumer => ({
  refunds:
    consumer.behaviour === 'orphan-refund'
      ? [
          {
            id: 1,
            schemeMerchantName: 'NORTHSIDE GROCER 014',
            refundAmount: moneyOf(consumer, 1840),
            refundDate: dateFromNow(-3),
          },
        ]
      : [],
}));

/**
 * Filters by channel alone, so the answer is the same for whichever refund id stands in the URL.
 */
const candidates = (consumer: Consumer) =>
  ordersOf(consumer)
    .filter(({ channel }) => channel === 'IN_STORE_CARD')
    .map(order => ({
      id: order.id,
      merchantName: order.store.name,
      originalAmount: moneyOf(consumer, totalOf(order)),
      orderDate: order.orderDate,
    }));

export const refunds = async (server: FastifyInstance) => {
  server.get(
    '/v1/consumers/orphan-refunds',
    async request => orphansOf(consumerOf(request)).refunds,
  );

  server.get('/v1/consumers/orphan-refunds/:id/orders', async request =>
    candidates(consumerOf(request)),
  );

  server.post<{ Body: { orphanRefundId: number | string } }>(
    '/v1/consumers/orphan-refunds',
    async request => {
      // The list sits inside an object so that it can be replaced below and the next request still
      // sees the change.
      const held = orphansOf(consumerOf(request));
      // Number lets both 1 and "1" match. Other text becomes NaN, which equals no id, and leads to
      // the 404.
      const refund = held.refunds.find(({ id }) => id === Number(request.body.orphanRefundId));
      if (!refund) throw notFound('refund');
      held.refunds = held.refunds.filter(({ id }) => id !== refund.id);
      return {};
    },
  );
};
