/*
 * Names the Apple Pay actions for availability, payment routing and tokens, and declares the
 * fields each type carries. Just two carry data: the availability that is set, and the merchant
 * identifier for routing.
 */
import { action, type NoFields } from '../state/actions';
import type { ApplePayAvailability } from './constants';

/**
 * UPDATE carries no fields and SET carries the availability, so the two aren't interchangeable.
 */
export const UPDATE_APPLE_PAY_AVAILABILITY = 'UPDATE_APPLE_PAY_AVAILABILITY';
export const SET_APPLE_PAY_AVAILABILITY = 'SET_APPLE_PAY_AVAILABILITY';

export const GET_APPLE_PAY_PAYMENT_ROUTING_REQUEST = 'GET_APPLE_PAY_PAYMENT_ROUTING_REQUEST';

export const GET_APPLE_PAY_TOKEN_REQUEST = 'GET_APPLE_PAY_TOKEN_REQUEST';
export const GET_APPLE_PAY_TOKEN_SUCCESS = 'GET_APPLE_PAY_TOKEN_SUCCESS';
export const GET_APPLE_PAY_TOKEN_FAILURE = 'GET_APPLE_PAY_TOKEN_FAILURE';

/** The wallet's sheet is on show until this request ends. */
export const GET_APPLE_PAY_PAYMENT_TOKEN_REQUEST = 'GET_APPLE_PAY_PAYMENT_TOKEN_REQUEST';

/**
 * Merged into the shared interface, so action() knows these types. A new type needs its entry here
 * too.
 */
declare module '../state/actions' {
  interface ActionFields {
    [UPDATE_APPLE_PAY_AVAILABILITY]: NoFields;
    [SET_APPLE_PAY_AVAILABILITY]: { applePayAvailability: ApplePayAvailability };
    [GET_APPLE_PAY_PAYMENT_ROUTING_REQUEST]: { merchantIdentifier: string };
    [GET_APPLE_PAY_TOKEN_REQUEST]: NoFields;
    [GET_APPLE_PAY_TOKEN_SUCCESS]: NoFields;
    [GET_APPLE_PAY_TOKEN_FAILURE]: NoFields;
    [GET_APPLE_PAY_PAYMENT_TOKEN_REQUEST]: NoFields;
  }
}

export const updateApplePayAvailability = () => action(UPDATE_APPLE_PAY_AVAILABILITY);
