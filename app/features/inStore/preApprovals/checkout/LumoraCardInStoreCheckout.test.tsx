import { fireEvent, screen, within } from '@testing-library/react-native';
import { Dimensions, ScrollView } from 'react-native';

import { inStoreOf } from '#/backend/state/inStore/preApprovals';
import { walletOf } from '#/backend/state/paying/wallet';
import { clearError } from '#/core/errors/actions';
import { fetchConsumer } from '#/features/account/consumer/actions';
import { START_ID_CHECK_WORKFLOW } from '#/features/comingIn/idCheck/actions';
import * as identity from '#/features/comingIn/idCheck/selectors';
import { updatePreferredCard } from '#/features/paying/cards/actions';
import {
  CANCEL,
  CREATE,
  CURRENT,
  FOREGROUND,
  startAtRest,
  startWithCard,
  SUMMARY,
  toastsOf,
} from '#/test/inStore';
import type { RunningApp } from '#/test/startApp';
import { LumoraCardInStoreCheckout } from './LumoraCardInStoreCheckout';

const open = async (app: RunningApp) => {
  await app.show(<LumoraCardInStoreCheckout />);
  await app.pass(200);
};

const payButton = () => screen.getByTestId('inStorePayButton');

afterEach(() => jest.restoreAllMocks());

test('a double tap creates one pre-approval, and a later press only opens the wallet', async () => {
  const app = await startWithCard();
  await open(app);
  expect(screen.getByText(/4242/)).toBeOnTheScreen();

  const button = payButton();
  fireEvent.press(button);
  fireEvent.press(button);
  await app.settle();
  fireEvent.press(payButton());
  await app.settle();
  expect(app.backEnd.callsOf(CREATE)).toHaveLength(1);
  expect(app.showWallet).toHaveBeenCalledTimes(2);
});

test('what is approved can be spent at once in a store without a signal', async () => {
  const app = await startWithCard();
  await open(app);
  fireEvent.press(payButton());
  await app.settle();
  screen.unmount();
  app.backEnd.hold('GET consumers/cards');
  await open(app);
  fireEvent.press(payButton());
  await app.settle();
  expect(app.showWallet).toHaveBeenCalledTimes(2);
});

test('what is approved for one card can’t be spent while another takes its place', async () => {
  const app = await startWithCard();
  await open(app);
  fireEvent.press(payButton());
  await app.settle();
  const release = app.backEnd.hold(CANCEL);
  const { token } = walletOf(app.consumer).cards.at(-1)!;
  await app.send(updatePreferredCard('in-store', token, null, false, false));
  expect(payButton()).toBeDisabled();
  release();
  await app.settle();
  expect(payButton()).toBeEnabled();
  expect(app.getState().preApprovals.preApproval).toBeNull();
});

test.each([
  [1.35, 'stays on show', false],
  [2, 'is reached by scrolling', true],
])('with words %d times as large the pay button %s', async (fontScale, _how, scrolls) => {
  const window = Dimensions.get('window');
  jest.spyOn(Dimensions, 'get').mockReturnValue({ ...window, fontScale });
  await open(await startWithCard());
  const page = within(screen.UNSAFE_getByType(ScrollView));
  expect(payButton()).toBeEnabled();
  expect(Boolean(page.queryByTestId('inStorePayButton'))).toBe(scrolls);
});

test('a pre-approval that is created after the screen was left still stands', async () => {
  const app = await startWithCard();
  await open(app);
  const release = app.backEnd.hold(CREATE);
  fireEvent.press(payButton());
  await app.settle();
  screen.unmount();
  release();
  await app.settle();
  expect(app.getState().preApprovals.preApproval?.id).toBe(inStoreOf(app.consumer).preApproval!.id);
});

test('after a failure nothing can be paid or is asked for, until the error is cleared', async () => {
  const app = await startWithCard();
  app.backEnd.fail(SUMMARY, '500');
  await open(app);
  await app.pass(5000);
  expect(app.backEnd.callsOf(SUMMARY)).toHaveLength(1);
  expect(payButton()).toBeDisabled();

  app.backEnd.mend();
  await app.send(clearError());
  await app.settle();
  expect(payButton()).toBeEnabled();
  expect(screen.getByText('Today')).toBeOnTheScreen();
});

test('where the app had just asked by itself, the checkout asks again, and tells of its own failure', async () => {
  const app = await startAtRest();
  app.backEnd.fail(SUMMARY, 'no answer');
  await app.send(FOREGROUND);
  await open(app);
  const failures = () => toastsOf(app).filter(({ type }) => type === 'FAILURE');
  await app.waitOut();
  expect([app.backEnd.callsOf(SUMMARY).length, failures()]).toEqual([2, []]);
  await app.waitOut();
  expect(failures()).toHaveLength(1);
});

test('a summary that runs out on show is fetched again', async () => {
  const app = await startWithCard();
  app.backEnd.answers[SUMMARY] = () => ({
    id: 'a',
    expiresAt: new Date(Date.now() + 10_000).toISOString(),
  });
  await open(app);
  await app.pass(12_000);
  expect(app.backEnd.callsOf(SUMMARY)).toHaveLength(2);
});

test('a summary that comes expired is not asked for in a loop, and nothing is paid without its terms', async () => {
  const app = await startWithCard();
  app.backEnd.answers[SUMMARY] = { id: 'a', expiresAt: '2001-01-01T00:00:00Z' };
  await open(app);
  await app.pass(5000);
  expect(app.backEnd.callsOf(SUMMARY)).toHaveLength(1);

  delete app.backEnd.answers[SUMMARY];
  fireEvent.press(payButton());
  await app.settle();
  expect(app.backEnd.callsOf(CREATE)).toHaveLength(0);
  expect(screen.getByText('Today')).toBeOnTheScreen();
  fireEvent.press(payButton());
  await app.settle();
  expect(app.backEnd.callsOf(CREATE)).toHaveLength(1);
});

test('nor is it after an error that its own run has cleared', async () => {
  const app = await startWithCard();
  app.backEnd.fail(CURRENT, '500');
  app.backEnd.answers[SUMMARY] = { id: 'a', expiresAt: '2001-01-01T00:00:00Z' };
  const release = app.backEnd.hold(SUMMARY);
  await open(app);
  release();
  await app.pass(5000);
  expect(app.backEnd.callsOf(CURRENT)).toHaveLength(1);
});

test('an identity check that ends without a result is started once', async () => {
  const app = await startWithCard();
  jest.spyOn(identity, 'getIsIdVerified').mockReturnValue(false);
  jest.spyOn(identity, 'getIsIdNotRequired').mockReturnValue(false);
  await open(app);
  await app.pass(5000);
  expect(app.actions.filter(({ type }) => type === START_ID_CHECK_WORKFLOW)).toHaveLength(1);
  expect(app.backEnd.callsOf(CURRENT)).toEqual([]);
});

test.each([
  [
    'Installment Agreement',
    'lumoraCardPPAContainer',
    { anchor: null, renderedUrl: 'https://docs.test/a', renderedPPAHtml: '<p>A</p>' },
  ],
  [
    'Payment Authorization',
    'lumoraCardPPAContainer',
    { anchor: 'payment-authorization', renderedUrl: 'https://docs.test/a#payment-authorization' },
  ],
  ['Card Agreement', 'cardAgreementWebView', { plus: false }],
])('the terms link to the %s', async (link, route, params) => {
  const app = await startWithCard();
  app.backEnd.answers[SUMMARY] = {
    id: 'a',
    purchasePaymentAgreementDocumentUrl: 'https://docs.test/a',
    renderedHtml: '<p>A</p>',
  };
  await open(app);
  fireEvent.press(screen.getByText(link));
  expect(app.navigator.current()).toBe(route);
  expect(app.navigator.params()).toMatchObject(params);
});

test('a preferred bank account gives way to the card; Tindle Pay can’t pay', async () => {
  const app = await startWithCard('till', { 'allow-tin-dle-in-store': false });
  const wallet = walletOf(app.consumer);
  wallet.preferredMethod = 'ACH_BANK_ACCOUNT';
  await app.send(fetchConsumer());
  await open(app);
  expect(wallet.preferredMethod).toBe('CREDIT_CARD');

  wallet.preferredMethod = 'TINDLE_PAY';
  await app.send(fetchConsumer());
  expect(toastsOf(app).map(({ content }) => content)).toContainEqual(
    expect.stringContaining('update your repayment method'),
  );
  expect(payButton()).toBeDisabled();
});

test('without a payment method the way leads to adding one', async () => {
  const app = await startWithCard('till-gb');
  walletOf(app.consumer).cards = [];
  await open(app);
  fireEvent.press(screen.getByText('Link a payment method'));
  expect(app.navigator.current()).toBe('lumoraCardAddNewCard');
});
