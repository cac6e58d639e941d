import { type AppSettings, setSettings } from '#/core/config/settings';
import type { Action, AppAction } from '#/core/state/actions';
import type { RootState } from '#/core/state/types';
import { SEARCH_PRODUCTS_SUCCESS } from '#/features/shopping/products/actions';
import { rootReducer } from '#/shell/rootReducer';
import { productItem } from '#/test/productFixtures';
import * as actions from '../actions';
import {
  getSponsoredAndOrganicProductSearchResults,
  getSponsoredProductSearchResults,
} from './productSelectors';
import { getStoreSearchFromSponsored, getSuggestionFromSponsored } from './storeSelectors';

beforeAll(() => setSettings({ defaultUA: 'A phone' } as AppSettings));

/** Advertiser 1 is store 11 and merchant 21. Number 3 takes the single-use card. */
const merchants = [1, 2, 3].map(id => ({
  avd_id: String(id),
  networkMerchantId: String(id),
  storeId: `1${id}`,
  merchantId: 20 + id,
  isSingleUseCardStore: id === 3,
  name: `Store ${id}`,
  logo: '',
}));

interface Rules {
  query?: string;
  denied?: unknown[];
  recommended?: string[];
  flags?: object;
}

const stateAfter = (sent: AppAction[], rules: Rules = {}): RootState => {
  const typed = rootReducer(undefined, actions.searchQueryChanged(rules.query ?? 'Hat '));
  const state = sent.reduce(rootReducer, typed);
  const flags = {
    'shop-sponsored-searches': { merchants, merchantsDenyList: rules.denied },
    'shop-sponsored-product-searches': { merchants },
    ...rules.flags,
  };
  return {
    ...state,
    featureFlags: { ...state.featureFlags, flags },
    search: { ...state.search, recommendedSUPStores: rules.recommended ?? [] },
  };
};

const feedAds = (...ids: number[]): AppAction => ({
  type: actions.SEARCH_SPONSORED_SUCCESS,
  data: {
    original_qt: 'Hat',
    paid_suggestions: ids.map(id => ({
      adv_id: id,
      term: `Term ${id}`,
      click_url: 'https://ads.test/click?a=1',
      impression_url: 'https://ads.test/seen?a=1',
    })),
  },
});

const offer = (id: number, fields: object = {}) => ({
  id,
  title: `Hat ${id}`,
  merchantId: 1,
  images: { image: [{ value: 'small' }, { value: 'large' }] },
  url: { value: 'https://hats.test' },
  price: { integral: 1999, value: '$19.99' },
  ...fields,
});

const offers = (list: unknown): Action<typeof actions.SEARCH_SPONSORED_PRODUCT_SUCCESS> => ({
  type: actions.SEARCH_SPONSORED_PRODUCT_SUCCESS,
  data: { offers: { offer: list } },
  query: 'Hat',
});

test.each<[Rules, string[] | undefined]>([
  [{}, ['13', '11']],
  [{ query: 'hat' }, undefined],
  [{ recommended: ['13'] }, ['13', '11']],
  [{ recommended: ['99'] }, ['11', '9']],
  [{ denied: [23, true, 0, '21', ''] }, ['9', '12']],
  [{ flags: { 'ghost-card-rollout-11': { enabled: false } } }, ['13', '9']],
])('under %j the sponsored stores are %j', (rules, ids) => {
  const stores = getStoreSearchFromSponsored(stateAfter([feedAds(3, 1, 9, 2)], rules));
  expect(stores?.map(({ id }) => id)).toEqual(ids);
});

test('the feed is told in which form its ad was shown', () => {
  const state = stateAfter([feedAds(1, 9)]);
  expect(getSuggestionFromSponsored(state)).toMatchObject({
    querySuggestion: 'Term 1',
    clickUrl: 'https://ads.test/click?a=1&custom-data=textad',
    impressionUrl: 'https://ads.test/seen?a=1&custom-data=textad&ua=A%20phone',
    merchant: merchants[0],
  });
  expect(getStoreSearchFromSponsored(state)).toMatchObject([
    { key: 'SPONSORED-1', name: 'Store 1', storeUrl: expect.stringMatching(/=storead$/) },
    { name: 'Term 9', merchantId: undefined, adNetwork: 'AMP' },
  ]);
});

test('a bid names its store, and its addresses stay as they are', () => {
  const stores = [11, 12].map(storeId => ({ storeId, url: 'https://bid.test', source: 'bidder' }));
  const state = stateAfter(
    [{ type: actions.SEARCH_SPONSORED_BIDDING_SUCCESS, data: { originalQt: 'Hat', stores } }],
    { denied: [21], flags: { 'sponsored-bidding-search-enable': { enabled: true } } },
  );
  expect(getStoreSearchFromSponsored(state)).toMatchObject([
    { id: '12', storeUrl: 'https://bid.test', adNetwork: 'bidder' },
  ]);
});

test('offers of strangers, gift cards, repeats and unusable stores are left out', () => {
  const sent = offers([
    offer(1, { originalPrice: { integral: 1999, value: '$19.99' } }),
    offer(2, { merchantId: 9 }),
    offer(3, { title: 'Gift Card Bundle' }),
    offer(4, { title: 'Hat 1' }),
    offer(5, { merchantId: 3 }),
    offer(6, { title: 'Hat 1', merchantId: 2, originalPrice: { integral: 3000, value: '$30' } }),
  ]);
  const state = stateAfter([sent], { recommended: ['99'], denied: [21] });
  expect(getSponsoredProductSearchResults(state)).toMatchObject([
    { id: 'sponsored1', price: '19.99', mainImage: 'large', originalPriceFormatted: null },
    { id: 'sponsored6', storeId: '12', originalPrice: '30', originalPriceFormatted: '$30' },
  ]);
});

test.each([
  [5, 2, 'OSOSOOO'],
  [2, 5, 'OSOS'],
  [0, 3, ''],
  [2, 0, 'OO'],
])('%s found and %s sponsored products give %j', (found, sponsored, order) => {
  const data = { data: Array.from({ length: found }, (_, id) => productItem(String(id))) };
  const search = { number: 0, query: 'Hat', httpCorrelationId: '', filters: {} };
  const state = stateAfter([
    { type: SEARCH_PRODUCTS_SUCCESS, data, search },
    offers(Array.from({ length: sponsored }, (_, id) => offer(id))),
  ]);
  const merged = getSponsoredAndOrganicProductSearchResults(state);
  expect(merged.map(({ isSponsored }) => (isSponsored ? 'S' : 'O')).join('')).toBe(order);
});

test('odd answers leave their places empty', () => {
  for (const data of [
    null,
    'text',
    { offers: null, original_qt: 'Hat', paid_suggestions: [null] },
  ]) {
    const state = stateAfter([
      { type: actions.SEARCH_SPONSORED_SUCCESS, data },
      { type: actions.SEARCH_SPONSORED_PRODUCT_SUCCESS, data, query: 'Hat' },
    ]);
    expect(getSuggestionFromSponsored(state)).toBeNull();
    expect(getSponsoredProductSearchResults(state)).toBeNull();
  }
  const state = stateAfter([
    offers([
      null,
      offer(1, { price: null }),
      offer(3, { price: { value: 'Ask' } }),
      offer(2, { images: {} }),
    ]),
  ]);
  expect(getSponsoredProductSearchResults(state)).toMatchObject([{ name: 'Hat 2', mainImage: '' }]);
});
