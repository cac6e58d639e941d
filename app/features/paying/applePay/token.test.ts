/*
 * Drives the whole token flow in a running app with a simulated sheet and back-end: sheet,
 * routing, exchange and final outcome. Each test sends a payment and then reads the success or
 * failure actions, the calls that reached the back-end and the recorded analytics. A payment
 * normally ends in one outcome; the unreadable token is the exception with two. Several tests pay
 * again to show that an earlier ending doesn't block the next payment.
 */
import { action } from '#/core/state/actions';
import { IsLoading } from '#/core/state/loading/selectors';
import { recordedCalls } from '#/platform/measuring/calls.web';
import { ApplePayHelper } from '#/platform/paying/applePayHelper';
import { presentPaymentSheet, type WalletCard } from '#/platform/paying/paymentSheet.web';
import { EVERY_FAULT } from '#/test/fakeBackEnd';
import { type RunningApp, startApp } from '#/test/startApp';
import {
  GET_APPLE_PAY_PAYMENT_ROUTING_SUCCESS,
  GET_APPLE_PAY_PAYMENT_TOKEN_REQUEST,
  GET_APPLE_PAY_TOKEN_FAILURE,
  GET_APPLE_PAY_TOKEN_REQUEST,
  GET_APPLE_PAY_TOKEN_SUCCESS,
  getApplePayPendingPaymentTokenSuccess,
} from './actions';
import { ApplePayBridge } from './ApplePayBridge';
import type { TokenRequest } from './types';

// The sheet's answer is scripted, so no test waits for a person to confirm it.
jest.mock('#/platform/paying/paymentSheet.web');

const EXCHANGE = 'POST wallet-tokens';
const ROUTING = 'GET consumers/payment-routing';

const card = (type: WalletCard['type']): WalletCard => ({
  network: 'Visa',
  type,
  lastFour: '4021',
});

/**
 * A valid order of 12.50 dollars; the fields in `more` replace the defaults.
 */
const pay = (more?: TokenRequest) =>
  action(GET_APPLE_PAY_TOKEN_REQUEST, {
    paymentType: 'ORDER',
    paymentId: 3001,
    paymentSchedules: { amount: 12.5, currency: 'USD' },
    ...more,
  });

/**
 * Only the ends of the whole flow count here, not those of the steps inside it.
 */
const outcomesOf = ({ actions }: RunningApp) =>
  actions.filter(
    ({ type }) => type === GET_APPLE_PAY_TOKEN_SUCCESS || type === GET_APPLE_PAY_TOKEN_FAILURE,
  );

const reportedFailures = () =>
  recordedCalls('appAnalytics')
    .map(({ details }) => String(details[0]))
    .filter(name => name.startsWith('apple_pay'));

const traces = () =>
  recordedCalls('performance').filter(({ details }) => details[0] === 'applePay.tokenRequest');

/**
 * The sheet counts as up for as long as its request is loading.
 */
const isSheetUp = (app: RunningApp) =>
  IsLoading(app.getState(), GET_APPLE_PAY_PAYMENT_TOKEN_REQUEST);

// A debit card is the plain case that succeeds; a test that needs another outcome overrides it
// after this.
beforeEach(() => jest.mocked(presentPaymentSheet).mockResolvedValue(card('debit')));
// The bridge lives outside the app instance, so its subscription is dropped lest it reach into the
// next test.
afterEach(() => ApplePayBridge.unsubscribe());

test('a confirmed sheet is exchanged for a source, by the routing of the log-in', async () => {
  const app = await startApp('jordan');
  await app.send(pay());

  expect(outcomesOf(app)).toEqual([
    { type: GET_APPLE_PAY_TOKEN_SUCCESS, paymentSourceId: expect.stringMatching(/./) },
  ]);
  // The log-in has already stored the routing, so paying doesn't ask for it again.
  expect(app.backEnd.callsOf(ROUTING)).toEqual([]);
  const [exchange] = app.backEnd.callsOf(EXCHANGE);
  expect(exchange.token).toMatch(/^Bearer ./);
  // The body is compared in full, so any field added to the exchange has to be added here too. The
  // wallet token must be one JSON text without white space.
  expect(exchange.body).toEqual({
    user_id: app.consumer.id,
    transaction_reference: { id: 3001 },
    payment_routing_key: 'local-in-store',
    source: {
      token: expect.stringMatching(/^\{\S+\}$/),
      billing_address: { country: 'US' },
      payment_network: 'Visa',
      payment_method_type: 'debit',
      payment_method_display_name: 'Visa 4021',
      transaction_identifier: expect.any(String),
    },
  });

  // The same order can be paid again: a finished flow leaves nothing behind that swallows the next
  // request, and each payment has its own exchange.
  await app.send(pay());
  expect(outcomesOf(app)).toHaveLength(2);
  expect(app.backEnd.callsOf(EXCHANGE)).toHaveLength(2);
});

// The four endings differ in where the flow stops: at the sheet twice, at the card type before the
// exchange, and at the exchange itself for the prepaid card. The credit card is refused because of
// the PCL order, not as such.
test.each([
  ['cancelled', 'PBI', 'apple_pay_payment_sheet_failure', { failureMode: 'userCancelled' }],
  ['failed', 'PBI', 'apple_pay_payment_sheet_failure', { failureMode: 'paymentFailure' }],
  [
    card('credit'),
    'PCL',
    'apple_pay_token_invalid_payment_method_type',
    { key: 'unsupported_payment_method' },
  ],
  [
    card('prepaid'),
    'PBI',
    'apple_pay_exchange_token_failure',
    { error: { error: 200, json: { data: { card_type: 'PREPAID' } } } },
  ],
] as const)('%j on a %s order ends with %s', async (outcome, orderPaymentType, metric, error) => {
  const app = await startApp('jordan');
  jest.mocked(presentPaymentSheet).mockResolvedValue(outcome);
  await app.send(pay({ orderPaymentType }));

  const userCancelled = outcome === 'cancelled';
  expect(outcomesOf(app)).toMatchObject([{ metric, error, userCancelled }]);
  // A cancelled sheet is a failure for the flow but not for the statistics: it is neither reported
  // nor counted in the trace. Every other ending here gives one report and one count.
  expect(reportedFailures()).toEqual(userCancelled ? [] : [metric]);
  expect(traces().map(({ details }) => Object(details[1]).metrics)).toEqual([
    userCancelled ? {} : { apple_pay_token_failure: 1 },
  ]);
});

// The counterpart of the PCL case above: the same card type succeeds once the order is PBI.
test('a credit card pays a pay-in-four instalment', async () => {
  const app = await startApp('jordan');
  jest.mocked(presentPaymentSheet).mockResolvedValue(card('credit'));
  await app.send(pay({ orderPaymentType: 'PBI' }));
  expect(outcomesOf(app)).toMatchObject([{ type: GET_APPLE_PAY_TOKEN_SUCCESS }]);
});

test.each(EVERY_FAULT)(
  '%s at the exchange: one failure, and nothing is sent again',
  async fault => {
    const app = await startApp('jordan');
    app.backEnd.fail(EXCHANGE, fault);
    await app.send(pay());
    // Lets time pass, so that a delayed second attempt would show up in the count below. An
    // exchange must not be repeated by itself.
    await app.waitOut();
    expect(outcomesOf(app)).toMatchObject([{ metric: 'apple_pay_exchange_token_failure' }]);
    expect(app.backEnd.callsOf(EXCHANGE)).toHaveLength(1);
  },
);

// An answer that arrives but holds no usable source is treated like a failed call, whether it is
// an object without content or plain text.
test.each([{ data: {} }, 'OK'])('an exchange that answers %j has failed', async answer => {
  const app = await startApp('jordan');
  app.backEnd.answers[EXCHANGE] = answer;
  await app.send(pay());
  expect(outcomesOf(app)).toMatchObject([{ metric: 'apple_pay_exchange_token_failure' }]);
});

test('a missing routing is fetched; without one nothing is exchanged', async () => {
  const app = await startApp('jordan', { flags: { 'apple-pay-world-pay': false } });
  // The empty url makes the reducer store null, which wipes the routing from the log-in and forces
  // the flow to fetch it.
  await app.send(
    action(GET_APPLE_PAY_PAYMENT_ROUTING_SUCCESS, {
      data: { routing: { IN_STORE: 'key' }, url: '' },
    }),
  );
  app.backEnd.fail(ROUTING, '500');
  await app.send(pay());
  expect(outcomesOf(app)).toMatchObject([{ metric: 'apple_pay_payment_routing_failure' }]);
  expect(app.backEnd.callsOf(EXCHANGE)).toEqual([]);

  app.backEnd.mend();
  await app.send(pay());
  // Index 1 is the second fetch; the first was the one that failed with 500. With the world-pay
  // flag off, the merchant must be the Stripe one.
  expect(app.backEnd.callsOf(ROUTING)[1].url).toContain('merchantId=merchant.local.stripe');
  expect(outcomesOf(app)[1].type).toBe(GET_APPLE_PAY_TOKEN_SUCCESS);
});

test('an unreadable token fails twice and is sent nowhere', async () => {
  const app = await startApp('jordan');
  // The sheet opens without ever answering, which leaves the request pending until the test
  // answers by hand.
  jest.spyOn(ApplePayHelper, 'show').mockImplementationOnce(done => done());
  await app.send(pay());
  expect(isSheetUp(app)).toBe(true);
  // A lone brace isn't valid JSON. The parse error is one failure and the missing token that
  // results is another, hence two outcomes for one payment.
  await app.send(getApplePayPendingPaymentTokenSuccess({ apple_pay_token: '{' }));
  expect(outcomesOf(app)).toMatchObject([
    { metric: 'apple_pay_token_json_parse_error' },
    { metric: 'apple_pay_token_json_null' },
  ]);
  expect(app.backEnd.callsOf(EXCHANGE)).toEqual([]);
});

test('a sheet that can not be shown ends the flow, and the next one works', async () => {
  const app = await startApp('jordan');
  // Only the first call is replaced, so the second payment below meets a working sheet again.
  jest.spyOn(ApplePayHelper, 'show').mockImplementationOnce(done => done('No merchant'));
  await app.send(pay());
  expect(outcomesOf(app)).toMatchObject([
    { metric: 'apple_pay_payment_sheet_failure', userCancelled: false },
  ]);
  // The request has to end even though no sheet appeared; otherwise the app would go on showing it
  // as loading.
  expect(isSheetUp(app)).toBe(false);
  expect(
    JSON.stringify(recordedCalls('crashLog').map(({ details }) => details.map(String))),
  ).toContain('No merchant');

  await app.send(pay());
  expect(outcomesOf(app)[1].type).toBe(GET_APPLE_PAY_TOKEN_SUCCESS);
});

test('an amount that is not known is never offered for confirmation', async () => {
  const app = await startApp('jordan');
  // NaN makes the building of the sheet's details throw. The flow turns that into an ordinary
  // sheet failure before anything is shown.
  await app.send(pay({ paymentSchedules: { amount: NaN, currency: 'USD' } }));
  expect(presentPaymentSheet).not.toHaveBeenCalled();
  expect(outcomesOf(app)).toMatchObject([{ metric: 'apple_pay_payment_sheet_failure' }]);
});
