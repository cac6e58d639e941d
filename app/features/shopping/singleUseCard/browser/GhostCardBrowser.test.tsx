import { act, fireEvent, screen } from '@testing-library/react-native';

import { placeOrder } from '#/backend/state/orders/placeOrder';
import { issueCard } from '#/backend/state/shopping/checkouts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { RESET_AUTH_INACTIVE_TIMEOUT } from '#/features/comingIn/auth/actions';
import * as alerts from '#/platform/system/alert';
import { pressHardwareBack } from '#/platform/system/backHandler.web';
import { anywhere, CHECKOUT, fillsOf, showCardBrowser } from '#/test/cardBrowser';
import { webView } from '#/test/fakeWebView';
import {
  cardEvents,
  cartOf,
  merchant,
  newCheckout,
  openBrowser,
  openBrowserWithCard,
  usd,
} from '#/test/singleUseCard';
import { startApp } from '#/test/startApp';
import { FillrField } from '../formFill/FillrField';
import { refreshBrowserSilently } from '../refreshBrowserSilently';

jest.mock('#/platform/pages/webView', () => jest.requireActual('#/test/fakeWebView'));
jest.mock('#/core/sharedComponents/sheets/useSheetPackage', () => {
  const { useEffect } = jest.requireActual('react');
  const { View } = jest.requireActual('react-native');
  // Each is drawn, and closed at once.
  const BottomSheet = ({ children, onChange }: Record<string, (index: number) => void>) => {
    useEffect(() => onChange(-1), [onChange]);
    return children;
  };
  return {
    useSheetPackage: () => ({ BottomSheet, BottomSheetView: View, BottomSheetScrollView: View }),
  };
});
jest.mock('#/core/sharedComponents/text/LMHtmlText', () => ({ LMHtmlText: () => null }));

const BROWSER = 'ghostCardBrowser';
const AMOUNT = 'ghostCardPurchaseAmountScreen';
const OFFERS = 'postCheckoutAdsBottomSheet';

type Options = Parameters<typeof startApp>[1];

const browse = async (options?: Options) => {
  const app = await startApp('ontime', options);
  openBrowser();
  return { app, ...(await showCardBrowser(app)) };
};

const holdCard = async (options?: Options, name = 'ontime') => {
  const app = await startApp(name, options);
  const card = openBrowserWithCard(app);
  return { app, ...card, ...(await showCardBrowser(app)) };
};

const buy = () => fireEvent.press(screen.getByTestId('buyNowPayLater'));
const panel = () => screen.queryByTestId('ghostCardSuccessToast.amount');

beforeEach(() => webView.injectJavaScript.mockClear());

test('buying is open on the page of a card form only, and takes along what the pages showed', async () => {
  const { app, load, report, showForm } = await browse();
  await load(`${merchant.url}bag`);
  await report({ cart: cartOf(5000) }, { fields: [FillrField.EmailAddress] });
  buy();
  expect(app.navigator.current()).toBe(BROWSER);
  expect(app.find(RESET_AUTH_INACTIVE_TIMEOUT)).toBeDefined();

  await showForm();
  await load(`${CHECKOUT}?step=2`);
  await report(
    { cart: { total: 5400, currency: 'USD', products: [] } },
    { cart: { total: 'forged' } },
    { values: { [FillrField.EmailAddress]: 'a@b.test', [FillrField.PostalSuburb]: 'Leeds' } },
  );
  buy();
  const cart = { ...cartOf(5000), total: 5400, currency: 'USD' };
  expect(app.navigator.current()).toBe(AMOUNT);
  // The page's keyboard would lie over the sheet.
  expect(webView.injectJavaScript).toHaveBeenCalledWith(expect.stringContaining('.blur()'));
  expect(app.navigator.params()).toMatchObject({
    lastSeenCart: cart,
    merchantLimit: { min: 15, max: 1000 },
    scrapedDetail: { cart, email: 'a@b.test', shippingAddress: { area1: 'Leeds', line1: null } },
  });

  act(() => NavigationService.goBack());
  await load(`${merchant.url}bag`);
  buy();
  expect(app.navigator.current()).toBe(BROWSER);
  expect(
    cardEvents()
      .filter(name => name.includes('BNPL'))
      .slice(-3),
  ).toEqual([
    'Disabled BNPL with Lumora Click',
    'BNPL with Lumora Click',
    'Disabled BNPL with Lumora Click',
  ]);
});

test('a payment page without a cart is told, until the cart is found', async () => {
  const { report, showForm, toasts } = await browse();
  await showForm();
  expect(toasts()).toEqual([
    expect.stringMatching(/not detected your cart contents for Volt Corner/),
  ]);
  await report({ cart: cartOf(5000) });
  expect(toasts()).toEqual(['Cart contents detected! Continue with your purchase.']);
});

test('a page that an ad has made is not shown under the name of the shop', async () => {
  const { load } = await browse();
  await load(merchant.url);
  expect(screen.getByTestId('browserAddress')).toHaveTextContent('volt-corner.example');
  await load('blob:https://framed.example/0a1b');
  expect(screen.getByTestId('browserAddress')).toHaveTextContent('framed.example');
});

test('the notice of a missing cart goes with the shop', async () => {
  const { showForm, toasts } = await browse();
  await showForm();
  screen.unmount();
  expect(toasts()).toEqual([]);
});

describe('a card', () => {
  test('is announced once, and filled into each card form', async () => {
    const { virtualCard, showForm, report } = await holdCard();
    expect(panel()).toHaveTextContent('$100.00');
    const [year, month] = virtualCard.expiry.split('-');
    expect(fillsOf(virtualCard).at(0)).toContain('Lumora Single Use');
    expect(fillsOf(virtualCard).at(-1)).toContain('Taylor Quinn');
    expect(fillsOf(virtualCard).at(-1)).toContain(`"${month}-${year}"`);

    fireEvent.press(screen.getByLabelText('Close'));
    webView.injectJavaScript.mockClear();
    await showForm();
    await report({ cart: cartOf(1000) });
    expect(fillsOf(virtualCard)).toHaveLength(1);
    expect(panel()).toBeNull();
  });

  test.each([
    ['a shop’s', 'http://volt-corner.example/checkout'],
    ['one that only begins like this machine', 'http://localhost.shop.example/checkout'],
    ['one under the service’s name', 'http://pay.lumora.example/checkout'],
    ['one that asks for a secure page and stays', 'http://volt-corner.example/', CHECKOUT],
  ])('is kept from a page in the clear, and says so: %s', async (_, url, ...asked) => {
    const { virtualCard, load, report, showForm } = await holdCard();
    fireEvent.press(screen.getByLabelText('Close'));
    webView.injectJavaScript.mockClear();
    await load(url);
    for (const next of asked) await load(next, { isPending: true });
    await report({ fields: [FillrField.CreditCardNumber] });
    expect(fillsOf(virtualCard)).toEqual([]);
    expect(screen.getByText(/^This page isn’t secure/)).toBeOnTheScreen();

    await showForm();
    expect(fillsOf(virtualCard)).toHaveLength(1);
    expect(screen.getByText(/^We’ve pre-filled/)).toBeOnTheScreen();
  });

  const OTHER = 'https://pay.example/checkout';

  test('goes to another site only once it is applied there', async () => {
    const { virtualCard, load, report, showForm, press } = await holdCard();
    const apply = () => press('Apply my Single-Use Payment card');
    fireEvent.press(screen.getByLabelText('Close'));
    webView.injectJavaScript.mockClear();
    await showForm(OTHER);
    await load(CHECKOUT, { isPending: true });
    await load(OTHER, { isPending: true });
    await report({ fields: [FillrField.CreditCardNumber] });
    await apply();
    expect(fillsOf(virtualCard)).toEqual([]);
    expect(screen.getByText(/^This is a different website/)).toBeOnTheScreen();

    await load(OTHER);
    await apply();
    expect(fillsOf(virtualCard)).toHaveLength(1);
    expect(screen.getByText(/^We’ve pre-filled/)).toBeOnTheScreen();
    for (const url of [OTHER, CHECKOUT]) await showForm(url);
    expect(fillsOf(virtualCard)).toHaveLength(3);
  });

  test('belongs to the site on which it was bought, wherever the visit began', async () => {
    const { app, load, showForm } = await browse();
    await showForm(OTHER);
    buy();
    const virtualCard = issueCard(newCheckout(app));
    act(() => refreshBrowserSilently({ virtualCard, virtualCardAmount: usd('100.00') }));
    await app.settle();
    expect(fillsOf(virtualCard)).toHaveLength(1);
    // Paid there, and led back to the shop's thanks.
    await load(merchant.url);
    await load(merchant.url);
    expect(screen.queryByText(/^This is a different website/)).toBeNull();
    await showForm(CHECKOUT);
    expect(fillsOf(virtualCard)).toHaveLength(1);
    expect(screen.getByText(/^This is a different website/)).toBeOnTheScreen();
  });

  test('waits, on an iPhone, until it is sure whose page has the form', async () => {
    const { virtualCard, load, report } = await holdCard();
    await load(OTHER);
    webView.injectJavaScript.mockClear();
    await load(CHECKOUT, { isPending: true });
    await report({ fields: [FillrField.CreditCardNumber] });
    expect(fillsOf(virtualCard)).toEqual([]);
    await load(CHECKOUT);
    expect(fillsOf(virtualCard)).toHaveLength(1);
  });

  test('is bought, on an iPhone, only once it is sure on which site', async () => {
    const { app, load, report } = await browse();
    await load(OTHER, { isPending: true });
    await report({ fields: [FillrField.CreditCardNumber] });
    buy();
    expect(app.navigator.current()).toBe(BROWSER);
    await load(OTHER);
    buy();
    expect(app.navigator.current()).toBe(AMOUNT);
  });

  test('offers a report from the third retry on, counted anew for the next card', async () => {
    const { app, virtualCard, press, toasts } = await holdCard();
    const apply = () => press('Apply my Single-Use Payment card');
    await apply();
    await apply();
    act(() => refreshBrowserSilently({ virtualCard: null }));
    act(() => refreshBrowserSilently({ virtualCard }));
    await app.settle();
    webView.injectJavaScript.mockClear();
    await apply();
    await apply();
    expect(toasts()).toEqual([]);
    await apply();
    expect(toasts()).toEqual([expect.stringMatching(/^Having an issue/)]);
    expect(fillsOf(virtualCard)).toHaveLength(3);
  });

  test('is left only after a question, never by the back button, and stays live', async () => {
    const showAlert = jest.spyOn(alerts, 'showAlert').mockImplementation(() => {});
    const { app, load, checkout } = await holdCard();
    webView.goBack.mockClear();
    act(() => void pressHardwareBack());
    await load(CHECKOUT, { canGoBack: true });
    act(() => void pressHardwareBack());
    expect(webView.goBack).toHaveBeenCalledTimes(1);

    fireEvent.press(screen.getByLabelText('Close browser'));
    expect(app.navigator.current()).toBe(BROWSER);
    const [title, , buttons] = showAlert.mock.calls[0];
    expect(title).toBe('Are you sure you want to leave Volt Corner?');
    act(() => buttons?.[1].onPress?.());
    await app.settle();
    expect([app.navigator.current(), checkout.status]).toEqual(['tabRoot', 'LIVE']);
  });

  test('has its purchase among the orders once the shop is closed', async () => {
    const { app, checkout } = await holdCard();
    const { id } = placeOrder(app.consumer, checkout.store, 9000, { source: 'SINGLE_USE_CARD' });
    screen.unmount();
    await app.settle();
    expect(app.getState().order.items).toHaveProperty(String(id));
  });
});

describe('partner offers', () => {
  const THANKS = `${merchant.url}thanks`;
  const offering = (regex: string, skipCardCheck = false) => ({
    flags: {
      'post-checkout-ads-sup': { merchants: [{ storeId: merchant.id, regex }], skipCardCheck },
    },
  });

  test('follow the page of thanks once in 30 seconds', async () => {
    const { app, load } = await holdCard(offering('/thanks'));
    const shown = () => app.navigator.screens.filter(name => name === OFFERS).length;
    await load(CHECKOUT);
    expect(shown()).toBe(0);
    await load(THANKS);
    expect(app.navigator.params()).toMatchObject({
      merchantId: 100_012,
      isSingleUseCardStore: true,
    });
    await app.pass(29_000);
    await load(THANKS);
    expect(shown()).toBe(1);
    await app.pass(1000);
    await load(THANKS);
    expect(shown()).toBe(2);
  });

  test.each([
    ['without a card', () => browse(offering('/thanks')), BROWSER],
    [
      'without a card, where that check is skipped',
      () => browse(offering('/thanks', true)),
      OFFERS,
    ],
    ['by a pattern that is broken', () => holdCard(offering('(')), BROWSER],
    ['without consent', () => holdCard(offering('/thanks'), 'emma'), BROWSER],
  ])('%s', async (_, open, route) => {
    const { app, load } = await open();
    await load(THANKS);
    expect(app.navigator.current()).toBe(route);
  });
});

test.each([
  [true, 1],
  [false, 0],
])('with skipped log-in %s, the portal gets %i token and the shop none', async (skips, tokens) => {
  const { app } = await browse({ flags: { 'skip-login-in-app-browser': skips } });
  webView.post('CHECKOUT_TOKEN_REQUEST', 'https://volt-corner.example');
  webView.post('CHECKOUT_TOKEN_REQUEST', 'http://checkout.localhost');
  await app.settle();
  expect(app.backEnd.callsOf('POST checkout-login-token')).toHaveLength(tokens);
});

test('a guest gets the chip in place of the card’s buttons', async () => {
  const app = await startApp('ontime', { signedOut: true, flags: { 'browse-for-guest': true } });
  openBrowser();
  const { showForm } = await showCardBrowser(app);
  await showForm();
  expect(screen.getByText('Pay Better')).toBeOnTheScreen();
  expect(screen.queryByTestId('buyNowPayLater', anywhere)).toBeNull();
  expect(screen.queryByLabelText('Information')).toBeNull();
});
