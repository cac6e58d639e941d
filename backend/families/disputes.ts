/*
 * Lets a consumer report a problem with an order, follow it up and announce a return. A dispute is
 * opened from an order and from then on reached by its own id, for comments or for closing it. A
 * return is separate: it opens no dispute but moves the due dates of what is still owed. Orders
 * and disputes are changed in place after being looked up for the consumer.
 */
import type { FastifyInstance } from 'fastify';

import { ApiError } from '../errors';
import { addDays } from '../state/dates';
import { closeDispute, comment, disputeOfOrder, findDispute, openDispute } from '../state/disputes';
import { findOrder, isOverdue, owedOf } from '../state/orders';
import { consumerOf } from '../state/sessions';

interface ById {
  Params: { id: string };
}

const DAYS_FOR_A_RETURN = 14;

/**
 * A field that is missing, or that holds a file, gives an empty string, so callers need only one
 * test for absent text.
 */
const textOf = (form: FormData, name: string) => {
  const part = form.get(name);
  return typeof part === 'string' ? part : '';
};
/**
 * Text sent under the same name is left out, so only real files are passed on.
 */
const filesOf = (form: FormData) => form.getAll('files').filter(part => typeof part !== 'string');

/** Problems with orders, and returns. */
export const disputes = async (server: FastifyInstance) => {
  server.get<ById>('/v1/consumers/orders/:id/dispute', async request => {
    const consumer = consumerOf(request);
    const dispute = disputeOfOrder(consumer, findOrder(consumer, request.params.id).id);
    return { disputeEntities: dispute ? [dispute] : [] };
  });

  server.post<ById & { Body: FormData }>(
    '/v1/consumers/orders/:id/create-dispute',
    async request => {
      const consumer = consumerOf(request);
      const { id } = findOrder(consumer, request.params.id);
      const { body } = request;
      // Comes before the form is checked: an order that already has a dispute gets a 409 even when
      // the reason is missing too.
      if (disputeOfOrder(consumer, id)) throw new ApiError(409, 'conflict');
      if (!textOf(body, 'reason')) throw new ApiError(422, 'invalid_object');
      return openDispute(consumer, id, textOf(body, 'subject'), filesOf(body));
    },
  );

  server.post<ById & { Body: { action: string } }>(
    '/v1/consumers/disputes/:id/process',
    async request => {
      const dispute = findDispute(consumerOf(request), request.params.id);
      // A closed dispute stays closed with its first outcome; processing it again gives a 412.
      if (dispute.status === 'CLOSE') throw new ApiError(412, 'precondition_failed');
      // Any action other than this one closes the dispute as solved.
      const isCancelled = request.body.action === 'CONSUMER_CANCEL';
      closeDispute(dispute, isCancelled ? 'You cancelled the report' : 'Solved');
      return dispute;
    },
  );

  server.post<ById & { Body: FormData }>('/v1/consumers/disputes/:id/comment', async request => {
    const dispute = findDispute(consumerOf(request), request.params.id);
    const { body } = request;
    // Awaited before the state changes, so if the comment fails the dispute isn't shown as waiting
    // for the shop.
    await comment(dispute, 'CONSUMER', textOf(body, 'content'), filesOf(body));
    dispute.intent = 'PENDING_MERCHANT_RESPONSE';
    dispute.consumerDisplayState = 'Waiting for the shop';
    return dispute;
  });

  server.post<ById>('/v1/consumers/orders/:id/notify-return', async request => {
    const order = findOrder(consumerOf(request), request.params.id);
    // Paid instalments are left out here, so their dates don't move and they can't hold up the
    // return.
    const owed = order.instalments.filter(instalment => owedOf(instalment) > 0);
    if (owed.length === 0) return { returnNotifyNoUpdatePushDateReason: 'ORDER_PAID_OFF' };
    // One overdue instalment is enough to keep all dates as they are. Both refusals come before
    // the first change, so the order isn't marked as returning either.
    if (owed.some(isOverdue)) return { returnNotifyNoUpdatePushDateReason: 'OVERDUE_PAYMENT' };
    order.isReturning = true;
    for (const instalment of owed) {
      // Each date moves by 14 days, from the 3rd to the 17th for example, which keeps the gaps
      // between instalments. One without a due date stays without.
      instalment.dueDate &&= addDays(instalment.dueDate, DAYS_FOR_A_RETURN);
    }
    // There is at least one entry, as an empty list has returned above. The date is the one after
    // the move.
    return { updatedScheduleDueDate: owed[0].dueDate };
  });
};
