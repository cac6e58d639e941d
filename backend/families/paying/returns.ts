/*
 * Takes the notice that an order is going back and, where it can, pushes the next unpaid
 * instalment later. There are two ways to say no: refusal throws a 412, while notPushed is a
 * normal answer that gives the reason the date stayed. The order of the checks decides which one a
 * consumer gets.
 */
import type { FastifyInstance } from 'fastify';

import type { ReturnAnswer, ReturnNotice } from '#/features/paying/orderReturn/types';
import { ApiError } from '../../errors';
import { addDays, dateFromNow } from '../../state/dates';
import { disputeTextsOf } from '../../state/orders/disputeTexts';
import { findOrder, isDueBy, isOverdue, owedOf } from '../../state/orders/orders';
import { consumerOf } from '../../state/sessions';

/** So much later the next payment falls due. */
const DAYS_FOR_A_RETURN = 14;
const DAYS_UNTIL_THE_REFUND = 10;
/** A payment due within so many days is being prepared already. */
const DAYS_OF_NOTICE = 3;

const refusal = (message: string) => new ApiError(412, 'precondition_failed', message);
const notPushed = (reason: string) => ({ returnNotifyNoUpdatePushDateReason: reason });

/** A return moves the next payment alone, once: it may then fall on the day of the one after it. */
export const returns = async (server: FastifyInstance) => {
  server.post<{ Params: { id: string }; Body: Partial<ReturnNotice> }>(
    '/v1/consumers/orders/:id/notify-return',
    async (request): Promise<ReturnAnswer> => {
      const consumer = consumerOf(request);
      const order = findOrder(consumer, request.params.id);
      // A missing date becomes empty text, which the pattern below accepts: the date is optional,
      // the reason is not.
      const { returnReason, returnDate = '' } = request.body;
      if (!returnReason || !/^(\d{4}-\d\d-\d\d)?$/.test(returnDate))
        throw new ApiError(422, 'invalid_object');

      // The first in list order that still has something owed; undefined once the order is paid
      // off.
      const next = order.instalments.find(instalment => owedOf(instalment) > 0);
      if (order.hasGiftCard) return notPushed('GIFT_OR_TRAVEL_CARD');
      if (order.isReturning) throw refusal(disputeTextsOf(consumer).alreadyReturning);
      if (next && !next.dueDate) throw refusal(disputeTextsOf(consumer).notSentYet);
      // Set before the three answers below, so an order that is paid off, overdue or due soon gets
      // its refund date too. A repeated notice keeps the first date.
      order.refundedFrom ??= dateFromNow(DAYS_UNTIL_THE_REFUND);
      if (!next) return notPushed('ORDER_PAID_OFF');
      if (isOverdue(next)) return notPushed('OVERDUE_PAYMENT');
      if (isDueBy(next, dateFromNow(DAYS_OF_NOTICE)))
        return notPushed('UPCOMING_PAYMENT_CLOSE_TO_DUE_DATE');

      // Set just on the path that moves the date. The isReturning check above then refuses a
      // further notice, so the 14 days are added once: 1 June becomes 15 June and does not go on
      // to 29 June.
      order.isReturning = true;
      next.dueDate = addDays(next.dueDate!, DAYS_FOR_A_RETURN);
      return { updatedScheduleDueDate: next.dueDate };
    },
  );
};
