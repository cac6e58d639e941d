/*
 * Handles a consumer's problem reports on orders, from the first report through comments to
 * cancelling or confirming, and serves the uploaded photos. A dispute starts with the shop, and
 * each comment of the consumer sends it back there. Text and files arrive as form data and are
 * checked by shared helpers that throw, so a handler changes the dispute only after its input has
 * passed. Each route that works on a dispute answers with freshly built records, whose links need
 * the host of the request.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';

import { ApiError, notFound } from '../../errors';
import { hostOf } from '../../links';
import { disputeRecord } from '../../records/disputes';
import {
  comment,
  type Dispute,
  disputesOf,
  disputesOfOrder,
  findDispute,
  isOpen,
} from '../../state/orders/disputes';
import { disputeTextsOf } from '../../state/orders/disputeTexts';
import { evidence, keepEvidence } from '../../state/orders/evidence';
import { findOrder, totalOf } from '../../state/orders/orders';
import { consumerOf } from '../../state/sessions';

interface ById {
  Params: { id: string };
}

const MOST_FILES = 3;
const MOST_BYTES = 5 * 1024 * 1024;
const MOST_REPORTS_ON_AN_ORDER = 2;

const invalid = (what: string) => new ApiError(422, 'invalid_object', `Not valid: ${what}`);

/**
 * A missing field, a blank one and a file sent in place of text all fail under the field's name.
 * The text is returned with its outer spaces.
 */
const textOf = (form: FormData, name: string) => {
  const part = form.get(name);
  if (typeof part !== 'string' || !part.trim()) throw invalid(name);
  return part;
};

/**
 * All files are checked before the first is kept, so one that is too large or no image leaves
 * nothing stored. Three images of exactly 5 MiB pass, and so does sending none.
 */
const keepFiles = (form: FormData) => {
  const files = form.getAll('files').filter(part => typeof part !== 'string');
  const areFit = files.every(({ size, type }) => size <= MOST_BYTES && type.startsWith('image/'));
  if (!areFit || files.length > MOST_FILES) throw invalid('files');
  return Promise.all(files.map(keepEvidence));
};

const recordOf = (request: FastifyRequest, dispute: Dispute) =>
  disputeRecord(consumerOf(request), dispute, hostOf(request));

const mustBe = (isSo: boolean) => {
  if (!isSo) throw new ApiError(412, 'precondition_failed');
};

/** Problems with orders. The merchants of the local back-end never answer a new one. */
export const disputes = async (server: FastifyInstance) => {
  server.get<ById>('/v1/consumers/orders/:id/dispute', async request => {
    const consumer = consumerOf(request);
    const held = disputesOfOrder(consumer, findOrder(consumer, request.params.id).id);
    return { disputeEntities: held.map(dispute => recordOf(request, dispute)) };
  });

  server.post<ById & { Body: FormData }>(
    '/v1/consumers/orders/:id/create-dispute',
    async request => {
      const { body } = request;
      const consumer = consumerOf(request);
      const order = findOrder(consumer, request.params.id);
      // Rounding repairs the floating-point product: 19.99 * 100 gives 1998.9999999999998, which
      // becomes 1999 cents.
      const cents = Math.round(Number(textOf(body, 'amount')) * 100);
      // Written as a negated range so that NaN, which comes from text that is no number, fails
      // too. Zero and the full total are allowed.
      if (!(cents >= 0 && cents <= totalOf(order))) throw invalid('amount');
      const report = comment('CONSUMER', textOf(body, 'subject'), await keepFiles(body));

      const earlier = disputesOfOrder(consumer, order.id);
      if (earlier.some(isOpen)) throw new ApiError(409, 'conflict');
      if (earlier.length >= MOST_REPORTS_ON_AN_ORDER) throw new ApiError(429, 'too_many_requests');
      // Order 12 gets the dispute ids 120 and then 121. The limit of two reports keeps the last
      // digit from running over into the ids of order 13.
      const dispute: Dispute = {
        id: order.id * 10 + earlier.length,
        orderId: order.id,
        state: 'withShop',
        reason: textOf(body, 'reason'),
        reasonDetail: textOf(body, 'reasonDetail'),
        cents,
        comments: [report, comment('ADMIN', disputeTextsOf(consumer).passedOn)],
      };
      // Put in front, so that the newest dispute leads the consumer's list.
      disputesOf(consumer).unshift(dispute);
      return recordOf(request, dispute);
    },
  );

  server.post<ById & { Body: { action: string } }>(
    '/v1/consumers/disputes/:id/process',
    async request => {
      const dispute = findDispute(consumerOf(request), request.params.id);
      // Cancelling works in any open state, but confirming needs the dispute to be waiting for the
      // consumer.
      if (request.body.action === 'CONSUMER_CANCEL') {
        mustBe(isOpen(dispute));
        dispute.state = 'cancelled';
      } else if (request.body.action === 'CONSUMER_CONFIRM_RECEPTION') {
        mustBe(dispute.state === 'withConsumer');
        dispute.state = 'resolved';
      } else {
        throw invalid('action');
      }
      return recordOf(request, dispute);
    },
  );

  server.post<ById & { Body: FormData }>('/v1/consumers/disputes/:id/comment', async request => {
    const { body } = request;
    const dispute = findDispute(consumerOf(request), request.params.id);
    mustBe(isOpen(dispute));
    // The text and the files are dealt with before the push, so a bad one throws and leaves both
    // the comments and the state as they were.
    dispute.comments.push(comment('CONSUMER', textOf(body, 'content'), await keepFiles(body)));
    dispute.state = 'withShop';
    return recordOf(request, dispute);
  });
};

export const disputeEvidence = async (server: FastifyInstance) => {
  server.get<{ Params: { key: string } }>('/evidence/:key', async ({ params }, reply) => {
    const file = evidence.get(params.key);
    if (!file) throw notFound('file');
    // An uploaded drawing may hold scripts.
    return reply.type(file.type).header('content-security-policy', 'sandbox').send(file.bytes);
  });
};
