/*
 * Defines the vocabulary of the wallet feature: the action types, the fields each of them carries,
 * and creators for the actions that callers build by hand. A request type starts a saga registered
 * in sagas.ts, and the matching success or failure type reports how it ended. The reducer reacts
 * to only five of these types, so most of them steer sagas rather than change this feature's
 * state. The field types are merged into the shared action map, which ties each type string to its
 * payload.
 */
import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import type { ApplePayPayment } from '#/platform/paying/applePayHelper.types';
import type { ApplePayAvailability } from './constants';
import type {
  ExchangeAnswer,
  ExchangeRequest,
  PaymentRoutingAnswer,
  PreferredChange,
  SheetFailureMode,
  SheetPurpose,
  TokenFailureMetric,
  TokenRequest,
} from './types';

/**
 * UPDATE starts a check of the device and SET ends it. The reducer raises isFetching on the first
 * and clears it on the second, so a check that has begun should end in a SET.
 */
export const UPDATE_APPLE_PAY_AVAILABILITY = 'UPDATE_APPLE_PAY_AVAILABILITY';
export const SET_APPLE_PAY_AVAILABILITY = 'SET_APPLE_PAY_AVAILABILITY';
export const OPEN_APPLE_PAY_WALLET = 'OPEN_APPLE_PAY_WALLET';

export const GET_APPLE_PAY_PAYMENT_ROUTING_REQUEST = 'GET_APPLE_PAY_PAYMENT_ROUTING_REQUEST';
export const GET_APPLE_PAY_PAYMENT_ROUTING_SUCCESS = 'GET_APPLE_PAY_PAYMENT_ROUTING_SUCCESS';
/**
 * After this failure the stored routing stays as it was, since the reducer handles only the
 * success.
 */
export const GET_APPLE_PAY_PAYMENT_ROUTING_FAILURE = 'GET_APPLE_PAY_PAYMENT_ROUTING_FAILURE';

/** The whole way from the wallet's sheet to a source that the back-end can charge. */
export const GET_APPLE_PAY_TOKEN_REQUEST = 'GET_APPLE_PAY_TOKEN_REQUEST';
export const GET_APPLE_PAY_TOKEN_SUCCESS = 'GET_APPLE_PAY_TOKEN_SUCCESS';
export const GET_APPLE_PAY_TOKEN_FAILURE = 'GET_APPLE_PAY_TOKEN_FAILURE';

/** The wallet's sheet is on show until this request ends. */
export const GET_APPLE_PAY_PAYMENT_TOKEN_REQUEST = 'GET_APPLE_PAY_PAYMENT_TOKEN_REQUEST';
export const GET_APPLE_PAY_PAYMENT_TOKEN_SUCCESS = 'GET_APPLE_PAY_PAYMENT_TOKEN_SUCCESS';
export const GET_APPLE_PAY_PAYMENT_TOKEN_FAILURE = 'GET_APPLE_PAY_PAYMENT_TOKEN_FAILURE';

/**
 * Trades the token from the sheet for a payment source. It needs a routing key, so the routing has
 * to be known or fetched first.
 */
export const EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_REQUEST =
  'EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_REQUEST';
export const EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_SUCCESS =
  'EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_SUCCESS';
export const EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE =
  'EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE';

export const CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_REQUEST =
  'CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_REQUEST';
export const CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_SUCCESS =
  'CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_SUCCESS';
export const CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_FAILURE =
  'CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_FAILURE';

/**
 * TRIGGER only asks for the tooltip and the saga may ignore it; SHOW and HIDE are what change the
 * state.
 */
export const TRIGGER_SHOW_APPLE_PAY_TOOL_TIP = 'TRIGGER_SHOW_APPLE_PAY_TOOL_TIP';
export const SHOW_APPLE_PAY_TOOL_TIP = 'SHOW_APPLE_PAY_TOOL_TIP';
export const HIDE_APPLE_PAY_TOOL_TIP = 'HIDE_APPLE_PAY_TOOL_TIP';

/**
 * Declaration merging adds these entries to the core interface. The computed keys need literal
 * types, so the constants above must stay plain `const` strings; annotating one as `string` would
 * break its entry.
 */
declare module '#/core/state/actions' {
  interface ActionFields {
    [UPDATE_APPLE_PAY_AVAILABILITY]: NoFields;
    [SET_APPLE_PAY_AVAILABILITY]: { applePayAvailability: ApplePayAvailability };
    [OPEN_APPLE_PAY_WALLET]: NoFields;
    [GET_APPLE_PAY_PAYMENT_ROUTING_REQUEST]: { merchantIdentifier: string };
    /**
     * The answer may be null, which the reducer stores as no routing at all.
     */
    [GET_APPLE_PAY_PAYMENT_ROUTING_SUCCESS]: Success<PaymentRoutingAnswer | null>;
    [GET_APPLE_PAY_PAYMENT_ROUTING_FAILURE]: Failure;
    [GET_APPLE_PAY_TOKEN_REQUEST]: TokenRequest;
    [GET_APPLE_PAY_TOKEN_SUCCESS]: { paymentSourceId: string };
    /**
     * A sheet that the user closes also ends as a failure; userCancelled tells it apart from a
     * real fault, so that it isn't reported as one.
     */
    [GET_APPLE_PAY_TOKEN_FAILURE]: Failure & { metric: TokenFailureMetric; userCancelled: boolean };
    [GET_APPLE_PAY_PAYMENT_TOKEN_REQUEST]: SheetPurpose;
    [GET_APPLE_PAY_PAYMENT_TOKEN_SUCCESS]: { payment: ApplePayPayment };
    [GET_APPLE_PAY_PAYMENT_TOKEN_FAILURE]: { failureMode: SheetFailureMode };
    [EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_REQUEST]: ExchangeRequest;
    [EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_SUCCESS]: Success<ExchangeAnswer | null>;
    [EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE]: Failure;
    [CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_REQUEST]: PreferredChange;
    [CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_SUCCESS]: Success;
    [CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_FAILURE]: Failure;
    [TRIGGER_SHOW_APPLE_PAY_TOOL_TIP]: NoFields;
    [SHOW_APPLE_PAY_TOOL_TIP]: NoFields;
    [HIDE_APPLE_PAY_TOOL_TIP]: NoFields;
  }
}

export const updateApplePayAvailability = () => action(UPDATE_APPLE_PAY_AVAILABILITY);

export const openAppleWallet = () => action(OPEN_APPLE_PAY_WALLET);

/**
 * Ends the wait for the sheet. While a sheet request is open, sending this lets the token flow go
 * on with the given payment.
 */
export const getApplePayPendingPaymentTokenSuccess = (payment: ApplePayPayment) =>
  action(GET_APPLE_PAY_PAYMENT_TOKEN_SUCCESS, { payment });

export const getApplePayPendingPaymentTokenFailure = (failureMode: SheetFailureMode) =>
  action(GET_APPLE_PAY_PAYMENT_TOKEN_FAILURE, { failureMode });

/**
 * Both arguments are optional, and one that is left out travels as an undefined field.
 */
export const changePreferredPaymentMethodAsApplePay = (
  context?: PreferredChange['context'],
  shouldGoBack?: boolean,
) => action(CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_REQUEST, { context, shouldGoBack });

export const triggerShowApplePayTooltip = () => action(TRIGGER_SHOW_APPLE_PAY_TOOL_TIP);

export const hideApplePayToolTip = () => action(HIDE_APPLE_PAY_TOOL_TIP);
