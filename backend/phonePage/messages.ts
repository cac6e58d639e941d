import { answeredTicketIdOf } from '../helpDesk/tickets';
import { approvedOrder } from '../records/approvedOrder';
import type { Consumer } from '../state/consumers';
import { timeFromNow } from '../state/dates';
import { moneyOf } from '../state/money';
import { findOrder } from '../state/orders/orders';
import { seededOrderId } from '../state/orders/seeds/kinds';
import { linkTo, linkToShipment, linkToTicket } from './links';

export interface Message {
  type: string;
  payload?: object;
}

/** The push messages that the page around the phone offers, one a line. */
export const messagesFor = (consumer: Consumer): Record<string, Message> => ({
  ...(consumer.hasHistory && {
    'Order approved, with a promo': {
      type: 'ORDER_APPROVED',
      payload: approvedOrder(consumer, findOrder(consumer, seededOrderId(consumer, 'promo'))),
    },
  }),
  'Order declined': { type: 'ORDER_DECLINED', payload: { reason: 'INSUFFICIENT_FUNDS' } },
  'Order updated': {
    type: 'ORDER_UPDATED',
    payload: { orderId: String(seededOrderId(consumer, 'singleUsePending')) },
  },
  'Refund pending': { type: 'REFUND_PENDING' },
  'Single-use card declined again': {
    type: 'SINGLE_USE_CARD_CONSECUTIVE_AUTH_DECLINED',
    payload: {
      merchantName: 'Volt Corner',
      authAmount: moneyOf(consumer, 13_495),
      createdDate: timeFromNow(0),
    },
  },
  'Single-use order pending': {
    type: 'SINGLE_USE_CARD_ZERO_AUTH_CONFIRM',
    payload: { merchantName: 'Volt Corner' },
  },
  'Package announced': {
    type: 'SHIPMENT_DISCOVERY',
    payload: { url: linkToShipment(consumer, 'announced') },
  },
  'Package out for delivery': {
    type: 'SHIPMENT_UPDATE',
    payload: { url: linkToShipment(consumer, 'outForDelivery') },
  },
  'Package delivered': {
    type: 'SHIPMENT_DELIVERY',
    payload: { url: linkToShipment(consumer, 'delivered') },
  },
  'Support has answered': {
    type: 'ZENDESK_SUPPORT_NOTIFICATION',
    payload: { url: linkToTicket(consumer, answeredTicketIdOf(consumer)) },
  },
  ...(['US', 'AU'].includes(consumer.countryCode) && {
    'Membership paid': { type: 'MEMBERSHIP_SIGNUP_PAYMENT_APPROVED' },
    'Membership payment declined': { type: 'MEMBERSHIP_SIGNUP_PAYMENT_DECLINED' },
  }),
  'News in the inbox': {
    type: 'deepLinking/OPEN_DEEP_LINK_NOTIFICATION',
    payload: { url: linkTo(consumer, 'inbox') },
  },
});
