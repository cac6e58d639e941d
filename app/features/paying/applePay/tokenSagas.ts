/*
 * Takes a wallet payment from the sheet to a payment source id. doGetApplePayToken runs the whole
 * path: it asks for the sheet, waits for its answer, reads the token, sees that the routing is in
 * the store and has the token exchanged. The other exported sagas take the request actions that
 * this path puts: for the sheet, the routing and the exchange. They meet only through actions and
 * the store, so the path stands still until a matching success or failure arrives.
 */
import { analyticsTracker } from '#/core/analytics/facade';
import { SessionNames, startTrace, type TraceHandle } from '#/core/analytics/tracing';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { FORCE_LOCAL_RINDALE } from '#/core/requests/servers';
import type { Action } from '#/core/state/actions';
import { ask, call, put, select, takeAnybodys } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getConsumerId } from '#/features/account/consumer/selectors';
import { logMessage } from '#/platform/measuring/crashLog';
import type { ApplePayPayment } from '#/platform/paying/applePayHelper.types';
import {
  EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE as EXCHANGE_FAILURE,
  EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_REQUEST as EXCHANGE_REQUEST,
  EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_SUCCESS as EXCHANGE_SUCCESS,
  GET_APPLE_PAY_PAYMENT_ROUTING_FAILURE,
  GET_APPLE_PAY_PAYMENT_ROUTING_REQUEST,
  GET_APPLE_PAY_PAYMENT_ROUTING_SUCCESS,
  GET_APPLE_PAY_PAYMENT_TOKEN_FAILURE,
  GET_APPLE_PAY_PAYMENT_TOKEN_REQUEST,
  GET_APPLE_PAY_PAYMENT_TOKEN_SUCCESS,
  GET_APPLE_PAY_TOKEN_FAILURE,
  type GET_APPLE_PAY_TOKEN_REQUEST,
  GET_APPLE_PAY_TOKEN_SUCCESS,
  getApplePayPendingPaymentTokenFailure,
} from './actions';
import { ApplePayBridge } from './ApplePayBridge';
import { getMethodData, getPaymentDetails } from './paymentRequest';
import { getApplePayMerchantIdentifier, getApplePayPaymentRoutingConfig } from './selectors';
import type {
  ApplePaySource,
  PaymentRoutingConfig,
  TokenFailureMetric,
  TokenRequest,
} from './types';

/** A simulator's wallet gives no token; a server on the developer's machine takes this one. */
const LOCAL_TOKEN = '{"data":"local"}';

/**
 * Reports a failure with the trace already bound, so the steps below needn't know of it. Leaving
 * out userCancelled means a real failure, which is counted.
 */
type Fail = (metric: TokenFailureMetric, error?: unknown, userCancelled?: boolean) => Saga;

/** An action is told by its type and a refusal by its key. */
const describe = (error: unknown) => {
  // Object() turns null and undefined into an empty object, so reading the two fields can't throw
  // on them.
  const { type, key }: { type?: string; key?: string } = Object(error);
  // An Error is told by its name and message even if it has a key. { key:
  // 'unsupported_payment_method' } has no type, so its key is told; a missing error gives an empty
  // text.
  return error instanceof Error ? String(error) : (type ?? key ?? '');
};

function* fireApplePayFailure(
  trace: TraceHandle,
  ...[metric, error, userCancelled = false]: Parameters<Fail>
): Saga {
  // Put for a cancelled sheet too, so that the end of the request is known. Only the count and the
  // event below are kept for real failures.
  yield* put({ type: GET_APPLE_PAY_TOKEN_FAILURE, metric, error, userCancelled });
  if (userCancelled) return;
  trace.incrementMetric('apple_pay_token_failure', 1);
  analyticsTracker.fbTrackEvent(metric, { metric: describe(error) });
}

function* readToken({ apple_pay_token: text }: ApplePayPayment, fail: Fail): Saga<string | null> {
  if (FORCE_LOCAL_RINDALE) return LOCAL_TOKEN;
  try {
    // A missing text is read as the JSON null and so gives no token, rather than a parse error.
    const token: unknown = JSON.parse(text ?? 'null');
    // Writing the value out again drops spacing: '{ "data": 1 }' becomes '{"data":1}'.
    return token === null ? null : JSON.stringify(token);
  } catch (error) {
    yield* fail('apple_pay_token_json_parse_error', error);
    return null;
  }
}

/**
 * Picks the fields by name, which keeps the raw apple_pay_token out of the source. A country "us"
 * becomes "US"; a missing address or country stays missing.
 */
const toSource = (payment: ApplePayPayment, token: string): ApplePaySource => {
  const { billing_address: address } = payment;
  return {
    token,
    billing_address: address && { ...address, country: address.country?.toUpperCase() },
    payment_network: payment.payment_network,
    payment_method_type: payment.payment_method_type,
    payment_method_display_name: payment.payment_method_display_name,
    transaction_identifier: payment.transaction_identifier,
  };
};

/**
 * Fetches the routing only when the store has none. The answer is read back from the store, so
 * null here means the fetch brought nothing usable, and the caller reports that.
 */
function* ensureRouting(): Saga<PaymentRoutingConfig | null> {
  const known = yield* select(getApplePayPaymentRoutingConfig);
  if (known) return known;
  const merchantIdentifier = yield* select(getApplePayMerchantIdentifier);
  yield* ask({ type: GET_APPLE_PAY_PAYMENT_ROUTING_REQUEST, merchantIdentifier }, [
    GET_APPLE_PAY_PAYMENT_ROUTING_SUCCESS,
    GET_APPLE_PAY_PAYMENT_ROUTING_FAILURE,
  ]);
  return yield* select(getApplePayPaymentRoutingConfig);
}

/**
 * Each failed check reports and returns, so no later step runs. The checks on the sheet's answer
 * come before the routing and the exchange, which saves both requests for a payment that is
 * refused anyway.
 */
function* getPaymentSource(
  { paymentType, paymentSchedules, paymentId, orderPaymentType }: TokenRequest,
  fail: Fail,
): Saga {
  yield* put({ type: GET_APPLE_PAY_PAYMENT_TOKEN_REQUEST, paymentType, paymentSchedules });
  // The phone answers, and shows one sheet at a time.
  const sheet = yield* takeAnybodys([
    GET_APPLE_PAY_PAYMENT_TOKEN_SUCCESS,
    GET_APPLE_PAY_PAYMENT_TOKEN_FAILURE,
  ]);
  if (sheet.type === GET_APPLE_PAY_PAYMENT_TOKEN_FAILURE) {
    return yield* fail(
      'apple_pay_payment_sheet_failure',
      sheet,
      sheet.failureMode === 'userCancelled',
    );
  }

  const token = yield* readToken(sheet.payment, fail);
  if (!token) return yield* fail('apple_pay_token_json_null');
  const source = toSource(sheet.payment, token);
  // A missing method type is refused here as well; order types other than PCL skip this check.
  if (orderPaymentType === 'PCL' && source.payment_method_type !== 'debit') {
    return yield* fail('apple_pay_token_invalid_payment_method_type', {
      key: 'unsupported_payment_method',
    });
  }

  const routing = yield* ensureRouting();
  if (!routing) return yield* fail('apple_pay_payment_routing_failure');

  const consumerId = (yield* select(getConsumerId)) ?? '';
  const transactionReference = { id: paymentId };
  // The routing is spread flat into the action, because doExchangeAppleTokenForPaymentToken reads
  // its key and URL from there.
  const exchange = yield* ask(
    { type: EXCHANGE_REQUEST, consumerId, transactionReference, source, ...routing },
    [EXCHANGE_SUCCESS, EXCHANGE_FAILURE],
  );
  if (exchange.type === EXCHANGE_FAILURE)
    return yield* fail('apple_pay_exchange_token_failure', exchange);
  const paymentSourceId = exchange.data?.data?.source_id;
  // An exchange may succeed and still bring no source id; without one there is nothing to pay
  // with, so it counts as a failed exchange.
  if (!paymentSourceId) {
    return yield* fail(
      'apple_pay_exchange_token_failure',
      new Error('The exchange gave no source'),
    );
  }
  return yield* put({ type: GET_APPLE_PAY_TOKEN_SUCCESS, paymentSourceId });
}

export function* doGetApplePayToken(wanted: Action<typeof GET_APPLE_PAY_TOKEN_REQUEST>): Saga {
  const trace = startTrace({ name: SessionNames.requestApplePayToken });
  // The finally block stops the trace after a success, a reported failure and a throw alike.
  try {
    yield* getPaymentSource(wanted, (...failure) => fireApplePayFailure(trace, ...failure));
  } finally {
    trace.stop();
  }
}

/** A sheet that can't be shown fails too: the paying flow and the privacy cover wait for its end. */
export function* doGetApplePayPaymentToken(
  purpose: Action<typeof GET_APPLE_PAY_PAYMENT_TOKEN_REQUEST>,
): Saga {
  try {
    const methodData = yield* select(getMethodData);
    const details = getPaymentDetails(purpose, methodData);
    // show is handed no request, so the request has to be created first. An error in any of these
    // steps ends in the catch below.
    yield* call(ApplePayBridge.createPaymentRequest, methodData, details, {});
    yield* call(ApplePayBridge.show);
  } catch (error) {
    logMessage(`No payment sheet: ${String(error)}`);
    yield* put(getApplePayPendingPaymentTokenFailure('paymentFailure'));
  }
}

/**
 * The two outcome types must stay the ones that ensureRouting waits for, or it would wait on.
 */
export function* doGetApplePayPaymentRouting({
  merchantIdentifier,
}: Action<typeof GET_APPLE_PAY_PAYMENT_ROUTING_REQUEST>): Saga {
  yield* request({
    apiFunction: apiEndpoints.doFetchApplePayPaymentRouting,
    apiArgumentsArray: [merchantIdentifier],
    successType: GET_APPLE_PAY_PAYMENT_ROUTING_SUCCESS,
    failureType: GET_APPLE_PAY_PAYMENT_ROUTING_FAILURE,
  });
}

export function* doExchangeAppleTokenForPaymentToken({
  consumerId,
  transactionReference,
  source,
  paymentRoutingKey,
  paymentUrl,
}: Action<typeof EXCHANGE_REQUEST>): Saga {
  // The arguments go by position, so their order has to match the endpoint's parameters.
  yield* request({
    apiFunction: apiEndpoints.doExchangeAppleTokenForPaymentToken,
    apiArgumentsArray: [consumerId, transactionReference, source, paymentRoutingKey, paymentUrl],
    successType: EXCHANGE_SUCCESS,
    failureType: EXCHANGE_FAILURE,
  });
}
