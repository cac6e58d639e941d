import { setLocale } from '#/core/i18n/locale';
import { action, type AppAction } from '#/core/state/actions';
import { LIST_LOCATIONS_SUCCESS } from '#/features/inStore/locations/actions';
import { clearSearchResults } from '#/features/shopping/search/actions';
import { idsOf, locationResource, stateAfter, storeResource } from '#/test/storeResources';
import * as types from './actions';
import type { StoresAnswer } from './answers';
import { storeReducer } from './reducer';

const after = (...actions: AppAction[]) => stateAfter(...actions).store;
const stores = (...ids: string[]) => ids.map(id => storeResource(id));
const listed = (id: string, data: StoresAnswer, pagination = false) =>
  action(types.LIST_CATEGORY_STORES_SUCCESS, { category: { id }, data, pagination });

beforeAll(() => setLocale('en-US'));

test('a further page adds only new ids, a new listing starts over, and each category keeps its order', () => {
  const pages = [
    listed('a', { data: stores('3', '1') }),
    listed('a', { data: stores('1', '2') }, true),
  ];
  expect(after(...pages, listed('b', { data: stores('2', '3') })).fetchedIds).toEqual({
    a: ['3', '1', '2'],
    b: ['2', '3'],
  });
  expect(after(...pages, listed('a', {})).fetchedIds.a).toEqual([]);
});

test('a listing overwrites what it names, even with nothing, and leaves the address of a search', () => {
  const { items } = after(
    types.searchStoresSuccess({
      data: [storeResource('1', { offer_text: '10% off', shop_url: 'https://found.test' })],
    }),
    listed('a', {
      data: [storeResource('1', { banner_image_url: null }, '7')],
      included: [locationResource('7', '1')],
    }),
  );
  expect(items['1']).toMatchObject({
    offerText: undefined,
    organicStoreUrl: 'https://found.test',
    storeUrl: 'https://1.test',
    mainImage: 'https://pictures.test/1.png',
    logo: 'http://logos.test/1.png',
    featuredImage: '',
    bannerImage: null,
    location: { fullAddress: '7 High Street' },
  });
});

test('a list of locations renews a store but leaves it its own location', () => {
  const { items } = after(
    listed('a', { data: [storeResource('1', {}, '7')], included: [locationResource('7', '1')] }),
    action(LIST_LOCATIONS_SUCCESS, {
      data: { included: [storeResource('1', { name: 'Renamed' })] },
    }),
  );
  expect(items['1']).toMatchObject({ name: 'Renamed', location: { id: '7' } });
});

test('a search keeps the address of a known store, and a repeated store its first record', () => {
  const state = after(
    listed('a', { data: stores('1') }),
    types.searchStoresSuccess({
      data: [storeResource('1', { shop_url: 'https://found.test' }), storeResource('2')],
      meta: { total: 9 },
    }),
    types.searchStoresSuccess(
      { data: [storeResource('2', { name: 'Again' }), storeResource('3')], meta: { total: 8 } },
      true,
    ),
  );
  expect(state.searchResults.map(({ name }) => name)).toEqual(['Store 1', 'Store 2', 'Store 3']);
  expect(state.searchResultsCount).toBe(8);
  expect(state.items['1']).toMatchObject({
    storeUrl: 'https://1.test',
    organicStoreUrl: 'https://found.test',
  });
  expect(state.items['3']).not.toHaveProperty('storeUrl');
});

test.each([
  [{ meta: { total: 40 }, links: { next: 'page2' } }, 'page2'],
  [{ meta: { total: 2 }, links: { next: 'page2' } }, null],
  [{ links: { next: 'page2' } }, null],
  [{ meta: { total: 40 } }, null],
])('a page of two with %j leads on to %s', (answer, next) => {
  expect(
    after(types.searchStoresSuccess({ data: stores('1', '2'), ...answer })).searchLinksNext,
  ).toBe(next);
});

test('suggestions and a failure leave the results alone; clearing takes everything', () => {
  const state = after(
    types.searchStoresSuccess({ data: stores('1'), meta: { total: 5 }, links: { next: 'page2' } }),
    types.searchStoresAutocompleteSuccess({ data: stores('2') }),
    types.searchStoresPaginate(),
    action(types.SEARCH_STORES_FAILURE, { error: {} }),
  );
  expect([idsOf(state.searchResults), idsOf(state.searchAutocompleteResults)]).toEqual([
    ['1'],
    ['2'],
  ]);
  expect(state).toMatchObject({
    searchError: true,
    isFetchingPagination: false,
    searchLinksNext: 'page2',
    searchResultsCount: 5,
  });
  expect(storeReducer(state, clearSearchResults())).toMatchObject({
    searchResults: [],
    searchAutocompleteResults: [],
    searchError: false,
    searchLinksNext: null,
    searchResultsCount: null,
  });
});

test('a toggle always counts as a change of filters, clearing none never', () => {
  const fresh = after(listed('a', {}));
  expect(storeReducer(fresh, types.clearFilters()).activeFilters).toBe(
    fresh.hasDoneFirstFetch.a?.filters,
  );

  const toggled = after(
    listed('a', {}),
    types.toggleFilter('has_offer'),
    types.toggleFilter('has_offer'),
  );
  expect(toggled.activeFilters).toEqual([]);
  expect(toggled.activeFilters).not.toBe(toggled.hasDoneFirstFetch.a?.filters);
});

test.each([
  [types.LIST_CATEGORY_STORES_FAILURE, {}, "Sorry, we couldn't process your request"],
  [types.LIST_STOREFRONT_STORES_FAILURE, {}, 'Sorry, we encountered a problem'],
  [
    types.LIST_CATEGORY_FEATURED_STORES_FAILURE,
    { json: { errorCode: 'too_many_requests' } },
    "You've made too many requests, try again in a minute",
  ],
  [types.LIST_RECOMMENDED_STORES_FAILURE, {}, null],
] as const)('%s with %j says %s', (type, error, message) => {
  expect(after({ type, error }).errorMessage).toBe(message);
});
