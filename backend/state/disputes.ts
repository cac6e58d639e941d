import { notFound } from '../errors';
import type { Consumer } from './consumers';
import { timeFromNow } from './dates';
import { perConsumer } from './perConsumer';

interface Attachment {
  id: number;
  commentId: number;
  /** The photo itself, as an address that needs no server. */
  evidenceLink: string;
}

interface Dispute {
  id: number;
  orderId: number;
  status: 'OPEN' | 'CLOSE';
  intent: 'PENDING_MERCHANT_RESPONSE' | 'PENDING_CONSUMER_RESPONSE' | 'CLOSED';
  consumerDisplayState: string;
  createdAt: string;
  subject: string;
  comments: { id: number; identity: string; content: string; createdAt: string }[];
  attachments: Attachment[];
}

const disputesOf = perConsumer((): Dispute[] => []);

export const disputeOfOrder = (consumer: Consumer, orderId: number) =>
  disputesOf(consumer).find(dispute => dispute.orderId === orderId);

export const findDispute = (consumer: Consumer, id: string) => {
  const dispute = disputesOf(consumer).find(held => held.id === Number(id));
  if (!dispute) throw notFound('dispute');
  return dispute;
};

export const comment = async (
  dispute: Dispute,
  identity: string,
  content: string,
  files: File[] = [],
) => {
  const id = dispute.comments.length + 1;
  dispute.comments.push({ id, identity, content, createdAt: timeFromNow(0) });
  for (const file of files) {
    const bytes = Buffer.from(await file.arrayBuffer()).toString('base64');
    dispute.attachments.push({
      id: dispute.attachments.length + 1,
      commentId: id,
      evidenceLink: `data:${file.type};base64,${bytes}`,
    });
  }
};

/** The merchant of the local back-end answers at once, so that the consumer has something to decide. */
export const openDispute = async (
  consumer: Consumer,
  orderId: number,
  subject: string,
  files: File[],
) => {
  const dispute: Dispute = {
    id: orderId * 10,
    orderId,
    status: 'OPEN',
    intent: 'PENDING_CONSUMER_RESPONSE',
    consumerDisplayState: 'The shop has answered',
    createdAt: timeFromNow(0),
    subject,
    comments: [],
    attachments: [],
  };
  await comment(dispute, 'CONSUMER', subject, files);
  await comment(dispute, 'MERCHANT', 'Sorry about that. A new parcel is on its way to you.');
  disputesOf(consumer).push(dispute);
  return dispute;
};

export const closeDispute = (dispute: Dispute, consumerDisplayState: string) => {
  Object.assign(dispute, { status: 'CLOSE', intent: 'CLOSED', consumerDisplayState });
};
