import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { CREDIT_CHECK_USER_CONSENT } from '#/features/account/creditLimit/consent/consentRecord';
import type { FeedStoreRecord } from '#/features/shopping/feed/types';
import { SAVE_RECENTLY_VIEWED_SHOP_ITEM } from '#/features/shopping/search/actions';
import { startApp } from '#/test/startApp';
import { AD, aFeedStore, aStore, SHOP_URL, storeClicks } from '#/test/storeCards';
import { GridStoreCard } from '../cards/GridStoreCard';
import { MiniStoreCard } from '../cards/MiniStoreCard';
import { MiniTile } from '../cards/MiniTile';
import { StoreCard } from '../cards/StoreCard';
import { StoreTile } from '../cards/StoreTile';
import type { StoreRecord } from '../types';

// Everybody may have the gift card; its merchant and the country decide.
jest.mock('#/features/rewards/loyalty/selectors', () => {
  const actual = jest.requireActual('#/features/rewards/loyalty/selectors');
  const loyalty = { status: { eligibleForGiftCard: true } };
  return {
    ...actual,
    isEligibleForGiftCardAndNotEnrolled: (id: number) => (state: object) =>
      actual.isEligibleForGiftCardAndNotEnrolled(id)({ ...state, loyalty }),
  };
});

const GIFT_CARD_MERCHANT = 100_114_786;
const CONSENT = { 'credit-check-consent': true };
const STOREFRONT = {
  'storefronts-enabled': { enableStoreTile: true, storefronts: [{ storeId: '20002' }] },
};
const IN_STORE_ONLY = { inStore: { isInStoreOnly: true, isSelectLocationsOnly: false } };

const place = { context: 'stores', categoryName: 'Women', position: 3 };
const analytics = { context: 'stores', categoryName: 'Women', listPosition: 3 };
const card = (fields?: Partial<StoreRecord>) => <StoreCard item={aStore(fields)} {...place} />;
const tile = (fields?: Partial<FeedStoreRecord>) => (
  <StoreTile store={aFeedStore(fields)} analytics={analytics} />
);
const miniTile = (fields?: Partial<FeedStoreRecord>) => (
  <MiniTile store={aFeedStore(fields)} analytics={analytics} position={3} />
);

const show = async (element: ReactElement, flags = {}) => {
  const app = await startApp('jordan', {
    signedOut: 'browse-for-guest' in flags,
    flagSet: 'defaults',
    flags: { 'in-app-browser': true, 'shop-recently-viewed-items': true, ...flags },
  });
  // The log-in has found the consent of a seeded consumer.
  await AsyncStorage.removeItem(CREDIT_CHECK_USER_CONSENT);
  await app.show(element);
  const press = () => {
    fireEvent.press(screen.getByTestId('storeCard'));
    return app.settle();
  };
  const goOn = () => {
    (app.navigator.params() as { doAfterClosing: () => void }).doAfterClosing();
    return app.settle();
  };
  return { ...app, press, goOn };
};

test.each([
  ['card', card()],
  ['grid card', <GridStoreCard key="" item={aStore()} {...place} />],
  ['mini card', <MiniStoreCard key="" item={aStore()} {...place} />],
  [
    'card of a store that only a search brought',
    card({ storeUrl: undefined, organicStoreUrl: SHOP_URL }),
  ],
  ['tile', tile()],
  ['mini tile', miniTile()],
])('a %s opens the browser, under the token of its click', async (_, element) => {
  const app = await show(element);
  await app.press();
  await app.press();
  const [first, second] = storeClicks();
  expect(first).toMatchObject({ ...place, shopUrl: SHOP_URL, openedWithInAppBrowser: true });
  expect(second.iab_token).not.toBe(first.iab_token);
  expect(app.navigator.current()).toBe('inAppBrowser');
  expect(app.navigator.params()).toMatchObject({
    url: SHOP_URL,
    storeId: '20002',
    merchantId: 100_002,
    categoryName: 'Women',
    sessionId: second.iab_token,
  });
});

const IN_STORE = 'lumoraCardInStoreMerchant';
const byRecord = { store: { id: '20002' } };
const byId = { storeId: '20002' };

test.each([
  [
    'an in-store card',
    <StoreCard key="" item={aStore()} type="in-store" {...place} />,
    IN_STORE,
    byRecord,
    'instore-stores',
  ],
  ['an in-store-only card', card({ inStoreOnly: true }), IN_STORE, byRecord, 'instore-stores'],
  ['an in-store-only tile', tile(IN_STORE_ONLY), IN_STORE, byId, 'stores'],
  ['an in-store-only mini tile', miniTile(IN_STORE_ONLY), 'storefronts', byId, 'stores'],
  ['a card', card(), 'storefronts', byRecord, 'stores'],
  ['a tile', tile(), 'storefronts', byId, 'stores'],
  [
    'a single-use card',
    card({ id: '7', isSingleUseCardStore: true }),
    'ghostCardBrowser',
    { merchant: { url: SHOP_URL } },
    'stores',
  ],
])('with storefronts on, %s opens its own place', async (_, element, route, params, context) => {
  const app = await show(element, STOREFRONT);
  await app.press();
  expect(app.navigator.screens).toEqual([route]);
  expect(app.navigator.params()).toMatchObject(params);
  expect(storeClicks()).toMatchObject([{ context }]);
});

test.each([
  ['card', card({ adEvent: AD }), 1, 41],
  ['tile', tile({ ads: AD }), 1, 41],
  ['mini tile', miniTile({ ads: AD }), 0, undefined],
])('a sponsored %s counts its showing and its click', async (_, element, count, adId) => {
  const app = await show(element);
  await app.press();
  expect(app.backEnd.callsOf('GET seen')).toHaveLength(count);
  expect(app.backEnd.callsOf('GET clicked')).toHaveLength(count);
  expect(storeClicks()[0].adId).toBe(adId);
});

test('a card without a link counts the ad click, and does nothing else', async () => {
  const app = await show(card({ storeUrl: '', adEvent: AD }));
  await app.press();
  expect(app.backEnd.callsOf('GET clicked')).toHaveLength(1);
  expect(storeClicks()).toEqual([]);
  expect(app.navigator.screens).toEqual([]);
});

test.each([
  ['card', card(), true, { currentScreen: 'stores' }],
  ['tile', tile(), false, {}],
])('a %s opens only once the consent is given', async (_, element, isSavedAtOnce, logged) => {
  const app = await show(element, CONSENT);
  await app.press();
  expect(app.navigator.screens).toEqual(['creditCheckShopTileBottomSheet']);
  expect(app.navigator.params()).toEqual({
    channel: 'MOBILE_SHOP',
    doAfterClosing: expect.any(Function),
    logParams: { triggerContext: 'Credit check shop tile pressed', ...logged },
  });
  expect(storeClicks()).toEqual([]);
  expect(Boolean(app.find(SAVE_RECENTLY_VIEWED_SHOP_ITEM))).toBe(isSavedAtOnce);

  await app.goOn();
  expect(app.navigator.current()).toBe('inAppBrowser');
  expect(app.find(SAVE_RECENTLY_VIEWED_SHOP_ITEM)).toBeDefined();
});

test('with the consent stored, a double tap opens the store once', async () => {
  const app = await show(card(), CONSENT);
  await AsyncStorage.setItem(CREDIT_CHECK_USER_CONSENT, '2026-01-01');
  fireEvent.press(screen.getByTestId('storeCard'));
  await app.press();
  expect(app.navigator.screens).toEqual(['inAppBrowser']);
});

test.each([
  ['card', card(), {}, 'inAppBrowser'],
  ['tile', tile(), {}, 'inAppBrowser'],
  ['in-store-only card', card({ inStoreOnly: true }), {}, 'onboarding'],
  ['in-store-only tile', tile(IN_STORE_ONLY), { 'remove-onboarding': true }, 'launchRoot'],
])("a guest's %s opens a screen that guests have", async (_, element, flags, route) => {
  const app = await show(element, { ...CONSENT, 'browse-for-guest': true, ...flags });
  await app.press();
  expect(app.navigator.current()).toBe(route);
});

test('a mini tile neither asks for consent nor saves the store', async () => {
  const app = await show(miniTile(), CONSENT);
  await app.press();
  expect(app.navigator.screens).toEqual(['inAppBrowser']);
  expect(app.find(SAVE_RECENTLY_VIEWED_SHOP_ITEM)).toBeUndefined();
});

test.each([
  ['card', card({ merchantId: GIFT_CARD_MERCHANT }), 'loyaltyOptInBottomSheet'],
  [
    'tile',
    tile({ merchant: { id: String(GIFT_CARD_MERCHANT) } }),
    'creditCheckShopTileBottomSheet',
  ],
])("the gift-card store's %s shows one sheet", async (_, element, sheet) => {
  const app = await show(element, CONSENT);
  await app.press();
  await app.goOn();
  expect(app.navigator.screens).toEqual([sheet, 'inAppBrowser']);
});
