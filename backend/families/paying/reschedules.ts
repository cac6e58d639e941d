/*
 * Offers new dates for an instalment and moves it together with the later ones of its order. Both
 * routes go through movable, so the POST repeats the refusals and rebuilds the dates that the GET
 * offered. A move that succeeds is remembered per consumer, and that memory feeds two of the
 * refusal rules next time.
 */
import type { FastifyInstance } from 'fastify';

import { ApiError } from '../../errors';
import type { Consumer } from '../../state/consumers';
import { addDays, dateFromNow } from '../../state/dates';
import {
  findInstalment,
  type Instalment,
  isDueBy,
  isKnown,
  isOverdue,
  type Order,
  owedOf,
} from '../../state/orders/orders';
import { standingOf } from '../../state/orders/standing';
import { perConsumer } from '../../state/perConsumer';
import { consumerOf } from '../../state/sessions';

/** Unsorted, as they come. */
const DAYS_LATER = [3, 1, 7, 2, 5];
/** Each order may be moved once, and so many orders in all. */
const MOST_ORDERS = 3;

/**
 * Holds order objects by identity, so its size is the number of different orders moved.
 */
const movedOrdersOf = perConsumer(() => new Set<Order>());

const findReasonToRefuse = (consumer: Consumer, order: Order, instalment: Instalment) => {
  const moved = movedOrdersOf(consumer);
  const { instalments, paymentType, channel } = order;
  // The keys end up in the error code, so renaming one changes what the client receives. The first
  // and last instalments stay fixed: of four, just the second and third can move.
  const rules = {
    account_hardship: ['HARDSHIP', 'PAYMENT_ARRANGEMENT'].includes(
      standingOf(consumer).accountStatus,
    ),
    account_too_new: !isKnown(consumer),
    payment_overdue: isOverdue(instalment),
    merchant_blacklisted: paymentType === 'PCL' || channel === 'MONEY',
    restricted_payments: instalment === instalments[0] || instalment === instalments.at(-1),
    too_close_to_due_date: isDueBy(instalment, dateFromNow(1)),
    max_changes_on_order: moved.has(order),
    max_changes_in_duration: moved.size >= MOST_ORDERS,
  };
  // Entries keep their written order and the first that applies wins. An overdue first instalment
  // is thus refused as payment_overdue, not as restricted_payments, unless a rule higher up
  // applies. With none, the result is undefined.
  return Object.entries(rules).find(([, applies]) => applies)?.[0];
};

const movable = (consumer: Consumer, id: string) => {
  const { order, instalment } = findInstalment(consumer, id);
  const reason = findReasonToRefuse(consumer, order, instalment);
  if (reason) throw new ApiError(412, `change_payment_schedule_${reason}`);
  const { dueDate } = instalment;
  // Catches what the rules do not name: an instalment without a date, from which no options could
  // be counted, or one already paid.
  if (!dueDate || owedOf(instalment) === 0) throw new ApiError(412, 'precondition_failed');
  // A due date of 10 June gives 13, 11, 17, 12 and 15 June, in that order.
  return { order, dueDate, instalment, options: DAYS_LATER.map(days => addDays(dueDate, days)) };
};

/** Moves the next payment; those after it move along. */
export const reschedules = async (server: FastifyInstance) => {
  const url = '/v1/consumers/payment-schedules/:id/change';

  server.get<{ Params: { id: string } }>(url, async request => ({
    newPaymentDateOptions: movable(consumerOf(request), request.params.id).options,
  }));

  server.post<{ Params: { id: string }; Body: { newPaymentDate: string } }>(url, async request => {
    const consumer = consumerOf(request);
    const { order, dueDate, instalment, options } = movable(consumer, request.params.id);
    const { newPaymentDate } = request.body;
    if (!options.includes(newPaymentDate)) throw new ApiError(422, 'invalid_object');
    // Milliseconds divided by those in a day. Plain dates are parsed as midnight UTC, so clock
    // changes do not disturb the result: 10 June to 17 June gives 7.
    const days = (Date.parse(newPaymentDate) - Date.parse(dueDate)) / 86_400_000;
    // Starts at the moved instalment itself. The same shift for each keeps the gaps between them,
    // and one without a date stays without.
    for (const later of order.instalments.slice(order.instalments.indexOf(instalment))) {
      later.dueDate &&= addDays(later.dueDate, days);
    }
    // Recorded last, so a refused attempt does not count towards the limits.
    movedOrdersOf(consumer).add(order);
    return {};
  });
};
