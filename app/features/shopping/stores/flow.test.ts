import { action } from '#/core/state/actions';
import { signOut } from '#/features/comingIn/auth/actions';
import { updateUserLocation } from '#/features/inStore/locations/actions';
import { regionAround } from '#/features/inStore/locations/mapRegions';
import { GET_FEED_SUCCESS, getShopFeed, RESET_FEED } from '#/features/shopping/feed/actions';
import { clearSearchResults } from '#/features/shopping/search/actions';
import { recordedCalls } from '#/platform/measuring/calls.web';
import { type RunningApp, startApp } from '#/test/startApp';
import { idsOf } from '#/test/storeResources';
import * as types from './actions';
import * as categories from './categories/selectors';
import * as selectors from './selectors';

const NO_FEED = { 'shop-feed-for-auth': false };
const SEARCH = 'GET stores/search';

const told = (text: string) =>
  recordedCalls().filter(({ details }) => JSON.stringify(details).includes(text));
const lastCall = (app: RunningApp, route: string) =>
  decodeURIComponent(app.backEnd.callsOf(route).at(-1)?.request ?? '');
const categoryOf = (app: RunningApp, slug: string) => {
  const { items, navigationItems } = app.getState().categories;
  return Object.values({ ...items, ...navigationItems }).find(each => each.slug === slug)!;
};

describe('the first load', () => {
  test.each(['newest', 'older'] as const)(
    'a log-in brings the menu, the chips and the featured stores (%s)',
    async flagSet => {
      const app = await startApp('jordan', { flagSet, flags: NO_FEED });
      const state = app.getState();
      const menu = categories.getCategories(state);
      expect(menu.some(({ children }) => children?.length)).toBe(true);
      expect(menu.find(({ id }) => id === '-1')).toMatchObject({
        name: 'Recommended',
        slug: 'recommended-for-you',
      });
      expect(categories.getOrderedCategoryChips(state).length).toBeGreaterThan(3);
      expect(categories.getFeaturedCategories(state).length).toBeGreaterThan(3);
      const byCategory = selectors.getStoresByCategory(state);
      for (const { id } of categories.getFeaturedCategories(state))
        expect(byCategory[id]).not.toHaveLength(0);
      expect(told('No store')).toEqual([]);
    },
  );

  test.each([false, true])(
    'it ends without recommendations, and asks for the sponsored places (feed: %s)',
    async hasFeed => {
      const app = await startApp('jordan', {
        flags: {
          'shop-feed-for-auth': hasFeed,
          'shop-feed-ad-unit': true,
          'recommended-stores': false,
          'shop-sponsored-category-stores': { categories: [{ id: '3' }, { id: '1' }] },
        },
      });
      await app.send(types.preloadStores());
      expect(app.backEnd.callsOf('GET stores/personalized')).toEqual([]);
      expect(told('ListCategoriesStores - Success')).toHaveLength(1);
      expect(app.actions.some(({ type }) => type === 'ads/LIST_AD_EVENTS_REQUEST')).toBe(hasFeed);
      const asked = app.actions.filter(
        ({ type }) => type === types.LIST_SPONSORED_CATEGORY_STORES_REQUEST,
      );
      expect(asked.map(({ categoryId }) => categoryId)).toEqual(['3', '1']);
    },
  );

  test('a failure is reported without the token, and the next try mends it', async () => {
    const app = await startApp('jordan', { flagSet: 'older', flags: NO_FEED });
    app.backEnd.fail('GET v1/categories', '500');
    await app.send(types.preloadStores());
    expect(selectors.getErrorMessage(app.getState())).toBe(
      "Sorry, we couldn't process your request",
    );
    expect(told('ListCategoriesStores - Failed')).toHaveLength(1);
    const [report] = told('LIST CATEGORIES STORES FAILURE: {\\"categories\\":');
    const token = app.backEnd
      .callsOf('GET v1/categories')[0]
      .headers.get('Authorization')!
      .replace('Bearer ', '');
    expect(JSON.stringify(report)).not.toContain(token);

    app.backEnd.mend();
    await app.send(types.preloadStores());
    expect(selectors.getErrorMessage(app.getState())).toBeNull();
  });

  test('a failure is reported though the feed has failed too', async () => {
    const app = await startApp('jordan');
    app.backEnd.fail('GET stores/personalized', '500');
    app.backEnd.fail('GET feed/personalized', '500');
    await app.send(action(RESET_FEED), types.preloadStores());
    expect(told('ListCategoriesStores - Failed')).toHaveLength(1);
  });

  test.each([
    ['newest', 'GET navigation_items'],
    ['newest', 'GET stores/personalized'],
    ['newest', 'GET collections/recommended'],
    ['older', 'GET v1/categories'],
    ['older', 'GET categories/featured'],
  ] as const)('%s: the log-in ends on the tabs though %s fails', async (flagSet, route) => {
    const app = await startApp('jordan', { flagSet, signedOut: true });
    app.backEnd.fail(route, '500');
    await app.logIn();
    const state = app.getState();
    expect(app.backEnd.callsOf(route)).not.toHaveLength(0);
    expect(app.navigator.current()).toBe('tabRoot');
    expect([selectors.getIsFetching(state), categories.getIsFetching(state)]).toEqual([
      false,
      false,
    ]);
  });

  test('after half a load, the next one still puts the recommended category into the menu', async () => {
    const app = await startApp('jordan', { signedOut: true });
    app.backEnd.fail('GET stores/personalized', '500');
    await app.logIn();
    app.backEnd.mend();
    const release = app.backEnd.hold('GET navigation_items');
    await app.send(types.preloadStores());
    release();
    await app.settle();
    expect(idsOf(categories.getCategories(app.getState()))).toContain('-1');
  });

  test("the recommended stores lead the older shop's rows, whichever answer comes last", async () => {
    const app = await startApp('jordan', { flagSet: 'older' });
    const release = app.backEnd.hold('GET categories/featured');
    await app.send(types.preloadStores());
    release();
    await app.settle();
    expect(idsOf(categories.getFeaturedCategories(app.getState()))[0]).toBe('-1');
  });

  test('takes the feed that the shop has asked for already', async () => {
    const app = await startApp('jordan');
    const release = app.backEnd.hold('GET feed/personalized');
    await app.send(action(RESET_FEED), getShopFeed(), types.preloadStores());
    release();
    await app.settle();
    expect(app.backEnd.callsOf('GET feed/personalized')).toHaveLength(1);
    expect(told('ListCategoriesStores - Success')).toHaveLength(1);
  });

  test('that still waits for its feed is not finished by the feed of the next visitor', async () => {
    const app = await startApp('jordan', { signedOut: true });
    app.backEnd.fail('GET feed/personalized', '500');
    await app.logIn();
    await app.send(signOut());
    await app.send(action(GET_FEED_SUCCESS, { data: [] }));
    expect(told('ListCategoriesStores - Success')).toEqual([]);
  });

  test('excluded merchants stay out of the recommended category', async () => {
    const [first, ...others] = selectors.getRecommendedStores(
      (await startApp('jordan')).getState(),
    );
    const app = await startApp('jordan', {
      flags: { 'recommended-stores': { 'excluded-merchant-ids': [`${first.merchantId}`] } },
    });
    expect(idsOf(selectors.getStoresForCategory({ id: '-1' })(app.getState()))).toEqual(
      idsOf(others),
    );
  });
});

describe('a category', () => {
  test.each(['newest', 'older'] as const)(
    'is listed page by page, and anew under a filter (%s)',
    async flagSet => {
      const app = await startApp('jordan', { flagSet });
      const gifts = categoryOf(app, 'gifts');
      const shown = () => selectors.getStoresForCategory(gifts)(app.getState());
      await app.send(types.listCategoryStores(gifts));
      expect(shown()).toHaveLength(20);
      await app.send(types.listCategoryStores(gifts, true));
      expect(shown().length).toBeGreaterThan(30);
      expect(selectors.getStores(gifts.id, 1)(app.getState())).toMatchObject([
        { name: expect.any(String) },
      ]);

      await app.send(types.toggleFilter('has_offer'), types.listCategoryStores(gifts));
      expect(new Set(shown().map(({ offerText }) => Boolean(offerText)))).toEqual(new Set([true]));
    },
  );

  test('keeps its stores when a further page fails', async () => {
    const app = await startApp('jordan');
    const category = categoryOf(app, 'last-chance');
    await app.send(types.listCategoryStores(category));
    await app.send(types.listCategoryStores(category, true));
    expect(selectors.getStoresForCategory(category)(app.getState())).toHaveLength(20);
    expect(app.getState().store).toMatchObject({
      errorKey: 'defaultError',
      isFetchingPagination: false,
    });
  });

  test('without an address fails, and asks nobody', async () => {
    const app = await startApp('jordan');
    await app.send(types.listCategoryStores({ id: '999', storesUrl: '' }));
    expect(app.backEnd.calls).toEqual([]);
    expect(app.getState().store).toMatchObject({ errorKey: 'defaultError', isFetching: false });
  });

  test('of storefronts ignores its links, the filters and the sort', async () => {
    const app = await startApp('jordan');
    const category = {
      id: '2424',
      slug: 'exclusive-shops',
      storesUrl: 'http://a.test?a',
      featuredStoresUrl: 'http://b.test?b',
    };
    await app.send(
      types.toggleFilter('has_offer'),
      types.setSortOrder('newest'),
      types.listCategoryStores(category),
      types.listStorefrontStores(category),
    );
    const asked = app.backEnd.calls
      .map(({ request }) => request)
      .filter(each => !each.includes('favorite'));
    expect(asked).toEqual(
      Array(2).fill(
        expect.stringMatching(
          /exclusive-shops\/stores_personalized\?locale=en-US&sort_by=relevance&single_use_payment_capable=true$/,
        ),
      ),
    );
    expect(selectors.getCategoryStores(category)(app.getState())?.length).toBeGreaterThan(0);
  });
});

describe('a search', () => {
  const search = (more = {}) => types.searchStoresRequest({ query: 'gifts', ...more });

  test.each(['newest', 'older'] as const)('goes through all its pages (%s)', async flagSet => {
    const app = await startApp('jordan', { flagSet });
    await app.send(search());
    const total = selectors.getTotalSearchResults(app.getState());
    expect(total).toBeGreaterThan(selectors.getStoreSearchResultsCount(app.getState()));
    for (let page = 0; page < 5; page += 1) await app.send(types.searchStoresPaginate());
    expect(selectors.getStoreSearchResultsCount(app.getState())).toBe(total);
  });

  test('goes on to its second page though a store of the first is switched off', async () => {
    const first = await startApp('jordan', { flags: { 'ghost-card-stores': true } });
    await first.send(search());
    const [off, ...others] = idsOf(selectors.getStoreSearchResults(first.getState()));

    const app = await startApp('jordan', {
      flags: { 'ghost-card-stores': true, [`ghost-card-rollout-${off}`]: false },
    });
    await app.send(search());
    expect(idsOf(selectors.getStoreSearchResults(app.getState()))).toEqual(others);
    expect(selectors.getStoreSearchLinksNext(app.getState())).not.toBeNull();
  });

  test.each(['gifts', 'last chance'])(
    'that was cleared takes no late page, nor its failure (%s)',
    async query => {
      const app = await startApp('jordan');
      await app.send(search({ query }));
      const release = app.backEnd.hold(SEARCH);
      await app.send(types.searchStoresPaginate());
      await app.send(clearSearchResults());
      release();
      await app.settle();
      expect(app.backEnd.callsOf(SEARCH)).toHaveLength(2);
      expect(app.getState().store).toMatchObject({ searchResults: [], searchError: false });
    },
  );

  test('without filters still sends the sort, and the position once there is one', async () => {
    const app = await startApp('jordan', { flags: { 'in-store-search-distance-filter': true } });
    await app.send(
      types.toggleFilter('has_offer'),
      types.setSortOrder('newest'),
      search({ applyFilters: false }),
    );
    expect(lastCall(app, SEARCH)).toContain('sort_by=newest');
    expect(lastCall(app, SEARCH)).not.toMatch(/has_offer|by_user_location/);

    await app.send(
      updateUserLocation(regionAround({ latitude: 37.7, longitude: -122.4 })),
      search({ autocomplete: true }),
    );
    expect(lastCall(app, SEARCH)).toContain(
      'by_user_location[latitude]=37.7&by_user_location[longitude]=-122.4&sort_by=newest&has_offer=true',
    );
    expect(selectors.getStoreSearchAutocompleteResults(app.getState()).length).toBeGreaterThan(0);
  });

  test('of a guest carries no token and asks for no single-use stores', async () => {
    const app = await startApp('jordan', {
      signedOut: true,
      flags: { 'browse-for-guest': true, 'ghost-card-stores': true },
    });
    await app.send(search());
    expect(app.find(types.SEARCH_STORES_SUCCESS)).toBeDefined();
    expect(app.backEnd.callsOf(SEARCH)[0].headers.has('Authorization')).toBe(false);
    expect(lastCall(app, SEARCH)).not.toContain('single_use');
  });
});

test('trending deals and the stores recommended nearby arrive, the latter with their locations', async () => {
  const app = await startApp('jordan', { flags: { 'in-store-recommendation-carousel': true } });
  const [{ id }] = selectors.getRecommendedStores(app.getState());
  await app.send(
    types.trendingDealStoresFetch([id]),
    action(types.LIST_RECOMMENDED_IN_STORE_STORES_REQUEST, {
      latitude: 37.77,
      longitude: -122.42,
      radius: 5,
    }),
  );
  expect(idsOf(selectors.getTrendingDealStores(app.getState()))).toEqual([id]);
  expect(lastCall(app, 'GET personalized_in_store_stores')).toContain('[search_radius]=80');
  expect(selectors.getRecommendedInStoreStores(app.getState())[0].location?.distanceToUser).toMatch(
    /^[\d.]+ ?mi$/,
  );
});
