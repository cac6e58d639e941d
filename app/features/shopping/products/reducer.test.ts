import type { AppAction } from '#/core/state/actions';
import { clearFilters } from '#/features/shopping/stores/actions';
import { productItem } from '#/test/productFixtures';
import * as actions from './actions';
import { productsReducer } from './reducer';
import { shapeCollectionBySlugResponse } from './shapeCollection';
import { shapeProductCollectProductResponse, shapeProductResponse } from './shapeProduct';
import type { CollectionItem } from './types';

const reduce = (first: AppAction, ...rest: AppAction[]) =>
  rest.reduce(productsReducer, productsReducer(undefined, first));

const collection = (id: string, products: string[], children: string[] = []): CollectionItem => ({
  id,
  type: 'collection_v2',
  attributes: {
    name: id,
    slug: id,
    position: 1,
    price_range: null,
    total_product_count: 9,
    source: 'curated',
    last_updated: null,
  },
  relationships: {
    top_products: { data: products.map(each => ({ id: each, type: 'products' })) },
    children: { data: children.map(each => ({ id: each, type: 'collection_v2' })) },
  },
});

test.each([
  [{ store_id: 123 }, { storeId: '123' }],
  [{ store_id: 0 }, { storeId: '' }],
  [{ main_image_url: '//cdn.test/a.png' }, { mainImage: 'https://cdn.test/a.png' }],
  [{ new_merchant_logo_url: '', merchant_logo_url: 'http://old' }, { merchantLogoUrl: '' }],
])('a product with %j is shaped to %j', (attributes, record) => {
  expect(shapeProductResponse(productItem('1', attributes))).toMatchObject(record);
});

test("a collection's product is sold by its merchant, and its missing fields are empty", () => {
  const item = productItem('1', { store_name: undefined, price_formatted: null });
  expect(shapeProductCollectProductResponse([item])).toMatchObject([
    { storeName: 'Tarrow', priceFormatted: '', originalPrice: '', affiliateNetwork: '' },
  ]);
});

test('a collection takes its members in the order of "included", and none without it', () => {
  const data = collection('top', ['b', 'a'], ['a']);
  const included = [productItem('a'), collection('a', ['c']), productItem('b'), productItem('c')];
  expect(shapeCollectionBySlugResponse({ data, included })).toMatchObject({
    productIds: ['b', 'a'],
    products: [productItem('a'), productItem('b')],
    collections: [{ slug: 'a', products: [{ id: 'c' }] }],
  });
  expect(shapeCollectionBySlugResponse({ data })).toMatchObject({
    productIds: [],
    products: [],
    collections: [],
  });
});

test('a further category page keeps each product once, at its first place, in its latest form', () => {
  const page = (ids: string[], next: string | null, pagination: boolean): AppAction => ({
    type: actions.LIST_CATEGORY_PRODUCTS_SUCCESS,
    category: { id: '5', slug: 'home' },
    pagination,
    filters: {},
    data: { data: ids.map(id => productItem(id, { name: String(next) })), links: { next } },
  });
  expect(reduce(page(['a', 'b'], 'two', false), page(['c', 'a'], null, true))).toMatchObject({
    fetchedIds: { 5: ['a', 'b', 'c'] },
    links: { 5: { next: null } },
    items: { a: { name: 'null' }, b: { name: 'two' } },
  });
});

test("only the first recommended collection's child is tagged; a failed reload keeps them all", () => {
  const state = reduce(
    actions.recommendedProductCollectionSuccess({
      data: {
        data: [collection('first', [], ['x', 'y']), collection('second', [], ['x'])],
        included: [collection('x', []), collection('y', [])],
      },
    }),
    actions.updateShowProductCollectionUpdatedTag('x', true),
    actions.recommendedProductCollectionFailure({}),
  );
  expect(
    state.recommendedCollections.map(each => each.collections.map(it => it.showUpdatedTag)),
  ).toEqual([[true, false], [false]]);
  expect(state.isProductCollectionError).toBe(true);
});

test("clearing the stores' filters clears the search's and leaves the category's", () => {
  const state = reduce(
    actions.setActiveProductSearchFilters({ on_sale: true }),
    actions.setActiveProductCategoryFilters({ brands: ['Tarrow'] }),
    clearFilters(),
  );
  expect([state.searchActiveFilters, state.categoryActiveFilters]).toEqual([
    {},
    { brands: ['Tarrow'] },
  ]);
});
