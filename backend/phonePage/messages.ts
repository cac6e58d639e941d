import type { Consumer } from '../state/consumers';
import { seededOrderId } from '../state/orderSeeds/kinds';
import { linkTo } from './links';

interface Message {
  type: string;
  payload?: object;
}

/** The push messages that the page around the phone offers, one a line. */
export const messagesFor = (consumer: Consumer): Record<string, Message> => ({
  'Order updated': {
    type: 'ORDER_UPDATED',
    payload: { orderId: String(seededOrderId(consumer, 'singleUsePending')) },
  },
  'Refund pending': { type: 'REFUND_PENDING' },
  'News in the inbox': {
    type: 'deepLinking/OPEN_DEEP_LINK_NOTIFICATION',
    payload: { url: linkTo(consumer, 'inbox') },
  },
});
