import { isLocaleMatch, isProductsOnBrowseEnabled } from '#/core/featureFlags/productFeatureGates';
import { signOut } from '#/features/comingIn/auth/actions';
import { clearSearchResults, searchQueryChanged } from '#/features/shopping/search/actions';
import { EVERY_FAULT } from '#/test/fakeBackEnd';
import { type RunningApp, startApp } from '#/test/startApp';
import * as actions from './actions';
import { getProductItemsForCategory, getProductSearchResults } from './selectors';

const SEARCH = 'POST product/search';
const WOMEN = { id: '7', slug: 'women' };

const search = (app: RunningApp, query: string, options = {}) =>
  app.send(searchQueryChanged(query), actions.searchProductsRequest(options));

const listed = (app: RunningApp, key: string) => getProductItemsForCategory(key)(app.getState());

describe('lists', () => {
  test("a category's filters hold on every page, up to the last", async () => {
    const app = await startApp('jordan');
    await app.send(
      actions.setActiveProductCategoryFilters({ on_sale: true }),
      actions.listCategoryProducts(WOMEN),
    );
    const firstPage = listed(app, WOMEN.id);
    const next = app.getState().products.links[WOMEN.id]?.next;
    await app.send(actions.listCategoryProducts(WOMEN, true));

    expect(app.backEnd.calls[0].request).toMatch(
      /^POST directory\/v1\/categories\/women\/products\/\?use_search=true&locale=/,
    );
    expect(app.backEnd.lastCall().url).toBe(next);
    expect(listed(app, WOMEN.id).length).toBeGreaterThan(firstPage.length);
    expect(listed(app, WOMEN.id).every(product => product.originalPriceFormatted)).toBe(true);
  });

  test("a category's page that a change of the filters has overtaken is dropped", async () => {
    const app = await startApp('jordan');
    await app.send(actions.listCategoryProducts(WOMEN));
    const release = app.backEnd.hold('POST categories/*/products/');
    await app.send(actions.listCategoryProducts(WOMEN, true, false));
    app.backEnd.mend();
    await app.send(
      actions.setActiveProductCategoryFilters({ on_sale: true }),
      actions.listCategoryProducts(WOMEN),
    );
    const { products } = app.getState();
    release();
    await app.settle();
    expect(app.getState().products).toBe(products);
  });

  test('a guest, who has no token, gets lists and search results', async () => {
    const app = await startApp('jordan', { signedOut: true, flags: { 'browse-for-guest': true } });
    app.backEnd.calls.length = 0;
    await app.send(
      actions.listCategoryProducts(WOMEN),
      actions.listCollectionProducts('key', 'summer-edit'),
      actions.listProducts(['product-20001-1']),
    );
    await search(app, 'dress');
    for (const key of [WOMEN.id, 'key', 'fetchedById', 'search'])
      expect(listed(app, key)).not.toEqual([]);
  });

  test('without the flags a category is read plainly', async () => {
    const app = await startApp('jordan', { flags: { 'shop-products-use-product-search': false } });
    await app.send(actions.listCategoryProducts(WOMEN));
    expect(app.backEnd.lastCall().request).toMatch(/^GET .*\/women\/products\?locale=/);
    expect(listed(app, WOMEN.id)).not.toEqual([]);
  });

  test('a collection loads with its name; an unknown or odd one ends as a failure', async () => {
    const app = await startApp('jordan');
    await app.send(actions.listCollectionProducts('key', 'summer-edit'));
    expect(listed(app, 'key')).not.toEqual([]);
    expect(app.getState().products.collectionName).toEqual(expect.any(String));

    app.backEnd.answers['GET collections/odd/products'] = {};
    for (const slug of ['../unknown', 'odd', '..']) {
      await app.send(actions.listCollectionProducts(slug, slug));
      expect(app.backEnd.lastCall().path).toContain('/v2/collections/');
      expect(app.getState().products).toMatchObject({
        isFetching: false,
        errorMessage: "Sorry, we couldn't process your request",
      });
    }
  });

  test("recommended collections load, but don't reach the next consumer", async () => {
    const app = await startApp('jordan');
    await app.send(actions.recommendedProductCollectionRequest());
    const [first] = app.getState().products.recommendedCollections;
    expect(first.collections[0].products).not.toEqual([]);

    const release = app.backEnd.hold('GET collections/recommended');
    await app.send(actions.recommendedProductCollectionRequest());
    await app.send(signOut());
    await app.pass(3000);
    release();
    await app.settle();
    expect(app.getState().products.recommendedCollections).toEqual([]);
  });
});

describe('search', () => {
  test.each(['newest', 'older'] as const)('%s: it pages to its end', async flagSet => {
    const app = await startApp('jordan', { flagSet });
    await search(app, 'dress');
    const total = app.getState().products.searchResultsTotal ?? 0;
    for (let offset = 24; offset < total; offset += 24) {
      await app.send(actions.searchProductsPaginate());
    }
    expect(total).toBeGreaterThan(24);
    expect(new Set(getProductSearchResults(app.getState())).size).toBe(total);
    expect(app.backEnd.callsOf(SEARCH).length > 0).toBe(flagSet === 'newest');
  });

  test("a further page repeats its list's query and filters, whatever was typed since", async () => {
    const app = await startApp('jordan');
    await app.send(actions.setActiveProductSearchFilters({ on_sale: true }));
    await search(app, 'dress', { applyFilters: false, isInStore: true });
    await app.send(searchQueryChanged('lamp'), actions.searchProductsPaginate());
    expect(app.backEnd.callsOf(SEARCH).map(({ body }) => body)).toEqual(
      [0, 24].map(offset =>
        expect.objectContaining({ query: 'dress', filters: { in_store: true }, offset }),
      ),
    );
  });

  test.each([
    ['first page', actions.searchProductsRequest()],
    ['further page', actions.searchProductsPaginate()],
  ])('a late %s reaches neither a newer search nor a cleared one', async (_name, slow) => {
    const app = await startApp('jordan');
    for (const overtake of [() => search(app, 'lamp'), () => app.send(clearSearchResults())]) {
      await search(app, 'dress');
      const release = app.backEnd.hold(SEARCH);
      await app.send(slow);
      app.backEnd.mend();
      await overtake();
      const { products } = app.getState();
      release();
      await app.settle();
      expect(app.getState().products).toBe(products);
      expect(products).toMatchObject({
        isFetchingSearch: false,
        isFetchingSearchPagination: false,
      });
    }
  });

  test.each(EVERY_FAULT)('%s: the results stay, and the ads are asked for', async fault => {
    const app = await startApp('jordan');
    await search(app, 'dress');
    const found = getProductSearchResults(app.getState());
    app.backEnd.fail(SEARCH, fault);
    await search(app, 'lamp');
    await app.waitOut();
    expect(app.getState().products).toMatchObject({ searchError: true, isFetchingSearch: false });
    expect(getProductSearchResults(app.getState())).toBe(found);
    expect(app.backEnd.callsOf('GET api/product')).toHaveLength(2);
  });
});

test('the explainer shows once', async () => {
  const app = await startApp('jordan');
  for (const shows of [true, false]) {
    await app.send(actions.checkShowProductsEducationModal());
    expect(app.getState().products.showProductsEducationModal).toBe(shows);
    await app.send(actions.updateShowProductsEducationModal(false));
  }
});

test('without dynamic rendering, products show in the categories listed for the locale', async () => {
  const activeCategories = [
    { categorySlug: 'home', locale: 'en-US' },
    { categorySlug: 'kids', locale: 'fr-FR' },
    { categorySlug: 'men', locale: 'en' },
  ];
  await startApp('jordan', {
    flags: {
      'shop-products-dynamic-render': false,
      'shop-products-on-browse': { activeCategories },
    },
  });
  expect(['home', 'kids', 'men', 'women', undefined].filter(isProductsOnBrowseEnabled)).toEqual([
    'home',
    'men',
  ]);
  expect(isLocaleMatch('en-GB', 'uk')).toBe(true);
});
