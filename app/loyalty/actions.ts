import { action, type NoFields } from '../state/actions';

export const GET_LOYALTY_STATUS_REQUEST = 'loyalty/GET_LOYALTY_STATUS_REQUEST';
export const GET_GIFT_CARDS_REQUEST = 'loyalty/GET_GIFT_CARDS_REQUEST';
export const SET_LOYALTY_USER_AS_HELD_OUT = 'loyalty/SET_LOYALTY_USER_AS_HELD_OUT';

declare module '../state/actions' {
  interface ActionFields {
    [GET_LOYALTY_STATUS_REQUEST]: NoFields;
    [GET_GIFT_CARDS_REQUEST]: NoFields;
    [SET_LOYALTY_USER_AS_HELD_OUT]: { isHeldOut: boolean };
  }
}

export const getLoyaltyStatus = () => action(GET_LOYALTY_STATUS_REQUEST);
