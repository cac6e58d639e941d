/*
 * Keeps what the app knows about the wallet: its availability, the routing for the token exchange,
 * and whether the tooltip is on show. Sagas do the work and report here through actions.
 */
import type { AppAction } from '#/core/state/actions';
import {
  GET_APPLE_PAY_PAYMENT_ROUTING_SUCCESS,
  HIDE_APPLE_PAY_TOOL_TIP,
  SET_APPLE_PAY_AVAILABILITY,
  SHOW_APPLE_PAY_TOOL_TIP,
  UPDATE_APPLE_PAY_AVAILABILITY,
} from './actions';
import { APPLE_PAY_NOT_AVAILABLE } from './constants';
import type { ApplePayState, PaymentRoutingAnswer } from './types';

/**
 * Until the first check has ended, the wallet counts as unavailable.
 */
const initialState: ApplePayState = {
  isFetching: false,
  showApplePayToolTip: false,
  applePayAvailability: APPLE_PAY_NOT_AVAILABLE,
  paymentRoutingConfig: null,
};

/** The in-store key serves every wallet payment, online repayments too. */
const toRoutingConfig = (answer: PaymentRoutingAnswer | null) =>
  answer?.routing?.IN_STORE && answer.url
    ? { paymentRoutingKey: answer.routing.IN_STORE, paymentUrl: answer.url }
    : null;

export const applePay = (
  state: ApplePayState | undefined = initialState,
  action: AppAction,
): ApplePayState => {
  switch (action.type) {
    case UPDATE_APPLE_PAY_AVAILABILITY:
      // The old availability stays during a new check, so screens don't flicker.
      return { ...state, isFetching: true };
    case SET_APPLE_PAY_AVAILABILITY:
      return { ...state, isFetching: false, applePayAvailability: action.applePayAvailability };
    case GET_APPLE_PAY_PAYMENT_ROUTING_SUCCESS:
      // Key and address are kept together or not at all: a key with an empty url stores null,
      // which makes the next payment fetch the routing again.
      return { ...state, paymentRoutingConfig: toRoutingConfig(action.data) };
    case SHOW_APPLE_PAY_TOOL_TIP:
      return { ...state, showApplePayToolTip: true };
    case HIDE_APPLE_PAY_TOOL_TIP:
      return { ...state, showApplePayToolTip: false };
    default:
      return state;
  }
};
