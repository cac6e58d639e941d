import type { DisputeRecord } from '#/features/paying/orders/answers';
import type { Consumer } from '../state/consumers';
import { type Dispute, isOpen } from '../state/orders/disputes';
import { disputeTextsOf } from '../state/orders/disputeTexts';

const INTENTS = {
  withShop: 'PENDING_MERCHANT_RESPONSE',
  withConsumer: 'PENDING_CONSUMER_RESPONSE',
  resolved: null,
  cancelled: null,
};

export const disputeRecord = (
  consumer: Consumer,
  dispute: Dispute,
  host: string,
): DisputeRecord => {
  const { id, state, comments } = dispute;
  return {
    id,
    status: isOpen(dispute) ? 'OPEN' : 'CLOSE',
    intent: INTENTS[state],
    consumerDisplayState: disputeTextsOf(consumer).states[state],
    createdAt: comments[0].createdAt,
    subject: comments[0].content,
    comments: comments.map(({ identity, content, createdAt }, index) => ({
      id: index + 1,
      identity,
      content,
      createdAt,
    })),
    attachments: comments.flatMap(({ evidenceKeys }, index) =>
      evidenceKeys.map(key => ({
        id: key,
        commentId: index + 1,
        evidenceLink: `${host}/evidence/${key}`,
      })),
    ),
  };
};
