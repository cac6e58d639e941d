/*
 * Answers the app's questions about orders: the list in pages, a single order, its instalments,
 * what is still owing and the sums due by period. The routes find the consumer of the request,
 * pick from that consumer's orders and pass them to the record builders, which shape the answer.
 * What is owing is worked out anew from the instalments on each request, and no handler here
 * changes an order itself.
 */
import type { FastifyInstance } from 'fastify';

import { ticketIdOfReturn } from '../../helpDesk/tickets';
import { hostOf } from '../../links';
import { orderRecord, scheduleRecord } from '../../records/orders';
import type { Consumer } from '../../state/consumers';
import { dateFromNow } from '../../state/dates';
import { moneyOf } from '../../state/money';
import {
  findOrder,
  isActive,
  isDueBy,
  isOverdue,
  ordersOf,
  outstandingOf,
  type Order,
} from '../../state/orders/orders';
import { POINTS_PER_PAYMENT, pointsOfOrder } from '../../state/rewards/loyalty';
import { consumerOf } from '../../state/sessions';

/** Short, so that paging shows. */
const pageSizeFor = ({ behaviour }: Consumer) => (behaviour === 'long-history' ? 25 : 5);
/**
 * Days from today. Each period is tested on its own, so the totals overlap: an instalment due in
 * 10 days counts in all three.
 */
const PERIODS = [15, 30, 60];

/**
 * Each order falls under exactly one of the two. Any other state, such as the default ALL, has no
 * entry here and filters nothing out.
 */
const FILTERS: Record<string, (order: Order) => boolean> = {
  ACTIVE: isActive,
  COMPLETED: order => !isActive(order),
};

/**
 * Goes by what each instalment still owes, not by the state of its order. The order is kept beside
 * it because a schedule record is built from both.
 */
const owing = (consumer: Consumer) =>
  ordersOf(consumer).flatMap(order =>
    order.instalments
      .filter(instalment => outstandingOf(instalment) > 0)
      .map(instalment => ({ order, instalment })),
  );

const amountDue = (consumer: Consumer) => {
  const instalments = owing(consumer).map(({ instalment }) => instalment);
  // The sum starts at 0, so a period with nothing due gives a zero amount; without that start
  // `reduce` would throw on an empty list.
  const total = (some: typeof instalments) =>
    moneyOf(
      consumer,
      some.reduce((sum, instalment) => sum + outstandingOf(instalment), 0),
    );
  return {
    overdue: instalments.some(isOverdue),
    total: total(instalments),
    paymentPeriods: PERIODS.map(period => ({
      period,
      total: total(instalments.filter(instalment => isDueBy(instalment, dateFromNow(period)))),
    })),
  };
};

export const orders = async (server: FastifyInstance) => {
  server.get<{ Querystring: { orderState?: string; lastOrderId?: string } }>(
    '/v1/consumers/orders',
    async request => {
      const consumer = consumerOf(request);
      const { orderState = 'ALL', lastOrderId } = request.query;
      // Pages follow ids rather than positions: the app sends the last id it has and gets lower
      // ones. With ids 9 to 1 and pages of five, the first holds 9 to 5, and a last id of 5 then
      // gives 4 to 1. That works only while `ordersOf` lists the highest id first. Slicing comes
      // after both filters, or a page could come out short although more orders match.
      return ordersOf(consumer)
        .filter(FILTERS[orderState] ?? (() => true))
        .filter(({ id }) => !lastOrderId || id < Number(lastOrderId))
        .slice(0, pageSizeFor(consumer))
        .map(order => orderRecord(consumer, order, hostOf(request)));
    },
  );

  server.get<{ Params: { id: string } }>('/v1/consumers/orders/:id', async request => {
    const consumer = consumerOf(request);
    // The payout is asked for only here; the lists and the schedules are built without it.
    return orderRecord(consumer, findOrder(consumer, request.params.id), hostOf(request), {
      withPayout: true,
    });
  });

  server.get<{ Params: { id: string } }>(
    '/v1/consumers/orders/:id/payment-schedules',
    async request => {
      const consumer = consumerOf(request);
      const order = findOrder(consumer, request.params.id);
      return {
        orders: [orderRecord(consumer, order, hostOf(request))],
        paymentSchedules: order.instalments.map(held => scheduleRecord(consumer, order, held)),
        nuvra: {
          maxPoints: String(pointsOfOrder(order)),
          pointsPerOnTimePayment: String(POINTS_PER_PAYMENT),
        },
      };
    },
  );

  server.get('/v1/consumers/payment-schedules/owing', async request => {
    const consumer = consumerOf(request);
    return {
      orders: ordersOf(consumer)
        .filter(isActive)
        .map(order => orderRecord(consumer, order, hostOf(request))),
      paymentSchedules: owing(consumer).map(({ order, instalment }) =>
        scheduleRecord(consumer, order, instalment),
      ),
    };
  });

  server.get('/v1/consumers/amount-due-summary', async request => amountDue(consumerOf(request)));

  server.post<{ Params: { id: string } }>(
    '/v1/consumers/orders/:id/refund-advice',
    async request => {
      // The result is not used: the lookup is there to turn down an id that is not among the
      // consumer's orders. The advice itself is not stored.
      findOrder(consumerOf(request), request.params.id);
      return {};
    },
  );

  server.get<{ Params: { id: string } }>('/v1/zendesk/:id/tickets', async request => {
    const { id, isReturning } = findOrder(consumerOf(request), request.params.id);
    // There is one ticket at most, with an id worked out from the order's id, so no list of
    // tickets is searched here.
    return { tickets: isReturning ? [{ ticketId: ticketIdOfReturn(id) }] : [] };
  });
};
