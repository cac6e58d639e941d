import { act, fireEvent, screen } from '@testing-library/react-native';

import { findStore } from '#/backend/shop/stores';
import { placeOrder } from '#/backend/state/orders/placeOrder';
import { addCoupon } from '#/backend/state/rewards/promoWallet';
import { amplitudeClient } from '#/core/analytics/facade';
import * as platform from '#/core/helpers/platform';
import { NavigationService } from '#/core/navigation/NavigationService';
import { fetchConsumerPromoWallet } from '#/features/account/consumer/actions';
import { getPromoWalletCoupons } from '#/features/account/consumer/selectors';
import { getCreditLimit } from '#/features/account/creditLimit/selectors';
import { RESET_AUTH_INACTIVE_TIMEOUT, signOut } from '#/features/comingIn/auth/actions';
import { setSelectedLocation } from '#/features/inStore/locations/actions';
import { getAmountDueSummary } from '#/features/paying/orders/actions';
import { getPaymentSummaryTotalOwed } from '#/features/paying/orders/selectors';
import {
  ADD_FAVORITE_FROM_URL_REQUEST,
  fetchFavoritesRequest,
  updateShowFavoritesIntroTooltip,
} from '#/features/shopping/favorites/actions';
import { recordedCalls } from '#/platform/measuring/calls.web';
import { pressHardwareBack } from '#/platform/system/backHandler.web';
import { pageAt, webView } from '#/test/fakeWebView';
import { startApp } from '#/test/startApp';
import type { BrowserAction, InAppBrowserParams } from '../types';
import { LMInAppBrowser } from './LMInAppBrowser';

jest.mock('#/platform/pages/webView', () => jest.requireActual('#/test/fakeWebView'));
jest.mock('#/core/sharedComponents/sheets/useSheetPackage', () =>
  jest.requireActual('#/test/fakeSheetPackage'),
);

const HOME = 'https://www.shop.example/?from=app';
const DRESS = 'https://www.shop.example/dress';
const ADD = 'POST v1/favorite';
const TOKEN = 'POST checkout-login-token';
/** Not among the consumer's favourites, and not in the directory's lists. */
const STORE = { storeId: '20024', storeName: 'Tidewater Swim', merchantId: 7 };

const logged = jest.spyOn(amplitudeClient, 'logEventWithProps');
const events = (name: string) =>
  logged.mock.calls.filter(([sent]) => sent === name).map(([, properties]) => properties);

type Options = Parameters<typeof startApp>[1];

const open = async (given: Partial<InAppBrowserParams> = STORE, options?: Options) => {
  const app = await startApp('ontime', options);
  await app.send(fetchFavoritesRequest());
  const params = { url: HOME, sessionId: 'visit', ...given };
  act(() => NavigationService.navigate('inAppBrowser', params));
  await app.show(<LMInAppBrowser {...params} />);
  const load = async (...page: Parameters<typeof webView.load>) => {
    webView.load(...page);
    await app.settle();
  };
  return { ...app, load };
};

describe('the address line', () => {
  test('follows the pages of merchants, and locks only for https', async () => {
    const { load } = await open();
    await load(HOME);
    expect(screen.getByTestId('browserAddress')).toHaveTextContent('shop.example');
    // A long host's end tells whose it is.
    expect(screen.getByText('shop.example')).toHaveProp('ellipsizeMode', 'head');
    expect(screen.getByTestId('browserLock')).toBeOnTheScreen();

    await load('http://bwww.ank.example/');
    await load('https://checkout.lumora.example/pay');
    expect(screen.getByTestId('browserAddress')).toHaveTextContent('bwww.ank.example');
    expect(screen.queryByTestId('browserLock')).toBeNull();
  });

  test('names no site while the way to another is only asked for', async () => {
    const { load } = await open();
    const ask = (url: string) =>
      act(() => webView.props.onNavigationStateChange?.(pageAt(url, { isPending: true })));
    await load(HOME);
    ask(DRESS);
    expect(screen.getByTestId('browserAddress')).toHaveTextContent('shop.example');

    ask('https://bank.example/');
    webView.post('locationChange', 'https://bank.example/', HOME);
    expect(screen.getByTestId('browserAddress')).toHaveTextContent('');
    expect(screen.queryByTestId('browserLock')).toBeNull();
    await load('https://bank.example/');
    expect(screen.getByTestId('browserAddress')).toHaveTextContent('bank.example');
  });

  test.each([
    ['blob:https://framed.example/0a1b', 'framed.example'],
    ['blob:http://framed.example/0a1b', 'framed.example'],
    ['blob:null/0a1b', ''],
    ['data:text/html,<h1>Log in</h1>', ''],
  ])('names the site that has made the page %s: "%s"', async (url, name) => {
    const { load } = await open();
    await load(HOME);
    await load(url);
    expect(screen.getByTestId('browserAddress')).toHaveTextContent(name);
    expect(Boolean(screen.queryByTestId('browserLock'))).toBe(url.startsWith('blob:https'));
  });

  test("takes a page's word only for its own origin", async () => {
    const { load } = await open();
    await load(HOME);
    webView.post('locationChange', 'https://bank.example/', HOME);
    webView.post('locationChange', 'https://bank.example/', 'null');
    webView.post('locationChange', 'https://bank.example/');
    webView.post('locationChange', 'https://framed.example/', 'https://framed.example');
    expect(screen.getByTestId('browserAddress')).toHaveTextContent('shop.example');
    const portal = 'https://checkout.lumora.example/';
    await load(portal);
    webView.post('locationChange', `${portal}pay`, portal);
    expect(screen.getByTestId('browserAddress')).toHaveTextContent('checkout.lumora.example');
  });
});

test("the app's links open their screen, from the page itself only; the whitelist decides the rest", async () => {
  const whitelist = ['(', String.raw`shop\.example`];
  const app = await open(STORE, { flags: { 'iab-origin-whitelist': { whitelist } } });
  const mayLoad = webView.props.onShouldStartLoadWithRequest!;
  const link = 'https://lumora.example/en-US/inbox';
  expect(mayLoad({ url: DRESS })).toBe(true);
  expect(mayLoad({ url: 'https://other.example/' })).toBe(false);
  mayLoad({ url: link, isTopFrame: false });
  expect(app.navigator.current()).toBe('inAppBrowser');
  expect(mayLoad({ url: link })).toBe(false);
  expect(app.navigator.current()).toBe('inboxNotifications');
});

test('on Android the bar shows as soon as a page is asked for', async () => {
  jest.replaceProperty(platform, 'isAndroid', true);
  const app = await open();
  await app.load(HOME);
  const advance = (progress: number) =>
    act(() => webView.props.onLoadProgress?.({ progress, timeStamp: Date.now() }));
  advance(0.1);
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();
  // As after a download, which has no other end.
  advance(1);
  expect(screen.queryByRole('progressbar')).toBeNull();
});

test('loads keep the session alive, and sufficient progress is told once a visit', async () => {
  const app = await open();
  const advance = (progress: number) =>
    webView.props.onLoadProgress?.({ progress, timeStamp: Date.now() + 50 });
  act(() => {
    webView.props.onLoadStart?.(pageAt(HOME));
    [0.29, 0.3, 0.8].forEach(advance);
  });
  await app.pass(60);
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now: 80 });
  await app.load(HOME);
  await app.load(DRESS);

  expect(screen.queryByRole('progressbar')).toBeNull();
  expect(app.find(RESET_AUTH_INACTIVE_TIMEOUT)).toBeDefined();
  expect(events('Browser Navigate NavigationStarted')).toHaveLength(2);
  expect(events('Browser Navigate NavigationProgress')).toMatchObject([
    {
      progressPercentage: 30,
      isIabLoadEvent: false,
      isInitialSufficientProgress: true,
      totalTime: 50,
    },
    { progressPercentage: 100, isIabLoadEvent: true, isInitialSufficientProgress: false },
    { progressPercentage: 100, isIabLoadEvent: true, isInitialSufficientProgress: false },
  ]);
  expect(events('Browser Navigate NavigationFinished')[1]).toEqual({
    inAppBrowserType: 'InAppBrowser',
    iab_token: 'visit',
    referrer_flow_token: 'ShopDirectory',
    entity_token: '20024',
    entity_name: 'Tidewater Swim',
    entity_type: 'store',
    url: DRESS,
    totalTime: 0,
  });
});

test('the way back is there while a page still loads', async () => {
  const app = await open();
  await app.load(HOME);
  act(() => webView.props.onLoadStart?.(pageAt(DRESS, { canGoBack: true, loading: true })));
  pressHardwareBack();
  expect(webView.goBack).toHaveBeenCalledTimes(1);
  expect(app.navigator.current()).toBe('inAppBrowser');

  await app.load(HOME);
  expect(screen.getByLabelText('Page back')).toBeDisabled();
  // An iPhone tells of the start before the page has changed.
  act(() => webView.props.onLoadProgress?.({ progress: 0.5, timeStamp: 0, canGoBack: true }));
  expect(screen.getByLabelText('Page back')).toBeEnabled();
});

test("Android's back button walks the history first, and the browser closes once", async () => {
  const onBrowserClose = jest.fn();
  const app = await open({ onBrowserClose, logAmplitudeEvents: true, amplitudeEventTag: 'Ad' });
  await app.load(DRESS, { canGoBack: true });
  pressHardwareBack();
  expect(webView.goBack).toHaveBeenCalledTimes(1);
  expect(app.navigator.current()).toBe('inAppBrowser');

  await app.load(HOME);
  pressHardwareBack();
  fireEvent.press(screen.getByLabelText('Close browser'));
  expect(app.navigator.screens).toEqual(['inAppBrowser', 'back']);
  expect(onBrowserClose).toHaveBeenCalledTimes(1);
  expect(events('Viewed - Ad Web view')).toHaveLength(2);
  expect(events('Dismissed - Ad Web view')).toHaveLength(1);
  const cookies = recordedCalls('cookies').filter(({ details }) => details[1] === 'is_affiliate');
  expect(cookies).toHaveLength(6);
});

const AMOUNT_DUE = 'GET amount-due-summary';

test.each<[string, () => void]>([
  [
    'a page tells of it again and again',
    () => [1, 2, 3].forEach(() => webView.post('onOrderComplete')),
  ],
  ['the browser is closed', () => screen.unmount()],
])('what was bought shows in the bar and on the tabs once %s', async (_when, tell) => {
  const app = await open();
  const spendable = () => getCreditLimit(app.getState()).amount;
  const limit = spendable();
  const owed = () => Number(getPaymentSummaryTotalOwed(app.getState())?.amount);
  addCoupon(app.consumer, { discount: 10, minimumOrder: 50 });
  await app.send(getAmountDueSummary(), fetchConsumerPromoWallet());
  const before = owed();
  placeOrder(app.consumer, findStore(20_024)!, 9000, {});
  app.backEnd.calls.length = 0;
  tell();
  await app.settle();
  expect(spendable()).toBeCloseTo(limit - 60);
  expect(owed()).toBeCloseTo(before + 60);
  expect(getPromoWalletCoupons(app.getState())).toEqual([]);
  expect(app.backEnd.callsOf(AMOUNT_DUE)).toHaveLength(1);
});

test('the menu opens outside the address that the visit began with', async () => {
  const app = await open({ ...STORE, logAmplitudeEvents: true });
  await app.load(DRESS);
  fireEvent.press(screen.getByLabelText('Browser menu'));
  const { actions } = app.navigator.params() as { actions: BrowserAction[] };
  actions[1].actionHandler();
  await app.settle();
  expect(recordedCalls('linking').at(-1)?.details).toEqual([HOME]);
  const [event] = events('ShopDirectory - Store - Click - Opened External Browser');
  expect(event).toMatchObject({ url: HOME, entity_token: '20024' });
});

describe('page messages', () => {
  const off = { 'post-checkout-ads-inn': false, 'pass-checkout-token-to-iframe': false };

  test('are not read while no feature listens', async () => {
    await open({}, { flags: off });
    expect(webView.props.onMessage).toBeUndefined();
    expect(webView.props.injectedJavaScript).toBeUndefined();
  });

  test('tell of the checkout, whatever else a page sends', async () => {
    await open({ ...STORE, productId: 'p1', productName: 'Dress' });
    for (const data of ['', '{', 'null', '7', '{"type":"onCheckoutError"}']) {
      webView.props.onMessage?.({ data });
    }
    webView.post('onCheckoutError', { error: 'Declined', errorCode: 402 });
    expect(events('Browser Checkout Error')[1]).toMatchObject({
      error: 'Declined',
      error_code: 402,
      entity_type: 'product',
      entity_token: 'p1',
      store_id: '20024',
      payment_method: 'Lumora',
    });
  });

  test.each(['skip-login-in-app-browser', 'pass-checkout-token-to-iframe'])(
    'get no token without %s',
    async flag => {
      const app = await open(STORE, { flags: { [flag]: false } });
      webView.post('CHECKOUT_TOKEN_REQUEST', 'https://checkout.lumora.example');
      await app.settle();
      expect(app.backEnd.callsOf(TOKEN)).toEqual([]);
    },
  );

  test.each([
    [true, 'postCheckoutAdsBottomSheet'],
    [false, 'inAppBrowser'],
    [{ merchantsDenyList: [7] }, 'inAppBrowser'],
  ])('of a finished checkout, with the ads at %j, end on %s', async (ads, route) => {
    const flags = { 'post-checkout-ads-inn': ads };
    const app = await open(STORE, { flags });
    webView.post('checkoutCompleted');
    expect(app.navigator.current()).toBe(route);
  });
});

describe('the heart', () => {
  const heart = () => screen.getByTestId('favoriteHeartButton');
  const save = async (app: Awaited<ReturnType<typeof open>>) => {
    fireEvent.press(heart());
    expect(heart()).toBeChecked();
    webView.post('innerHTML', '<h1>Dress</h1>');
    await app.settle();
  };

  test('saves the store on the first page and a product on any other, and takes each back', async () => {
    const app = await open();
    expect(heart()).toBeDisabled();
    await app.load(HOME);
    await app.send(updateShowFavoritesIntroTooltip(false));
    expect(screen.getByText(/Tap the heart/)).toBeOnTheScreen();
    await save(app);
    expect(screen.queryByText(/Tap the heart/)).toBeNull();
    await app.load(DRESS);
    expect(heart()).not.toBeChecked();
    await save(app);
    expect(app.backEnd.callsOf(ADD).map(({ body }) => body)).toMatchObject([
      { type: 'SHOP', attributes: { id: '20024' } },
      { type: 'PRODUCT', attributes: { url: DRESS, html: { compression: 'gzip' } } },
    ]);

    for (const url of [`${DRESS}?size=m`, 'https://shop.example/']) {
      await app.load(url);
      expect(heart()).toBeChecked();
      fireEvent.press(heart());
      await app.settle();
      expect(heart()).not.toBeChecked();
    }
    expect(app.backEnd.calls.filter(({ request }) => request.startsWith('DELETE'))).toHaveLength(2);
  });

  test("saves a product on a product's first page, and is hollow again when that fails", async () => {
    const app = await open({ ...STORE, isProduct: true });
    await app.load(DRESS);
    app.backEnd.fail(ADD, '500');
    await save(app);
    expect(heart()).not.toBeChecked();

    app.backEnd.mend();
    await save(app);
    expect(heart()).toBeChecked();
    expect(app.backEnd.callsOf(ADD)[1].body).toMatchObject({ type: 'PRODUCT' });
  });

  test("has a tip that waits for the shop's first one, and leaves as the page is scrolled", async () => {
    const app = await open();
    await app.load(HOME);
    expect(screen.queryByText(/Tap the heart/)).toBeNull();
    await app.send(updateShowFavoritesIntroTooltip(false));
    expect(screen.getByText(/Tap the heart/)).toBeOnTheScreen();
    act(() => webView.props.onScroll?.());
    expect(screen.queryByText(/Tap the heart/)).toBeNull();
  });

  test('is not pressed by a page', async () => {
    const app = await open();
    await app.load(HOME);
    webView.post('innerHTML', '<h1>Save me</h1>');
    await app.settle();
    expect(app.backEnd.callsOf(ADD)).toEqual([]);
  });

  test('saves nothing once its consumer has signed out', async () => {
    const app = await open();
    await app.load(HOME);
    await app.load(DRESS);
    fireEvent.press(heart());
    // Packing it takes longer than the sign-out.
    webView.post('innerHTML', ' '.repeat(4_000_000));
    await app.send(signOut());
    await app.pass(5000);
    expect(app.find(ADD_FAVORITE_FROM_URL_REQUEST)).toBeUndefined();
  });
});

describe('the bottom bar', () => {
  test('is empty without a store', async () => {
    await open({});
    expect(screen.getByTestId('browserBottomBar')).toHaveTextContent('');
    expect(screen.queryByTestId('favoriteHeartButton')).toBeNull();
  });

  test('explains the service to a guest, without a heart', async () => {
    await open(STORE, { signedOut: true, flags: { 'browse-for-guest': true } });
    expect(screen.getByText('Pay Better')).toBeOnTheScreen();
    expect(screen.getByLabelText('How it works')).toBeOnTheScreen();
    expect(screen.queryByTestId('favoriteHeartButton')).toBeNull();
    expect(screen.queryByText(/Tap the heart/)).toBeNull();
  });

  test.each([
    ['12.5mi', '12.5mi'],
    ['95mi', '80mi+'],
    [undefined, '80mi+'],
  ])('tells a location at %s as %s, and asks for it once', async (distance, label) => {
    const LOCATIONS = 'GET locations';
    const app = await open({ storeId: '20001' }, { flags: { 'lumora-card': true } });
    const location = {
      id: '1',
      type: 'locations',
      attributes: { distance_to_user: distance },
      relationships: { store: { data: { id: '20001', type: 'stores' } } },
    };
    app.backEnd.answers[LOCATIONS] = { data: distance ? [location] : [], included: [], meta: {} };
    const place = { latitude: 40.7, longitude: -74 };
    const choose = (point: object) =>
      app.send(setSelectedLocation(point as Parameters<typeof setSelectedLocation>[0]));
    const asked = () =>
      app.backEnd.callsOf(LOCATIONS).filter(({ request }) => request.includes('per_page=1&'));
    await choose({ ...place, latitude: 0 });
    expect(asked()).toEqual([]);
    await choose(place);
    expect(asked()).toHaveLength(1);

    fireEvent.press(screen.getByText(label));
    expect(app.navigator.current()).toBe('lumoraCardInStoreMerchant');
    expect(app.navigator.params()).toMatchObject({ store: { name: 'Fern & Thread' } });
  });
});
