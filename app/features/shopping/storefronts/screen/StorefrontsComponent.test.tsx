/*
 * Drives the whole storefront page through a started test app and checks what is on screen, what
 * is logged and what is sent to the back end. Most tests follow one path: show starts the app and
 * renders the page with route params, a press or event is fired, settle waits for the work it
 * began, and the logged events or the state are compared. Focus and going back are mocked, since
 * the page is rendered without its navigator. Both mocks are shared by the tests and reset before
 * each one.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { QUEUE_TOAST } from '#/core/sharedComponents/toast/actions';
import { VisibilitySensor } from '#/features/shopping/ads/components/VisibilitySensor';
import { getFavoriteStoreWithStoreID } from '#/features/shopping/favorites/selectors';
import * as itemOpeners from '#/features/shopping/stores/opening/openShopPages';
import { pressHardwareBack } from '#/platform/system/backHandler.web';
import * as share from '#/platform/system/share';
import { startApp } from '#/test/startApp';
import { aStore, eventsNamed, storeClicks } from '#/test/storeCards';
import { CLEAR_STOREFRONT_RESULTS, fetchStore } from '../actions';
import { StorefrontsComponent } from './StorefrontsComponent';
import type { StorefrontParams } from './useVisit';

/**
 * Jest lifts jest.mock above these lines and lets its factory refer to outer variables only if
 * their names begin with "mock". The object is read when the hook is called, so a test can change
 * isFocused before it renders.
 */
const mockFocus = { isFocused: true };
const mockGoBack = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockFocus.isFocused,
}));
// The factory returns a function that reads mockGoBack later, as the constant isn't assigned yet
// when the mock is registered.
jest.mock('#/core/sharedComponents/containers/useGoBack', () => ({ useGoBack: () => mockGoBack }));

const STRIDE = '20003';
const GLOW = '20007';
const OLDER = { flagSet: 'older' } as const;

/**
 * The app is started first, so that flags and sign-in given in the options already hold at the
 * first render.
 */
const show = async (params: StorefrontParams, options?: Parameters<typeof startApp>[1]) => {
  const app = await startApp('jordan', options);
  await app.show(<StorefrontsComponent {...params} />);
  return app;
};
/**
 * Gives the matching texts in the order they stand on the page, so a test can check order and
 * absence with one comparison.
 */
const textsOf = (pattern: RegExp) =>
  screen.queryAllByText(pattern).map(({ children }) => children[0]);

beforeEach(() => {
  mockFocus.isFocused = true;
  mockGoBack.mockClear();
});
// Puts back the spies on the share sheet and the browser opener, which would otherwise stay
// replaced in the tests that follow.
afterEach(() => jest.restoreAllMocks());

// The original context depends on what came in. A source of "mail" gives "marketing-email", a
// share link comes before that, and an originalContext in the analytics also wins, as in the
// fourth row. In the last row a link has put texts where records belong; they are dropped, so
// context and action area are both undefined and the store is still found by its id.
test.each([
  [{ analytics: { context: 'homepage-tile', actionArea: 'Banner' } }, 'homepage-tile', 'Banner'],
  [{ sharing: 'true', source: 'mail' }, 'storefront-share-link', 'Share Link'],
  [{ source: 'mail' }, 'marketing-email', 'Marketing Email'],
  [{ source: 'mail', analytics: { originalContext: 'ad' } }, 'ad', 'Marketing Email'],
  [{ sharing: 'false', store: 'x', adEvent: 'x', analytics: 'x' }, undefined, undefined],
])('opened with %j, the view is told once', async (params, context, actionArea) => {
  await show({ storeId: STRIDE, ...(params as StorefrontParams) });
  expect(screen.getByText('Lace up')).toBeTruthy();
  const views = eventsNamed('ShopDirectory - Storefront Page - Viewed');
  expect(views.map(view => [view.merchantName, view.context, view.actionArea])).toEqual([
    ['Stride Yard', context, actionArea],
  ]);
});

// Holding the request keeps the page in its loading state, where no alert may show yet. After the
// release the alert appears, and pressing "Shop now" logs no click because the screen has no store
// to open.
test('a store that fails to load says so, and the error is told once', async () => {
  const app = await startApp('jordan');
  const release = app.backEnd.hold('GET stores/999');
  await app.show(<StorefrontsComponent storeId="999" source="mail" />);
  expect(screen.queryByRole('alert')).toBeNull();
  release();
  await app.settle();
  expect(screen.getByText('Something went wrong. Please try again.')).toBeTruthy();
  fireEvent.press(screen.getByText('Shop now'));
  expect(storeClicks()).toEqual([]);
  expect(eventsNamed('ShopDirectory - Storefront Page - Error')).toMatchObject([
    { context: 'marketing-email' },
  ]);
});

// The fetch state is shared by all stores. Here the request for 999 is still held when another
// store's answer ends the fetch, so the page has no store yet is no longer loading, and must stay
// silent instead of showing the alert.
test("another store's answer is not taken for this one's failure", async () => {
  const app = await startApp('jordan');
  app.backEnd.hold('GET stores/999');
  await app.show(<StorefrontsComponent storeId="999" />);
  await app.send(fetchStore(GLOW));
  expect(screen.queryByRole('alert')).toBeNull();
});

// The two presses of a round come before anything settles, so the second must be ignored. The
// count of 2 in the next round shows that the share button works again afterwards, even though the
// sheet reported no success.
test('a double tap on share opens one sheet, and a later tap another', async () => {
  const app = await show({ storeId: STRIDE });
  const sheet = jest.spyOn(share, 'openShareSheet').mockResolvedValue({ success: false });
  for (const sheets of [1, 2]) {
    fireEvent.press(screen.getByLabelText('Share'));
    fireEvent.press(screen.getByLabelText('Share'));
    await app.settle();
    expect(sheet).toHaveBeenCalledTimes(sheets);
  }
});

// The three ways to open a store log different details: "Shop now" passes the offer's address
// itself as hasOffer and an undefined favourite, the badges give true and false. The in-store
// badge opens no browser, so it must have neither a token nor a call.
test.each([
  ['Shop now', { actionArea: 'CTA', hasOffer: 'https://offer.test', isFavorite: undefined }, true],
  ['In-App Only', { actionArea: 'InAppOnly', hasOffer: true, isFavorite: false }, true],
  ['Online & In-Store', { actionArea: 'InStore', hasOffer: true, isFavorite: false }, false],
])('"%s" is told with the token of the browser that it opens', async (text, told, isBrowser) => {
  const open = jest.spyOn(itemOpeners, 'openStoreInBrowser').mockReturnValue(undefined);
  const fields = { hasLocations: true, isSingleUseCardStore: true, offerUrl: 'https://offer.test' };
  await show(
    { store: aStore({ id: '20021', ...fields }), analytics: { context: 'ad', position: 2 } },
    { flags: { 'shop-directory-in-store': true } },
  );
  fireEvent.press(screen.getByText(text));
  const [{ actionArea, hasOffer, isFavorite, iab_token: token, ...rest }] = storeClicks();
  expect({ actionArea, hasOffer, isFavorite }).toEqual(told);
  // The visit moves the incoming context and position to the original fields and puts "storefront"
  // in their place.
  expect(rest).toMatchObject({ context: 'storefront', originalContext: 'ad', originalPosition: 2 });
  expect(Boolean(token)).toBe(isBrowser);
  // The fifth argument of the opener is the token; it must equal the logged one, so that the click
  // and the browser session can be matched.
  expect(open.mock.calls.map(call => call[4])).toEqual(isBrowser ? [token] : []);
});

// The guest flag lets a signed-out user see the page at all; the heart is then left out, and the
// share button stays.
test('a guest, who has no favourites, can only share a store', async () => {
  await show(
    { store: aStore() },
    { signedOut: true, flags: { 'browse-for-guest': true, 'storefronts-enabled': true } },
  );
  expect(screen.getByLabelText('Share')).toBeOnTheScreen();
  expect(screen.queryByTestId('storefrontFavorite')).toBeNull();
});

// Unmounting directly skips the page's own leave function, so the first store's results are not
// cleared from the state. The second store must therefore ignore them by itself.
test("a store without a flag entry doesn't show what a swipe back left behind", async () => {
  const app = await show({ storeId: STRIDE }, OLDER);
  expect(screen.getByTestId('storefrontBanner')).toBeTruthy();
  screen.unmount();
  await app.show(<StorefrontsComponent store={aStore()} />);
  expect(screen.queryByTestId('storefrontBanner')).toBeNull();
  expect(screen.queryByText('Lace up')).toBeNull();
});

// In the first row "Race day kit" isn't named in the order, so it comes before "Lace up". In the
// second the list wins over slugName, and only the listed collection shows. The third shows that
// one failing slug leaves the next one intact.
test.each([
  [
    { slugName: 'stride-yard-storefront', order: ['stride-yard-lace-up'] },
    ['Race day kit', 'Lace up'],
  ],
  [{ slugName: 'stride-yard-storefront', slugList: ['stride-yard-kit'] }, ['Race day kit']],
  [{ slugList: ['gone', 'stride-yard-kit'] }, ['Sorry, something went wrong.', 'Race day kit']],
  [{ slugName: 'gone' }, ['Sorry, something went wrong.']],
])("the flag's collections %j", async (collections, expected) => {
  const flags = { 'storefronts-enabled': { storefronts: [{ storeId: STRIDE, collections }] } };
  await show({ storeId: STRIDE }, { ...OLDER, flags });
  expect(textsOf(/^(Race day kit|Lace up|Sorry.*)$/)).toEqual(expected);
});

// Rendering alone logs no view. The set is logged when it becomes visible, and not again when it
// is hidden and comes back.
test('a set is told as viewed once it is seen, and opens with its own products', async () => {
  const app = await show({ storeId: STRIDE });
  const views = () => eventsNamed('ShopDirectory - Storefront Product Collection - Viewed');
  expect(views()).toEqual([]);
  // The test renderer lays nothing out, so visibility is reported by calling the second sensor's
  // handler directly.
  const { onChange } = screen.UNSAFE_getAllByType(VisibilitySensor)[1].props;
  for (const isVisible of [true, false, true]) act(() => void onChange(isVisible));
  expect(views()).toMatchObject([{ collectionName: 'Lace up', collectionSource: 'curated' }]);

  // The page that opens must get the same product ids, in the same order, as the view event
  // listed.
  fireEvent.press(screen.getAllByText('See All')[1]);
  expect(app.navigator.params()).toMatchObject({
    name: 'Lace up',
    products: (views()[0].productIds as string[]).map(id => ({ id, merchantName: 'Stride Yard' })),
  });
  expect(eventsNamed('ShopDirectory - Collection List - Click')).toMatchObject([
    { clickObject: 'See All', position: '0', collectionId: '', storeId: STRIDE },
  ]);
});

// The test doesn't assume whether the store starts as a favourite: the loop flips it and flips it
// back. Either way one press adds and one removes, so exactly one toast and one removal event are
// expected.
test('the heart adds with a toast and removes without one', async () => {
  const app = await show({ storeId: GLOW });
  const isFavorite = () => Boolean(getFavoriteStoreWithStoreID(GLOW)(app.getState()));
  const was = isFavorite();
  for (const expected of [!was, was]) {
    fireEvent.press(screen.getByTestId('storefrontFavorite'));
    await app.settle();
    expect(isFavorite()).toBe(expected);
  }
  const toasts = app.actions.filter(({ type }) => type === QUEUE_TOAST);
  expect(toasts).toMatchObject([{ message: { content: 'Favorite store added' } }]);
  expect(eventsNamed('ShopDirectory - Store - UnFavorite')).toMatchObject([
    { context: 'storefront' },
  ]);
});

// Index 1 is the second banner of the slot, and the logged position counts from 0 as well. The
// campaign 7 of the ad that led here is kept as originalCampaignId, apart from the pressed ad's
// own id.
test("an ad's press is counted and opens its address in the store's name", async () => {
  const app = await show({ storeId: STRIDE, adEvent: { campaignId: 7 } as never });
  const ad = app.getState().storefronts.adEvents.storefront_ad_slot1![1];
  fireEvent.press(screen.getAllByTestId('simpleBanner')[1]);
  await app.settle();
  expect(app.backEnd.callsOf(`GET count/${ad.adId}/click`)).toHaveLength(1);
  expect(storeClicks()).toMatchObject([
    {
      adId: ad.adId,
      shopUrl: ad.clickUrl,
      position: 1,
      merchantId: '100003',
      originalCampaignId: 7,
    },
  ]);
});

// With the tile flag on, a store with locations reads "Online & In-Store" or "In-Store Exclusive";
// with it off, just "In-Store". The "&" stands only between two badges. The header bar repeats
// these texts, but at the top of the page its title is hidden from accessibility, so the query
// passes over it.
test.each([
  [
    { hasLocations: true, isSingleUseCardStore: true },
    true,
    ['Online & In-Store', '&', 'In-App Only'],
  ],
  [{ hasLocations: true, inStoreOnly: true }, true, ['In-Store Exclusive']],
  [{ hasLocations: true }, false, ['In-Store']],
  [{ isSingleUseCardStore: true }, true, ['In-App Only']],
])('the badges of %j, exclusive ones told: %s', async (fields, tile, expected) => {
  const flags = { 'shop-directory-in-store': true, 'shop-in-store-only-tile': tile };
  await show({ store: aStore({ id: '20021', ...fields }) }, { flags });
  expect(textsOf(/In-Store|In-App|^&$/)).toEqual(expected);
});

// Each drag compares where the finger began with where it ended. From 40 to 40 is not further down
// and hides the button, 40 to 90 brings it back, and 90 to 10 hides it again.
test('"Shop now" slides away unless the drag went further down', async () => {
  await show({ storeId: STRIDE });
  const drag = (from: number, to: number) => {
    const page = screen.getByTestId('storefront');
    fireEvent(page, 'scrollBeginDrag', { nativeEvent: { contentOffset: { y: from } } });
    fireEvent(page, 'scrollEndDrag', { nativeEvent: { contentOffset: { y: to } } });
    return screen.queryByText('Shop now') !== null;
  };
  expect([drag(40, 40), drag(40, 90), drag(90, 10)]).toEqual([false, true, false]);
});

// Going back alone isn't enough: the results must be cleared too, or they would remain for the
// next storefront.
test('the back button leaves like the arrow', async () => {
  const app = await show({ storeId: STRIDE });
  act(() => void pressHardwareBack());
  expect(mockGoBack).toHaveBeenCalledTimes(1);
  expect(app.find(CLEAR_STOREFRONT_RESULTS)).toBeDefined();
});

// The page leaves by itself only if the store's single-use card is unavailable, as for 20002, and
// the page has focus. Without focus, going back would act on whatever screen lies on top.
test.each([
  ['20021', true, 0],
  ['20002', true, 1],
  ['20002', false, 0],
])('the single-use store %s, with focus %s, goes back %i times', async (id, isFocused, times) => {
  mockFocus.isFocused = isFocused;
  await show({ store: aStore({ id, isSingleUseCardStore: true }) });
  expect(mockGoBack).toHaveBeenCalledTimes(times);
});
