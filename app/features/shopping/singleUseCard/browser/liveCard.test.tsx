import { act, fireEvent, screen } from '@testing-library/react-native';

import { issueCard } from '#/backend/state/shopping/checkouts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { GET_CREDIT_LIMIT_REQUEST } from '#/features/account/creditLimit/actions';
import { anywhere, fillsOf, showCardBrowser } from '#/test/cardBrowser';
import { EVERY_FAULT } from '#/test/fakeBackEnd';
import { webView } from '#/test/fakeWebView';
import {
  browserParams,
  cartOf,
  DEFAULT_ERROR,
  newCheckout,
  openBrowserWithCard,
  tokensOf,
  usd,
  waitOutAdjust,
} from '#/test/singleUseCard';
import { startApp } from '#/test/startApp';
import { refreshBrowserSilently } from '../refreshBrowserSilently';
import type { GhostCardResult } from '../types';

jest.mock('#/platform/pages/webView', () => jest.requireActual('#/test/fakeWebView'));
jest.mock('#/core/sharedComponents/sheets/useSheetPackage', () => {
  const { View } = jest.requireActual('react-native');
  const BottomSheet = ({ children }: { children: unknown }) => children;
  return {
    useSheetPackage: () => ({ BottomSheet, BottomSheetView: View, BottomSheetScrollView: View }),
  };
});
jest.mock('#/core/sharedComponents/text/LMHtmlText', () => ({ LMHtmlText: () => null }));

const ANALYZE = 'single_use_cards/analyze_checkout';
const ADJUST = 'single_use_cards/adjust';
const CANCEL = 'single_use_cards/cancel';
const RAISE = 'Update amount to $165.00';
const GIFT_CARD = { cart: cartOf(5000, 'Gift card') };

const holdCard = async (params?: GhostCardResult, flags?: Record<string, boolean>) => {
  const app = await startApp('ontime', { flags });
  const card = openBrowserWithCard(app, params);
  return { app, ...card, ...(await showCardBrowser(app)) };
};

const handOverNewCard = async ({ app }: Awaited<ReturnType<typeof holdCard>>) => {
  const checkout = newCheckout(app);
  const card = { tokens: tokensOf(checkout), virtualCard: issueCard(checkout) };
  act(() => refreshBrowserSilently(card));
  await app.settle();
  return card;
};

const hasBadge = () => screen.queryByText('!', anywhere) !== null;

describe('a changed cart', () => {
  test('is analysed once for each total, and the last answer decides on the suggestion', async () => {
    const browser = await holdCard();
    const { app, report } = browser;
    await report({ cart: cartOf(15_000) }, { cart: cartOf(15_000) });
    expect(hasBadge()).toBe(true);
    await report({ cart: cartOf(6790) });
    expect(hasBadge()).toBe(false);
    expect(app.backEnd.callsOf(ANALYZE).map(({ body }) => body)).toMatchObject([
      { amount: usd('150') },
      { amount: usd('67.9') },
    ]);

    await report({ cart: cartOf(15_000) });
    await handOverNewCard(browser);
    expect(hasBadge()).toBe(false);
  });

  test.each([
    ['after the order was placed', { orderPlaced: true }, {}, 0],
    ['with adjusting off', {}, { 'ghost-card-update-using-adjust': false }, 1],
  ])('suggests nothing %s', async (_, params, flags, calls) => {
    const { app, report } = await holdCard(params, flags);
    await report({ cart: cartOf(15_000) });
    expect([hasBadge(), app.backEnd.callsOf(ANALYZE).length]).toEqual([false, calls]);
  });

  test('counts for the next card, once a declined one is cancelled', async () => {
    const { app, report, showForm } = await holdCard({ orderPlaced: true });
    act(() => refreshBrowserSilently({ virtualCard: null }));
    await report({ cart: cartOf(4000) });
    await showForm();
    fireEvent.press(screen.getByTestId('buyNowPayLater', anywhere));
    expect(app.navigator.params()).toMatchObject({ lastSeenCart: { total: 4000 } });
  });

  test('gives way to a declined charge', async () => {
    const { app, report, press } = await holdCard({ updateVirtualCardAmount: usd('120') });
    await report({ cart: cartOf(15_000) });
    expect(screen.queryByText(RAISE, anywhere)).toBeNull();
    await press('Update amount to $120.00');
    expect(app.navigator.current()).toBe('ghostCardInsufficientAmount');
  });

  test('lets another amount be entered for the same card', async () => {
    const { app, report, press, tokens } = await holdCard();
    await report({ cart: cartOf(15_000) });
    await press('Enter a different amount');
    expect(app.navigator.params()).toMatchObject({
      existingCheckout: tokens,
      lastSeenCart: { total: 15_000 },
    });
  });
});

describe('raising the card to the suggestion', () => {
  test('is sent once, holds back the other options, and closes no screen that was opened meanwhile', async () => {
    const { app, report, press, checkout, virtualCard } = await holdCard();
    await report({ cart: cartOf(15_000) });
    const release = app.backEnd.hold(ADJUST);
    const button = screen.getByText(RAISE, anywhere);
    fireEvent.press(button);
    fireEvent.press(button);
    await press('Cancel my Single-Use Payment');
    await press('Enter a different amount');
    expect(app.navigator.current()).toBe('ghostCardBrowser');

    NavigationService.navigate('inboxNotifications');
    webView.injectJavaScript.mockClear();
    release();
    await app.settle();
    expect([app.backEnd.callsOf(ADJUST).length, checkout.amount]).toEqual([1, 16_500]);
    expect(app.navigator.current()).toBe('inboxNotifications');
    expect(screen.getByTestId('ghostCardSuccessToast.amount', anywhere)).toHaveTextContent(
      '$165.00',
    );
    expect(screen.getByText(/^We've adjusted .* at Volt Corner\.$/, anywhere)).toBeOnTheScreen();
    expect([hasBadge(), fillsOf(virtualCard).length]).toEqual([false, 1]);
  });

  test.each(EVERY_FAULT)('%s keeps the amount, and the way to try again', async fault => {
    const { app, report, press } = await holdCard();
    await report({ cart: cartOf(15_000) });
    app.backEnd.fail(ADJUST, fault);
    await press(RAISE);
    await waitOutAdjust(app, fault);
    expect(screen.getByText(DEFAULT_ERROR, anywhere)).toBeTruthy();
    expect(browserParams().virtualCardAmount).toEqual(usd('100.00'));
    expect(Boolean(app.find(GET_CREDIT_LIMIT_REQUEST))).toBe(fault !== 'expired token');

    app.backEnd.mend();
    await press(RAISE);
    expect(browserParams().virtualCardAmount).toEqual(usd('165.00'));
  });
});

describe('restricted goods', () => {
  test('drop the card at once, and cancel it once', async () => {
    const { app, report, toasts, checkout } = await holdCard();
    const release = app.backEnd.hold(CANCEL);
    await report(GIFT_CARD, { cart: cartOf(10_000, 'Gift card') });
    expect(screen.getByTestId('buyNowPayLater', anywhere)).toBeOnTheScreen();
    expect(toasts()).toEqual([expect.stringContaining('"Gift card"')]);
    release();
    await app.settle();
    expect([app.backEnd.callsOf(CANCEL).length, checkout.status]).toEqual([1, 'CANCELLED']);
  });

  test.each(EVERY_FAULT)(
    '%s of the cancel brings the card back, and is not told as done',
    async fault => {
      const { app, report, toasts, virtualCard } = await holdCard();
      app.backEnd.fail(CANCEL, fault);
      await report(GIFT_CARD);
      await app.waitOut();
      expect(app.backEnd.callsOf(CANCEL)).toHaveLength(1);
      expect(browserParams().virtualCard).toEqual(virtualCard);
      const told = fault === 'expired token' ? 'We were unable to cancel' : DEFAULT_ERROR;
      expect(toasts()).toEqual([expect.stringContaining(told)]);
    },
  );

  test('a cancel that fails late leaves a newer card alone', async () => {
    const browser = await holdCard();
    browser.app.backEnd.fail(CANCEL, 'no answer');
    await browser.report(GIFT_CARD);
    const newer = await handOverNewCard(browser);
    await browser.app.waitOut();
    expect(browserParams()).toMatchObject(newer);
  });

  test.each([
    ['a newer card', handOverNewCard],
    ['the browser was left', async () => screen.unmount()],
  ])('found after %s cancel nothing', async (_, goOn) => {
    const browser = await holdCard();
    const { app } = browser;
    const release = app.backEnd.hold(ANALYZE);
    await browser.report(GIFT_CARD);
    await goOn(browser);
    release();
    await app.settle();
    expect([app.backEnd.callsOf(CANCEL), browser.toasts()]).toEqual([[], []]);
    expect(browserParams().virtualCard).toBeTruthy();
  });
});
