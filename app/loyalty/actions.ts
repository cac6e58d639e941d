import { action, type NoFields } from '../state/actions';
import type { LoyaltyToastInfo } from './types';

export const GET_LOYALTY_STATUS_REQUEST = 'loyalty/GET_LOYALTY_STATUS_REQUEST';
export const GET_GIFT_CARDS_REQUEST = 'loyalty/GET_GIFT_CARDS_REQUEST';
export const SET_LOYALTY_USER_AS_HELD_OUT = 'loyalty/SET_LOYALTY_USER_AS_HELD_OUT';
export const SHOW_LOYALTY_TOAST_ON_ORDER_PAYMENT = 'loyalty/SHOW_LOYALTY_TOAST_ON_ORDER_PAYMENT';

declare module '../state/actions' {
  interface ActionFields {
    [GET_LOYALTY_STATUS_REQUEST]: NoFields;
    [GET_GIFT_CARDS_REQUEST]: NoFields;
    [SET_LOYALTY_USER_AS_HELD_OUT]: { isHeldOut: boolean };
    [SHOW_LOYALTY_TOAST_ON_ORDER_PAYMENT]: { toastInfo?: LoyaltyToastInfo; showConfetti?: boolean };
  }
}

export const getLoyaltyStatus = () => action(GET_LOYALTY_STATUS_REQUEST);

export const showLoyaltyToastOnOrderPayment = (
  toastInfo?: LoyaltyToastInfo,
  showConfetti?: boolean,
) => action(SHOW_LOYALTY_TOAST_ON_ORDER_PAYMENT, { toastInfo, showConfetti });
