/*
 * Offers new dates for an instalment and shifts it together with the later ones of its order. Both
 * routes call movable, so the POST checks the chosen date against options counted from the current
 * due date.
 */
import type { FastifyInstance } from 'fastify';

import { ApiError } from '../errors';
import type { Consumer } from '../state/consumers';
import { addDays } from '../state/dates';
import { findInstalment, isOverdue } from '../state/orders';
import { consumerOf } from '../state/sessions';

/** Unsorted, as they come. */
const DAYS_LATER = [3, 1, 7, 2, 5];

/**
 * An overdue instalment gets its own error code, ahead of the general one for a missing date. A
 * due date of 28 June gives 1 July, 29 June, 5 July, 30 June and 3 July.
 */
const movable = (consumer: Consumer, id: string) => {
  const { order, instalment } = findInstalment(consumer, id);
  if (isOverdue(instalment)) {
    throw new ApiError(412, 'change_payment_schedule_payment_overdue');
  }
  const { dueDate } = instalment;
  if (!dueDate) throw new ApiError(412, 'precondition_failed');
  return { order, dueDate, instalment, options: DAYS_LATER.map(days => addDays(dueDate, days)) };
};

/** Moves the next payment; those after it move along. */
export const reschedules = async (server: FastifyInstance) => {
  const url = '/v1/consumers/payment-schedules/:id/change';

  server.get<{ Params: { id: string } }>(url, async request => ({
    newPaymentDateOptions: movable(consumerOf(request), request.params.id).options,
  }));

  server.post<{ Params: { id: string }; Body: { newPaymentDate: string } }>(url, async request => {
    const { order, dueDate, instalment, options } = movable(consumerOf(request), request.params.id);
    const { newPaymentDate } = request.body;
    if (!options.includes(newPaymentDate)) throw new ApiError(422, 'invalid_object');
    // The difference in milliseconds turned into days: 28 June to 3 July gives 5.
    const days = (Date.parse(newPaymentDate) - Date.parse(dueDate)) / 86_400_000;
    // Earlier instalments stay put: moving the third of four shifts the third and the fourth.
    // Those without a date are skipped.
    for (const later of order.instalments.slice(order.instalments.indexOf(instalment))) {
      later.dueDate &&= addDays(later.dueDate, days);
    }
    return {};
  });
};
