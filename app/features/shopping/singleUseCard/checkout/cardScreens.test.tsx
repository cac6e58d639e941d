import { fireEvent, screen } from '@testing-library/react-native';

import { NavigationService } from '#/core/navigation/NavigationService';
import { GET_CREDIT_LIMIT_REQUEST } from '#/features/account/creditLimit/actions';
import { signOut } from '#/features/comingIn/auth/actions';
import { LIST_ORDERS_WITH_API_FILTER_REQUEST } from '#/features/paying/orders/state/loadingActions';
import { recordedCalls } from '#/platform/measuring/calls.web';
import { pressHardwareBack } from '#/platform/system/backHandler.web';
import { EVERY_FAULT, type Fault } from '#/test/fakeBackEnd';
import {
  browserParams,
  cardEvents,
  DEFAULT_ERROR,
  doubleTap,
  merchant,
  newCheckout,
  openBrowser,
  openBrowserWithCard,
  tokensOf,
  usd,
  waitOutAdjust,
} from '#/test/singleUseCard';
import { type RunningApp, startApp } from '#/test/startApp';
import { forgetCard } from '../keptCard';
import { ghostCardRoutes } from '../routes';
import { GhostCardCancelScreen } from './GhostCardCancelScreen';
import { GhostCardConfirmCheckoutScreen } from './GhostCardConfirmCheckoutScreen';
import { GhostCardInsufficientAmountScreen } from './GhostCardInsufficientAmountScreen';

const BROWSER = 'ghostCardBrowser';

afterEach(() => forgetCard());

const toasts = (app: RunningApp) => app.getState().toast.messages;
const pressClose = () => fireEvent.press(screen.getByLabelText(/close/i));
const isRefused = (fault: Fault) => fault === 'expired token';

const expectReloadUnlessRefused = (app: RunningApp, fault: Fault) =>
  expect([GET_CREDIT_LIMIT_REQUEST, LIST_ORDERS_WITH_API_FILTER_REQUEST].every(app.find)).toBe(
    !isRefused(fault),
  );

describe('confirming', () => {
  const CONFIRM = 'single_use_cards/confirm';

  const confirm = async (app: RunningApp, cents?: number) => {
    const checkout = newCheckout(app, cents);
    const params = { merchant, tokens: tokensOf(checkout), requestedAmount: usd('100') };
    NavigationService.navigate('ghostCardConfirmCheckout', params);
    await app.show(<GhostCardConfirmCheckoutScreen {...params} />);
    return checkout;
  };

  test('hands the card to the browser after a retry, without what an earlier card left', async () => {
    const app = await startApp('ontime');
    openBrowser({
      orderPlaced: true,
      updateVirtualCardAmount: usd('7'),
      customSuccessMessageI18nId: 'old',
    });
    const checkout = await confirm(app, 50_000);
    await doubleTap(app, 'Try again');

    expect(app.backEnd.callsOf(CONFIRM)).toHaveLength(2);
    expect(app.navigator.current()).toBe(BROWSER);
    expect(browserParams()).toEqual({
      merchant,
      virtualCard: checkout.card,
      virtualCardAmount: usd('100'),
      tokens: tokensOf(checkout),
    });
    const told = JSON.stringify(recordedCalls());
    expect(told).toContain('single_use_payment_confirm_checkout');
    expect(told).not.toContain(checkout.card?.cardNumber);
  });

  test.each(EVERY_FAULT)('with %s: sent once, and closed without a card', async fault => {
    const app = await startApp('ontime');
    openBrowser();
    app.backEnd.fail(CONFIRM, fault);
    const checkout = await confirm(app);
    await app.waitOut();
    expect(screen.getByText('Sorry, something went wrong.')).toBeTruthy();
    expectReloadUnlessRefused(app, fault);

    pressClose();
    await app.settle();
    expect(app.backEnd.callsOf(CONFIRM)).toHaveLength(1);
    expect(app.navigator.params()).toEqual({ merchant });
    expect(checkout.status).toBe(isRefused(fault) ? 'OPEN' : 'CANCELLED');
  });

  test('a card whose answer was lost can’t be had again: it is cancelled, and a new one possible', async () => {
    const app = await startApp('ontime');
    openBrowser();
    app.backEnd.failOnce(CONFIRM, 'lost after accepted');
    const checkout = await confirm(app);
    expect(checkout.status).toBe('LIVE');
    await doubleTap(app, 'Try again');
    expect(checkout.status).toBe('CANCELLED');
    expect(app.navigator.params()).toEqual({ merchant });
    expect(toasts(app)).toMatchObject([{ type: 'FAILURE', content: DEFAULT_ERROR }]);
  });

  test('a card that comes under a message’s screen leaves that open', async () => {
    const app = await startApp('ontime');
    openBrowser();
    const release = app.backEnd.hold(CONFIRM);
    const checkout = await confirm(app);
    NavigationService.navigate('inboxNotifications');
    release();
    await app.settle();
    expect(app.navigator.stack().slice(-2)).toEqual([BROWSER, 'inboxNotifications']);
    expect(browserParams().virtualCard).toEqual(checkout.card);
  });

  test('a card that comes after a link has opened another store is not handed to that, but cancelled', async () => {
    const app = await startApp('ontime');
    openBrowser();
    const release = app.backEnd.hold(CONFIRM);
    const checkout = await confirm(app);
    const other = { merchant: { ...merchant, url: 'https://other.example/' } };
    NavigationService.navigate(BROWSER, other);
    release();
    await app.settle();
    expect(browserParams()).toEqual(other);
    expect(checkout.status).toBe('CANCELLED');
  });
});

describe('cancelling', () => {
  const CANCEL = 'single_use_cards/cancel';
  const BUTTON = 'Cancel Single-Use Payment';

  const open = async () => {
    const app = await startApp('ontime');
    const card = openBrowserWithCard(app);
    const params = { merchant, tokens: card.tokens };
    NavigationService.navigate('ghostCardCancelScreen', params);
    await app.show(<GhostCardCancelScreen {...params} />);
    return { app, ...card };
  };

  test.each([
    ['the close button', pressClose],
    ['the back button', pressHardwareBack],
  ])('is sent once, and %s then clears the card with its tokens', async (_name, leave) => {
    const { app, checkout } = await open();
    await doubleTap(app, BUTTON);
    await doubleTap(app, BUTTON);
    expect(app.backEnd.callsOf(CANCEL)).toHaveLength(1);
    expect(checkout.status).toBe('CANCELLED');
    expect(cardEvents()).toEqual([
      'Cancel Purchase Confirm Click',
      'Cancel Purchase Successful Message',
    ]);
    leave();
    expect(app.navigator.params()).toEqual({ merchant });
  });

  test("the toast's button clears the cancelled card alone, and never a newer one", async () => {
    const { app, tokens } = await open();
    await doubleTap(app, BUTTON);
    const [{ onCtaPress }] = toasts(app);
    onCtaPress?.();
    expect(app.navigator.params()).toMatchObject({ virtualCard: null, tokens });

    const { virtualCard } = openBrowserWithCard(app);
    onCtaPress?.();
    expect(browserParams().virtualCard).toBe(virtualCard);

    NavigationService.goBack();
    onCtaPress?.();
    expect(app.navigator.stack()).not.toContain(BROWSER);
  });

  test.each(EVERY_FAULT)('with %s is not told as done, and can be tried again', async fault => {
    const { app } = await open();
    app.backEnd.fail(CANCEL, fault);
    await doubleTap(app, BUTTON);
    await app.waitOut();
    const content = expect.stringContaining(isRefused(fault) ? 'unable to cancel' : DEFAULT_ERROR);
    expect(toasts(app)).toMatchObject([{ type: 'FAILURE', content }]);
    expect(app.backEnd.callsOf(CANCEL)).toHaveLength(1);
    expectReloadUnlessRefused(app, fault);

    app.backEnd.mend();
    await doubleTap(app, BUTTON);
    expect(toasts(app)).toMatchObject([{ type: 'SUCCESS' }]);
  });

  test('is told to nobody after a sign-out', async () => {
    const { app } = await open();
    const release = app.backEnd.hold(CANCEL);
    await doubleTap(app, BUTTON);
    await app.send(signOut());
    release();
    await app.settle();
    expect(toasts(app)).toEqual([]);
  });

  test('a success replaces the failure of an earlier try that was left halfway', async () => {
    const { app, tokens } = await open();
    app.backEnd.fail(CANCEL, 'no answer');
    await doubleTap(app, BUTTON);
    await app.pass(10_000);
    screen.unmount();
    app.backEnd.mend();
    const release = app.backEnd.hold(CANCEL);
    await app.show(<GhostCardCancelScreen merchant={merchant} tokens={tokens} />);
    await doubleTap(app, BUTTON);
    await app.pass(7000);
    expect(toasts(app)).toMatchObject([{ type: 'FAILURE' }]);
    release();
    await app.settle();
    expect(toasts(app)).toMatchObject([{ type: 'SUCCESS' }]);
  });

  test.each([
    ['LIVE', 'SUCCESS', false],
    ['CHARGED', 'FAILURE', true],
  ] as const)('a %s card, with the screen left halfway: %s', async (status, type, isKept) => {
    const { app, checkout } = await open();
    checkout.status = status;
    const release = app.backEnd.hold(CANCEL);
    await doubleTap(app, BUTTON);
    pressClose();
    screen.unmount();
    release();
    await app.settle();
    expect(toasts(app)).toMatchObject([{ type }]);
    expect(Boolean(browserParams().virtualCard)).toBe(isKept);
  });
});

describe('raising a card after a decline', () => {
  const ADJUST = 'single_use_cards/adjust';
  const BUTTON = 'Update amount';
  const charged = usd('122.15');
  const PENDING = {
    virtualCardAmount: usd('100.00'),
    updateVirtualCardAmount: charged,
    orderPlaced: true,
  };
  const RAISED = { ...PENDING, virtualCardAmount: charged, updateVirtualCardAmount: undefined };

  const open = async (updateVirtualCardAmount = charged) => {
    const app = await startApp('ontime');
    const card = openBrowserWithCard(app);
    const params = { merchant, tokens: card.tokens, updateVirtualCardAmount };
    NavigationService.navigate('ghostCardInsufficientAmount', params);
    await app.show(<GhostCardInsufficientAmountScreen {...params} />);
    return { app, ...card };
  };

  test('sets the card to the charge', async () => {
    const { app, checkout } = await open();
    await doubleTap(app, BUTTON);
    expect(app.backEnd.callsOf(ADJUST)).toHaveLength(1);
    expect(checkout.amount).toBe(12_215);
    expect(app.navigator.params()).toMatchObject(RAISED);
  });

  test('is not offered for a charge that is no amount', async () => {
    const { app } = await open(usd('?'));
    await doubleTap(app, BUTTON);
    expect(app.backEnd.callsOf(ADJUST)).toEqual([]);
  });

  test.each(EVERY_FAULT)('with %s leaves the update pending in the browser', async fault => {
    const { app } = await open();
    app.backEnd.fail(ADJUST, fault);
    await doubleTap(app, BUTTON);
    await waitOutAdjust(app, fault);
    const content = expect.stringContaining(isRefused(fault) ? 'Unable to update' : DEFAULT_ERROR);
    expect(toasts(app)).toMatchObject([{ type: 'FAILURE', content }]);
    expect(app.navigator.params()).toMatchObject(PENDING);
    expectReloadUnlessRefused(app, fault);
  });

  test('closed halfway, the sheet is left once and the browser still learns the amount', async () => {
    const { app, tokens } = await open();
    const release = app.backEnd.hold(ADJUST);
    await doubleTap(app, BUTTON);
    pressClose();
    expect(app.navigator.params()).toMatchObject(PENDING);
    // A swipe on an iPhone would close it without a word to the browser.
    const { mainOptions } = ghostCardRoutes.ghostCardInsufficientAmount;
    expect(mainOptions).toMatchObject({ gestureEnabled: false });

    NavigationService.navigate('ghostCardCancelScreen', { merchant, tokens });
    release();
    await app.settle();
    expect(app.navigator.stack().slice(-2)).toEqual([BROWSER, 'ghostCardCancelScreen']);
    expect(browserParams()).toMatchObject(RAISED);
  });
});
