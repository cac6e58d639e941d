import AsyncStorage from '@react-native-async-storage/async-storage';

import { GUEST_USER_ID } from '#/core/constants/storageKeys';
import { resetTab } from '#/core/navigation/actions';
import { action, type AppAction, NO_ACTION } from '#/core/state/actions';
import type { RootState } from '#/core/state/types';
import { signOut } from '#/features/comingIn/auth/actions';
import { PRELOAD_GUEST, PRELOAD_SUCCESS } from '#/features/comingIn/launch/actions';
import { clearFilters, setSortOrder } from '#/features/shopping/stores/actions';
import { eventsNamed } from '#/test/productFixtures';
import { type RunningApp, startApp } from '#/test/startApp';
import * as actions from './actions';
import { doInStoreSearchAndNavigateToResults } from './doInStoreSearchAndNavigateToResults';
import { getRecentlyViewedShopItems } from './recentlyViewedSelectors';
import { searchReducer } from './reducer';
import { openSearchPlace } from './shopAndInStore';
import { getSponsoredAndOrganicProductSearchResults } from './sponsored/productSelectors';
import { getStoreSearchFromSponsored } from './sponsored/storeSelectors';

const COMPLETE = actions.SEARCH_BOX_TYPING_REQUEST_COMPLETE;
const STORE_ADS = 'GET affiliate/sponsoredsearch';
const PRODUCTS = 'POST product/search';

const type = (app: RunningApp, query: string) =>
  app.send(actions.searchQueryChanged(query), actions.searchBoxTypingRequest());

describe('typing', () => {
  test.each(['newest', 'older'] as const)(
    '%s: it finds, with ads, until a tab is pressed',
    async flagSet => {
      const app = await startApp('jordan', { flagSet });
      await type(app, 'dress ');
      const state = app.getState();
      expect(state.search).toMatchObject({ isFetchingSearch: false, hasDoneSearch: true });
      expect(state.search.querySuggestions).not.toEqual([]);
      expect(state.search.recommendedSUPStores).not.toEqual([]);
      const advertised = { id: expect.stringMatching(/^200\d\d$/), merchantId: expect.any(Number) };
      expect(getStoreSearchFromSponsored(state)).toMatchObject([advertised, advertised]);
      const [found, sponsored] = getSponsoredAndOrganicProductSearchResults(state);
      expect([found.isSponsored, sponsored.isSponsored]).toEqual([undefined, true]);
      expect([...app.backEnd.callsOf('GET api/product')[0].headers.keys()]).toEqual([]);

      await app.send(resetTab('shopDirectory'));
      expect(getStoreSearchFromSponsored(app.getState())).toBeNull();
      expect(getSponsoredAndOrganicProductSearchResults(app.getState())).toEqual([]);
    },
  );

  test.each([
    ['GET search/autocomplete', 'querySuggestionsRequestError'],
    ['GET stores/search', 'storeRequestError'],
    [PRODUCTS, 'productRequestError'],
    [STORE_ADS, undefined],
  ])('a failure of %s is told as %s alone', async (route, error) => {
    const app = await startApp('jordan');
    app.backEnd.fail(route, '500');
    await type(app, 'dress');
    const told = Object.entries(app.find(COMPLETE) ?? { nothing: true });
    expect(told.filter(([, value]) => value === true).map(([name]) => name)).toEqual(
      error ? [error] : [],
    );
    expect(eventsNamed('Shop - Sponsored Search - Failed')).toHaveLength(error ? 0 : 1);
  });

  test('it waits for no ads, and for no products where they are off', async () => {
    const flags = { 'shop-search-redesign': { productSearchEnabled: false } };
    const app = await startApp('jordan', { flags });
    app.backEnd.hold(STORE_ADS);
    await type(app, 'dress');
    expect(app.find(COMPLETE)).toMatchObject({ productRequestError: false });
    expect(app.backEnd.callsOf(PRODUCTS)).toEqual([]);
  });

  test("an overtaken search's failure is not the newer one's", async () => {
    const app = await startApp('jordan');
    app.backEnd.fail(PRODUCTS, 'no answer');
    await type(app, 'lamp');
    await app.pass(10_000);
    const release = app.backEnd.hold(PRODUCTS);
    await type(app, 'dress');
    await app.pass(8000);
    release();
    await app.settle();
    expect(app.actions.filter(each => each.type === COMPLETE)).toMatchObject([
      { productRequestError: false },
    ]);
  });

  test('an answer to the query before is dropped', async () => {
    const app = await startApp('jordan');
    const routes = ['GET stores/search', 'GET search/autocomplete'];
    const shown = ({ search, store }: RootState) => [search.querySuggestions, store.searchResults];
    await type(app, 'kettle');
    const expected = shown(app.getState());

    const releases = routes.map(app.backEnd.hold);
    await type(app, 'dress');
    app.backEnd.mend();
    await type(app, 'kettle');
    releases.forEach(release => release());
    await app.settle();
    expect(shown(app.getState())).toEqual(expected);
  });

  test('the shop and In-Store each have a search, which ends though the other is on show', async () => {
    const app = await startApp('till');
    const release = app.backEnd.hold('*');
    await app.send(setSortOrder('newest'));
    await type(app, 'kettle');
    await app.send(openSearchPlace('in-store'));
    await type(app, 'dress');
    release();
    await app.settle();
    const inStore = app.getState();
    expect(inStore.search).toMatchObject({ searchQuery: 'dress', isFetchingSearch: false });
    expect(inStore.store.searchResults.every(({ hasLocations }) => hasLocations)).toBe(true);
    expect(inStore.store.activeSort).toBe('relevance');
    await app.send(actions.clearSearchResults(), clearFilters(), openSearchPlace('shop'));
    const shop = app.getState();
    expect(shop.search).toMatchObject({ searchQuery: 'kettle', isFetchingSearch: false });
    expect(shop.store).toMatchObject({ activeSort: 'newest', isFetchingSearch: false });
    expect(shop.store.searchResults).not.toEqual([]);
    expect(shop.products).toMatchObject({ isFetchingSearch: false });
    expect(shop.products.searchResultIds).not.toEqual([]);
  });

  test.each([
    ['jordan', 'd ', {}],
    ['jordan', 'dress', { 'shop-sponsored-searches': false }],
    ['emma', 'dress', { 'personalized-ads': false }],
  ])('%s typing "%s" with %j is shown no store ads', async (name, query, flags) => {
    const app = await startApp(name, { flags });
    await type(app, query);
    expect(app.find(COMPLETE)).toBeDefined();
    expect(app.backEnd.callsOf(STORE_ADS)).toEqual([]);
  });

  test.each(['no answer', '500'] as const)(
    'with %s from the catalog, the products come without the ads of the search before',
    async fault => {
      const app = await startApp('jordan');
      const getAds = () =>
        getSponsoredAndOrganicProductSearchResults(app.getState()).filter(
          ({ isSponsored }) => isSponsored,
        );
      await type(app, 'dress');
      expect(getAds()).not.toEqual([]);
      app.backEnd.fail('GET api/product', fault);
      await type(app, 'kettle');
      expect(app.getState().products.searchResultIds).not.toEqual([]);
      expect(getAds()).toEqual([]);
    },
  );

  test('a search that a sign-out ends tells the next consumer nothing', async () => {
    const app = await startApp('jordan');
    app.backEnd.hold(PRODUCTS);
    await type(app, 'dress');
    await app.send(signOut());
    await app.waitOut();
    expect(app.getState().search).toEqual(searchReducer(undefined, action(NO_ACTION)));
  });

  test('a blank query asks nobody and counts as no search', async () => {
    const app = await startApp('jordan');
    await type(app, '  ');
    expect(app.backEnd.calls).toEqual([]);
    expect(app.getState().search.hasDoneSearch).toBe(false);
  });
});

test.each([
  ['in-store', 'GET stores/search'],
  ['location-search', 'GET geocode/autocomplete'],
] as const)('a submitted search in the context %s ends, well or badly', async (context, route) => {
  const app = await startApp('jordan');
  const submit = () => {
    const sent: AppAction[] = [actions.searchQueryChanged('spring')];
    doInStoreSearchAndNavigateToResults({
      dispatch: action => sent.push(action),
      searchQuery: 'spring',
      countryCode: 'US',
      httpCorrelationId: 'id',
      context,
    });
    return app.send(...sent);
  };
  await submit();
  expect(app.find(actions.IN_STORE_SEARCH_SUCCESS)).toBeDefined();
  expect(app.getState().search.recentSearches).toEqual(['spring']);
  app.backEnd.fail(route, '500');
  await submit();
  expect(app.find(actions.IN_STORE_SEARCH_FAILURE)).toBeDefined();
  expect(app.getState().search.isFetchingSearch).toBe(false);
});

describe('recent lists', () => {
  const SEARCHES = 'RECENT_SEARCHES:jordan@mail.test';

  test("they are stored under the consumer's e-mail, and a guest sees only a guest's", async () => {
    const app = await startApp('jordan');
    await app.send(actions.searchQueryChanged('hat'), actions.saveRecentSearch(), signOut());
    await app.pass(3000);
    expect(await AsyncStorage.getItem(SEARCHES)).toBe('["hat"]');
    await app.send({ type: PRELOAD_GUEST });
    expect(app.getState().search.recentSearches).toEqual([]);

    await AsyncStorage.setItem(GUEST_USER_ID, 'guest');
    await AsyncStorage.setItem('RECENT_SEARCHES:guest', '["cap"]');
    await app.send({ type: PRELOAD_GUEST });
    expect(app.getState().search.recentSearches).toEqual(['cap']);
    await app.send(actions.clearRecentSearchTerms());
    expect(await AsyncStorage.getItem('RECENT_SEARCHES:guest')).toBeNull();
  });

  test('who logs in after a guest takes over none of them, nor the search', async () => {
    const app = await startApp('jordan', { signedOut: true });
    await app.send(
      actions.searchQueryChanged('hat'),
      actions.saveRecentSearch(),
      actions.saveShopItemViewed({ id: '20002' }, 'SHOP'),
    );
    await app.logIn();
    expect(app.getState().search).toMatchObject({
      searchQuery: '',
      recentSearches: [],
      recentlyViewedShopItems: [],
    });
  });

  test('a list that a sign-out overtakes is shown to nobody', async () => {
    const app = await startApp('jordan');
    let release = (_stored: string) => {};
    jest.spyOn(AsyncStorage, 'getItem').mockImplementationOnce(
      () =>
        new Promise(resolve => {
          release = resolve;
        }),
    );
    await app.send({ type: PRELOAD_GUEST });
    await app.send(signOut());
    release('["hat"]');
    await app.settle();
    expect(app.getState().search.recentSearches).toEqual([]);
  });

  test('what was viewed comes back with its records, even beside lists that are broken', async () => {
    const app = await startApp('jordan');
    await app.send(
      actions.saveShopItemViewed({ id: '20002' }, 'SHOP'),
      actions.saveShopItemViewed({ id: 'no longer sold' }, 'PRODUCT'),
      actions.saveShopItemViewed({ id: 'product-20001-9' }, 'PRODUCT'),
      { type: actions.CLEAR_RECENTLY_VIEWED_SHOP_ITEMS },
    );
    await AsyncStorage.setItem(SEARCHES, '["ha');
    await AsyncStorage.setItem('RECENT_LOCATIONS:jordan@mail.test', '[null]');
    await app.send({ type: PRELOAD_SUCCESS });
    expect(getRecentlyViewedShopItems(app.getState()).map(({ id }) => id)).toEqual([
      'product-20001-9',
      '20002',
    ]);
    expect(app.getState().search.recentSelectedLocations).toEqual([]);
  });
});
