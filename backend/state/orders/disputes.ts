import { notFound } from '../../errors';
import type { Consumer } from '../consumers';
import { timeFromNow } from '../dates';
import { perConsumer } from '../perConsumer';
import { type DisputeState, disputeTextsOf } from './disputeTexts';
import { DELIVERY_SLIP_KEY } from './evidence';
import { seededOrderId } from './seeds/kinds';

interface Comment {
  identity: 'CONSUMER' | 'MERCHANT' | 'ADMIN';
  content: string;
  createdAt: string;
  evidenceKeys: string[];
}

export interface Dispute {
  id: number;
  orderId: number;
  state: DisputeState;
  reason: string;
  reasonDetail: string;
  cents: number;
  /** The first is the report itself. */
  comments: Comment[];
}

export const comment = (
  identity: Comment['identity'],
  content: string,
  evidenceKeys: string[] = [],
  daysAgo = 0,
): Comment => ({ identity, content, createdAt: timeFromNow(-daysAgo), evidenceKeys });

const seedDisputes = (consumer: Consumer): Dispute[] => {
  if (!consumer.hasHistory) return [];
  const texts = disputeTextsOf(consumer);
  const waiting = seededOrderId(consumer, 'twoOnOneDay');
  const settled = seededOrderId(consumer, 'refunded');
  return [
    {
      id: waiting * 10,
      orderId: waiting,
      state: 'withConsumer',
      reason: 'PRODUCT_NOT_RECEIVED',
      reasonDetail: 'DELAY_WITH_DELIVERY',
      cents: 12_030,
      comments: [
        comment('CONSUMER', texts.lateParcel, [], 5.2),
        comment('ADMIN', texts.passedOn, [], 5.1),
        comment('MERCHANT', texts.leftNextDoor, [DELIVERY_SLIP_KEY], 1.3),
      ],
    },
    {
      id: settled * 10,
      orderId: settled,
      state: 'resolved',
      reason: 'PRODUCT_NOT_RECEIVED',
      reasonDetail: 'ORDER_CANCELED',
      cents: 9900,
      comments: [
        comment('CONSUMER', texts.neverSent, [], 64.1),
        comment('MERCHANT', texts.refunded, [], 60),
      ],
    },
  ];
};

/** Newest first. */
export const disputesOf = perConsumer(seedDisputes);

export const disputesOfOrder = (consumer: Consumer, orderId: number) =>
  disputesOf(consumer).filter(dispute => dispute.orderId === orderId);

export const findDispute = (consumer: Consumer, id: string) => {
  const dispute = disputesOf(consumer).find(held => held.id === Number(id));
  if (!dispute) throw notFound('dispute');
  return dispute;
};

export const isOpen = ({ state }: Dispute) => state === 'withShop' || state === 'withConsumer';
