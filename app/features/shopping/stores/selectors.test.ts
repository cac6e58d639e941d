import { setCountryCode } from '#/core/requests/context';
import { action } from '#/core/state/actions';
import type { RootState } from '#/core/state/types';
import type { AdEventRecord } from '#/features/shopping/ads/types';
import { forgetCalls, recordedCalls } from '#/platform/measuring/calls.web';
import { rootReducer } from '#/shell/rootReducer';
import { idsOf, stateAfter, storeResource } from '#/test/storeResources';
import * as types from './actions';
import { LIST_FEATURED_CATEGORIES_SUCCESS } from './categories/actions';
import {
  getSponsoredFeedStoresForCategory,
  getSponsoredStoresForCategory,
  getStores,
  getStoresByCategory,
  getStoreSearchResults,
  getStoresForCategory,
} from './selectors';

const join = (id: string, store_id: number, category_id: number) => ({
  id,
  type: 'store_category',
  attributes: { store_id, category_id, main_image_url: `//joins.test/${id}` },
});

const featured = action(LIST_FEATURED_CATEGORIES_SUCCESS, {
  data: {
    data: [
      {
        id: '10',
        type: 'categories',
        attributes: { name: 'Shoes', slug: 'shoes' },
        relationships: {
          top_store_categories: { data: [{ id: 'a' }, { id: 'gone' }, { id: 'c' }] },
        },
      },
    ],
    included: [storeResource('1'), join('a', 1, 10), join('b', 1, 11), join('c', 9, 10)],
  },
});

const listed = (id: string, ...ids: string[]) =>
  action(types.LIST_CATEGORY_STORES_SUCCESS, {
    category: { id },
    data: { data: ids.map(each => storeResource(each)) },
    pagination: false,
  });

const withFlags = (state: RootState, flags: object): RootState => ({
  ...state,
  featureFlags: { ...state.featureFlags, flags: { ...state.featureFlags.flags, ...flags } },
});

test('a store shows the picture of the category that it stands in', () => {
  const state = stateAfter(featured, listed('10', '2', '1'), listed('11', '1'));
  const picturesIn = (id: string) =>
    getStoresForCategory({ id })(state).map(({ mainImage }) => mainImage);
  expect(picturesIn('10')).toEqual(['https://pictures.test/2.png', 'https://joins.test/a']);
  expect(picturesIn('11')).toEqual(['https://joins.test/b']);
});

test('stores that arrive draw no other list again, nor the cards that a list already has', () => {
  const category = { id: '10' };
  const ownStores = getStoresForCategory(category);
  const lists = [ownStores, getSponsoredFeedStoresForCategory(category), getStoresByCategory];
  const before = stateAfter(featured, listed('10', '2', '1'));
  const held = lists.map(list => list(before));
  const [firstStore] = ownStores(before);

  const elsewhere = rootReducer(before, listed('11', '3'));
  lists.forEach((list, index) => expect(list(elsewhere)).toBe(held[index]));

  const paged = rootReducer(elsewhere, { ...listed('10', '4'), pagination: true });
  expect(idsOf(ownStores(paged))).toEqual(['2', '1', '4']);
  expect(ownStores(paged)[0]).toBe(firstStore);
});

test('the stores recommended nearby are a category without a listing', () => {
  const state = stateAfter(
    action(types.LIST_RECOMMENDED_IN_STORE_STORES_SUCCESS, {
      data: { data: [storeResource('4')] },
    }),
  );
  expect(idsOf(getStoresForCategory({ id: '-2' })(state))).toEqual(['4']);
});

test('a missing join or store is skipped, and reported once', () => {
  forgetCalls();
  const state = stateAfter(featured);
  expect(idsOf(getStoresByCategory(state)['10'])).toEqual(['1']);
  getStoresByCategory({ ...state });
  expect(recordedCalls('crashReporting').map(({ details }) => details[0])).toMatchObject([
    {
      level: 'warning',
      message:
        'No storeCategory found for category.id=10 for storeCategories.id=gone in categoriesStoresJoining',
    },
    {
      message:
        'No store found for category.id=10 for storeCategories.id=c for storeCategory.storeId=9 in categoriesStoresJoining',
    },
  ]);
});

test.each([
  [false, ['5']],
  [true, ['2']],
])('with the new navigation %s a category features %j', (enabled, ids) => {
  const state = stateAfter(
    listed('10', '2', '1'),
    action(types.LIST_CATEGORY_FEATURED_STORES_SUCCESS, {
      category: { id: '10' },
      data: { data: [storeResource('6'), storeResource('5')] },
    }),
  );
  expect(idsOf(getStores('10', 1)(withFlags(state, { 'navigation-v-3': { enabled } })))).toEqual(
    ids,
  );
});

test.each([
  ['US', '2', ['1', '2']],
  ['US', '1', ['1']],
  ['US', 'none', ['1']],
  ['GB', '1', ['1', '2']],
] as const)(
  'in %s, on tier %s, a search with a gift card of the second tier finds %j',
  (country, currentTier, ids) => {
    setCountryCode(country);
    const data = [
      storeResource('1'),
      storeResource('2', { merchant_id: 100114786, tier_level: 'Gold' }),
    ];
    const tiers = [
      { tierId: '1', tierName: 'Silver', eligiblePoints: 0, benefits: [] },
      { tierId: '2', tierName: 'Gold', eligiblePoints: 50, benefits: [] },
    ];
    const found = stateAfter(types.searchStoresSuccess({ data }));
    const state = {
      ...found,
      loyalty: { ...found.loyalty, tiers, status: { ...found.loyalty.status, currentTier } },
    };
    expect(idsOf(getStoreSearchResults(state))).toEqual(ids);
    expect(getStoreSearchResults(state)[0].storeUrl).toBe('https://1.test');
  },
);

describe('sponsored stores', () => {
  const ad = (storeId: string) => ({ storeId, adId: 7 }) as AdEventRecord;
  const base = stateAfter(
    action(types.FETCH_STORES_SUCCESS, {
      data: {
        data: [
          storeResource('1', { has_locations: true }),
          storeResource('2', { offer_text: 'Sale', single_use_payment: true }),
        ],
      },
    }),
    types.setSponsoredCategoryStores('10', [ad('1'), null, ad('2')]),
    action(types.LIST_SPONSORED_CATEGORY_STORES_FAILURE, { categoryId: '11' }),
  );
  const _ = undefined;

  test.each([
    { ids: ['1', _, '2'] },
    { filters: ['has_in_store', 'has_offer'], ids: ['1', _, '2'] },
    { filters: ['has_offer'], ids: [_, _, '2'] },
    { filters: ['other'], ids: [_, _, _] },
    { payable: ['9'], ids: ['1', _, _] },
    { payable: ['2'], ids: ['1', _, '2'] },
    { flags: { 'ghost-card-rollout-1': { enabled: false } }, ids: [_, _, '2'] },
  ])('%j', ({ filters, payable = [], flags = {}, ids }) => {
    const state = withFlags(
      { ...base, search: { ...base.search, recommendedSUPStores: payable } },
      flags,
    );
    expect(idsOf(getSponsoredStoresForCategory({ id: '10' }, filters)(state))).toEqual(ids);
  });

  test('the feed gets them without gaps, in its own shape', () => {
    expect(getSponsoredFeedStoresForCategory({ id: '10' })(base)).toMatchObject([
      { id: '1', url: 'https://1.test', inStore: {}, offer: null, ads: { adId: 7 } },
      { id: '2', inStore: null, offer: { text: 'Sale' } },
    ]);
  });
});
