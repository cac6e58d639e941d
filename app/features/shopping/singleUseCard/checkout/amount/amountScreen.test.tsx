import { fireEvent, screen } from '@testing-library/react-native';

import { ordersOf } from '#/backend/state/orders/orders';
import { checkoutsOf } from '#/backend/state/shopping/checkouts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { EVERY_FAULT } from '#/test/fakeBackEnd';
import {
  browserParams,
  cardEvents,
  cartOf,
  DEFAULT_ERROR,
  doubleTap,
  merchant,
  openBrowser,
  openBrowserWithCard,
  usd,
  waitOutAdjust,
} from '#/test/singleUseCard';
import { type RunningApp, startApp } from '#/test/startApp';
import { GhostCardPurchaseAmountScreen } from './GhostCardPurchaseAmountScreen';
import type { PurchaseAmountParams } from './types';

// A sheet that is never laid out counts as closed.
jest.mock('#/core/sharedComponents/sheets/LMBottomSheetV2', () => ({
  LMBottomSheetV2: ({ children }: { children: unknown }) => children,
}));

const ROUTE = 'ghostCardPurchaseAmountScreen';
const ANALYZE = 'single_use_cards/analyze_checkout';
const CREATE = 'POST single_use_cards';
const ADJUST = 'single_use_cards/adjust';

const field = () => screen.getByTestId('purchaseAmount');
const type = (text: string) => fireEvent.changeText(field(), text);

const showSheet = async (app: RunningApp, changes: Partial<PurchaseAmountParams> = {}) => {
  const params = {
    merchant,
    merchantLimit: { min: 15, max: 1000, currency: 'USD' },
    lastSeenCart: cartOf(9000),
    scrapedDetail: { cart: null, email: null, shippingAddress: null },
    ...changes,
  };
  NavigationService.navigate(ROUTE, params);
  await app.show(<GhostCardPurchaseAmountScreen {...params} />);
};

const startCreating = async (changes?: Partial<PurchaseAmountParams>) => {
  const app = await startApp('ontime');
  openBrowser();
  await showSheet(app, changes);
  return app;
};

const startAdjusting = async (name = 'ontime') => {
  const app = await startApp(name);
  // Without orders, nothing is overdue.
  ordersOf(app.consumer).length = 0;
  const card = openBrowserWithCard(app);
  await showSheet(app, { existingCheckout: card.tokens });
  return { app, ...card };
};

const leave = () => {
  NavigationService.goBack();
  screen.unmount();
};

test('the suggested amount goes to the portal, once', async () => {
  const app = await startCreating();
  expect(screen.getByText(/We've included shipping/)).toBeTruthy();
  await doubleTap(app, 'Continue');

  expect(app.backEnd.callsOf(CREATE).map(({ body }) => body)).toMatchObject([
    {
      amount: usd('99.00'),
      billing: { name: 'Taylor Quinn', area1: 'San Francisco', region: 'CA' },
      items: [{ name: 'Speaker', price: usd('90.00') }],
      userInput: { usingSuggestedAmount: true, usingUserOverrideAmount: false },
    },
  ]);
  const [{ token, confirmUrl }] = checkoutsOf(app.consumer);
  expect(app.navigator.stack().slice(-2)).toEqual([ROUTE, 'portalRedirectWebView']);
  expect(app.navigator.params()).toMatchObject({
    token,
    redirectConfirmUrl: confirmUrl,
    requestedAmount: usd('99.00'),
  });
  expect(cardEvents()).toEqual(['Entered Amount']);
});

test('without a cart nothing is analysed, and 200.00 is proposed', async () => {
  const app = await startCreating({ lastSeenCart: null });
  expect(field().props.value).toBe('200.00');
  expect(screen.getByText(/Don't forget to include/)).toBeTruthy();
  expect(app.backEnd.callsOf(ANALYZE)).toEqual([]);
});

test.each([
  ['12.345', '99.00', true, false],
  ['1a.', '99.00', true, false],
  ['20,5', '20.5', true, false],
  ['20.', '20.', false, false],
  ['12.', '12.', false, true],
  ['.00', '.00', false, true],
  ['', '', false, false],
])('typing "%s" leaves "%s", which can be sent: %s', async (typed, shown, isSent, isTooLow) => {
  const app = await startCreating();
  type(typed);
  expect(field().props.value).toBe(shown);
  expect(Boolean(screen.queryByText(/must be over \$15.00/))).toBe(isTooLow);
  fireEvent(field(), 'submitEditing');
  await app.settle();
  expect(app.backEnd.callsOf(CREATE)).toHaveLength(Number(isSent));
});

test('while the balance can’t be loaded none is told, and it can be loaded again', async () => {
  const app = await startApp('ontime', { signedOut: true });
  app.backEnd.fail('GET consumers/limit', '500');
  await app.logIn();
  openBrowser();
  await showSheet(app);
  type('50');
  expect(screen.getByText('$-')).toBeOnTheScreen();
  expect(screen.queryByText(/exceeds your available balance/)).toBeNull();
  expect(screen.getByText(DEFAULT_ERROR)).toBeOnTheScreen();

  app.backEnd.mend();
  fireEvent.press(screen.getByText('Try again'));
  await app.settle();
  expect(screen.queryByText('$-')).toBeNull();
  await doubleTap(app, 'Continue');
  expect(app.navigator.current()).toBe('portalRedirectWebView');
});

test('an analysis that comes late changes the field, not what was sent', async () => {
  const app = await startApp('ontime');
  const releaseAnalysis = app.backEnd.hold(ANALYZE);
  const releaseCreate = app.backEnd.hold(CREATE);
  await showSheet(app);
  await doubleTap(app, 'Continue');
  releaseAnalysis();
  await app.settle();
  type('50');
  releaseCreate();
  await app.settle();
  expect(field().props.value).toBe('99.00');
  expect(app.navigator.params()).toMatchObject({ requestedAmount: usd('90.00') });
});

test('a refusal is told and logged, and goes with the next change', async () => {
  const app = await startCreating();
  type('429');
  await doubleTap(app, 'Continue');
  expect(screen.getByText(/too many Single-Use Payments/)).toBeTruthy();
  expect(cardEvents()).toContain('Too many cards generated error');
  type('42');
  expect(screen.queryByText(/too many/)).toBeNull();
});

test('restricted goods get no card', async () => {
  const app = await startCreating({ lastSeenCart: cartOf(5000, 'Gift card') });
  await doubleTap(app, 'Continue');
  expect(screen.getByText(/restricted products in your cart: "Gift card"/)).toBeTruthy();
  expect(checkoutsOf(app.consumer)).toEqual([]);
});

test.each(EVERY_FAULT)('creating with %s: told, sent once, and possible again', async fault => {
  const app = await startCreating();
  app.backEnd.fail(CREATE, fault);
  await doubleTap(app, 'Continue');
  await app.waitOut();
  expect(screen.getByText(DEFAULT_ERROR)).toBeTruthy();
  expect(app.backEnd.callsOf(CREATE)).toHaveLength(1);
  expect(app.navigator.current()).toBe(ROUTE);

  app.backEnd.mend();
  await doubleTap(app, 'Continue');
  expect(app.navigator.current()).toBe('portalRedirectWebView');
});

test('a sheet that is closed halfway opens no portal', async () => {
  const app = await startCreating();
  const release = app.backEnd.hold(CREATE);
  await doubleTap(app, 'Continue');
  leave();
  release();
  await app.settle();
  expect(app.navigator.current()).toBe('ghostCardBrowser');
});

test.each([
  ['90.00', 'success'],
  ['89.99', 'warnTooLow'],
])('the submit key adjusts the card to %s: %s', async (amount, message) => {
  const { app, checkout, virtualCard } = await startAdjusting();
  type(amount);
  fireEvent(field(), 'submitEditing');
  await app.settle();
  expect(checkoutsOf(app.consumer)).toEqual([checkout]);
  expect(checkout.amount).toBe(Math.round(Number(amount) * 100));
  expect(app.navigator.params()).toMatchObject({
    merchant,
    virtualCard,
    virtualCardAmount: usd(amount),
    customSuccessMessageI18nId: `ghostCard.browser.toast.adjust.${message}`,
  });
});

test('a card is adjusted where purchases are paid in three', async () => {
  const { app } = await startAdjusting('camille');
  fireEvent(field(), 'submitEditing');
  await app.settle();
  expect(browserParams().virtualCardAmount).toEqual({ amount: '99.00', currency: 'EUR' });
});

test('a card is not adjusted to an amount that is still hidden', async () => {
  const app = await startApp('ontime');
  app.backEnd.hold(ANALYZE);
  await showSheet(app, { existingCheckout: openBrowserWithCard(app).tokens });
  await doubleTap(app, 'Update amount');
  expect(app.backEnd.callsOf(ADJUST)).toEqual([]);
});

test('the browser names the amount that was granted, also where the first answer was lost', async () => {
  const { app } = await startAdjusting();
  app.backEnd.failOnce(ADJUST, 'lost after accepted');
  await doubleTap(app, 'Update amount');
  expect(browserParams().virtualCardAmount).toEqual(usd('99.00'));

  app.backEnd.answers[ADJUST] = {
    adjustedCheckoutAmount: usd('80.00'),
    amountDueToday: usd('20.00'),
    paymentSchedules: [],
    paymentMode: 'PUF',
    paymentScheduleChecksum: '',
  };
  await showSheet(app, { existingCheckout: browserParams().tokens });
  await doubleTap(app, 'Update amount');
  expect(browserParams().virtualCardAmount).toEqual(usd('80.00'));
});

test.each(EVERY_FAULT)('adjusting with %s: told, and the browser keeps its amount', async fault => {
  const { app } = await startAdjusting();
  app.backEnd.fail(ADJUST, fault);
  await doubleTap(app, 'Update amount');
  await waitOutAdjust(app, fault);
  expect(screen.getByText(DEFAULT_ERROR)).toBeTruthy();
  expect(browserParams().virtualCardAmount).toEqual(usd('100.00'));
});

test('an adjust that ends after the sheet was closed reaches the browser, and closes nothing', async () => {
  const { app, tokens } = await startAdjusting();
  const release = app.backEnd.hold(ADJUST);
  await doubleTap(app, 'Update amount');
  leave();
  NavigationService.navigate('ghostCardCancelScreen', { merchant, tokens });
  release();
  await app.settle();
  expect(browserParams().virtualCardAmount).toEqual(usd('99.00'));
  expect(app.navigator.current()).toBe('ghostCardCancelScreen');
});
