import type { Money } from '#/core/i18n/money';
import type { NoFields } from '#/core/state/actions';
import type { ApprovedOrder } from '#/features/inStore/preApprovals/types';
import { OPEN_DEEP_LINK_NOTIFICATION } from '#/features/service/links/actions';

/** Types of push messages. The message becomes a store action of the same type. */
export const notificationActions = {
  ORDER_APPROVED: 'ORDER_APPROVED',
  ORDER_DECLINED: 'ORDER_DECLINED',
  ORDER_UPDATED: 'ORDER_UPDATED',
  REFUND_PENDING: 'REFUND_PENDING',
  GC_INSUFFICIENT_AMOUNT: 'SINGLE_USE_CARD_AUTH_DECLINED',
  GC_CONSECUTIVE_DECLINE: 'SINGLE_USE_CARD_CONSECUTIVE_AUTH_DECLINED',
  GC_ZERO_AUTH_CONFIRM: 'SINGLE_USE_CARD_ZERO_AUTH_CONFIRM',
  MEMBERSHIP_SIGNUP_PAYMENT_APPROVED: 'MEMBERSHIP_SIGNUP_PAYMENT_APPROVED',
  MEMBERSHIP_SIGNUP_PAYMENT_DECLINED: 'MEMBERSHIP_SIGNUP_PAYMENT_DECLINED',
  SHIPMENT_DISCOVERY: 'SHIPMENT_DISCOVERY',
  SHIPMENT_UPDATE: 'SHIPMENT_UPDATE',
  SHIPMENT_DELIVERY: 'SHIPMENT_DELIVERY',
  ZENDESK_SUPPORT_NOTIFICATION: 'ZENDESK_SUPPORT_NOTIFICATION',
  OPEN_DEEP_LINK_NOTIFICATION,
} as const;

/** These carry the address of a link and nothing else that is read. */
export const LINK_MESSAGES: readonly string[] = [
  notificationActions.SHIPMENT_DISCOVERY,
  notificationActions.SHIPMENT_UPDATE,
  notificationActions.SHIPMENT_DELIVERY,
  notificationActions.ZENDESK_SUPPORT_NOTIFICATION,
  notificationActions.OPEN_DEEP_LINK_NOTIFICATION,
];

/** Why a payment with a single-use card was declined. */
export enum GhostCardAuthDeclinedReason {
  AuthAmountExceedsCardAmount = 'AUTH_AMOUNT_EXCEEDS_CARD_AMOUNT',
  Other = 'OTHER',
}

/** A message may come without its payload. */
type Message<Payload> = { payload?: Partial<Payload> | null };

declare module '#/core/state/actions' {
  interface ActionFields {
    [notificationActions.ORDER_APPROVED]: Message<ApprovedOrder>;
    [notificationActions.ORDER_DECLINED]: Message<{
      reason: string;
      minimum_order_amount: Money;
      maximum_order_amount: Money;
      maximum_otb_amount: Money;
    }>;
    [notificationActions.ORDER_UPDATED]: Message<{ orderId: string }>;
    [notificationActions.REFUND_PENDING]: NoFields;
    [notificationActions.GC_INSUFFICIENT_AMOUNT]: Message<{
      auth_amount: unknown;
      token: string;
      reason: GhostCardAuthDeclinedReason;
    }>;
    [notificationActions.GC_CONSECUTIVE_DECLINE]: Message<{
      merchantName: string;
      authAmount: Money;
      createdDate: string;
    }>;
    [notificationActions.GC_ZERO_AUTH_CONFIRM]: Message<{ merchantName: string }>;
    [notificationActions.MEMBERSHIP_SIGNUP_PAYMENT_APPROVED]: NoFields;
    [notificationActions.MEMBERSHIP_SIGNUP_PAYMENT_DECLINED]: NoFields;
  }
}
