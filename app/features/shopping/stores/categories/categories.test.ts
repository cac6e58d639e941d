import { action } from '#/core/state/actions';
import { startSagas } from '#/test/sagaStore';
import { idsOf, stateAfter } from '#/test/storeResources';
import * as types from './actions';
import type { CategoryResource } from './answers';
import { categoriesRoot } from './sagas';
import * as selectors from './selectors';

type Attributes = Partial<CategoryResource['attributes']>;

const refs = (type: string, ids: string[]) => ({ data: ids.map(id => ({ id, type })) });

const category = (
  id: string,
  attributes: Attributes = {},
  children: string[] = [],
  top: string[] = [],
): CategoryResource => ({
  id,
  type: 'categories',
  attributes: { name: `Category ${id}`, slug: `slug-${id}`, position: Number(id), ...attributes },
  relationships: { children: refs('categories', children), top_stores: refs('stores', top) },
});

const navigationItem = (
  id: string,
  attributes: Attributes,
  children: string[] = [],
): CategoryResource => ({
  id,
  type: 'navigation_items',
  attributes: { title: `Item ${id}`, slug: `slug-${id}`, ...attributes },
  relationships: { sub_navigation_items: refs('navigation_items', children) },
});

const list = (
  data: CategoryResource[],
  included: CategoryResource[] = [],
  isNavigationV3 = false,
) => action(types.LIST_CATEGORIES_SUCCESS, { data: { data, included }, isNavigationV3 });

const featured = (...data: CategoryResource[]) =>
  action(types.LIST_FEATURED_CATEGORIES_SUCCESS, { data: { data } });

const recommended = types.getRecommendedCategory({
  id: '-1',
  name: 'Recommended',
  slug: 'for-you',
  position: 0.1,
  topStores: [{ id: '5' } as never],
});

test('the menu is in order of position, with the children that are known', () => {
  const state = stateAfter(
    list([category('2', {}, ['9', '3']), category('0')], [category('3')]),
    recommended,
  );
  const menu = selectors.getSortedCategoriesWithChildren(state);
  expect(idsOf(menu)).toEqual(['0', '-1', '2']);
  expect(menu[2].children).toMatchObject([{ name: 'Category 3' }]);
});

test('the navigation drops children from its top level, and puts the newer of one row first', () => {
  const state = stateAfter(
    list([category('1')]),
    list(
      [
        navigationItem('1', { row: 2, parent_id: 8 }, ['3', '4']),
        navigationItem('2', { row: 1, link: '/orders' }),
        navigationItem('3', { row: 1, parent_id: 1, updated_at: '2024-01-01T00:00:00Z' }),
        navigationItem('4', {
          row: 1,
          parent_id: 1,
          updated_at: '2024-02-01T00:00:00Z',
          category_id: 4,
        }),
      ],
      [],
      true,
    ),
  );
  expect(selectors.getCategoriesNavigationWithChildren(state)).toMatchObject([
    { id: '2', isLink: true },
    { id: '1', children: [{ id: '4', isLink: false }, { id: '3' }] },
  ]);
  expect(selectors.getSortedCategoriesWithChildren(state)).toEqual([]);
});

test.each([false, true])(
  'the two lists complete each other in either order (reversed: %s)',
  isReversed => {
    const answers = [
      list([category('1', {}, ['2'])], [category('2')]),
      featured(category('1', {}, [], ['5'])),
    ];
    const state = stateAfter(...(isReversed ? answers.toReversed() : answers));
    expect(selectors.getCategoryBySlug('slug-1')(state)).toMatchObject({
      children: [{ id: '2' }],
      topStores: [{ id: '5' }],
    });
    expect(selectors.getCategoryBySlug('slug-2')(state)).toBeUndefined();
  },
);

test('featured categories need top stores, and the recommended one leads them once', () => {
  const state = stateAfter(
    featured(
      category('1', { pinned: true }, [], ['5']),
      category('2', { pinned: true, slug: 'app-only' }, [], ['5']),
      category('3', {}, [], ['5']),
      category('4'),
    ),
    recommended,
    recommended,
  );
  expect(idsOf(selectors.getFeaturedNonPinnedCategories(state))).toEqual(['-1', '3']);
  expect(idsOf(selectors.getPinnedCategoriesWithoutGhostCard(state))).toEqual(['1']);
  expect(idsOf(selectors.getGhostCardPinnedCategories(state))).toEqual(['2']);
});

test('chips stand in the order of their rows, those of one row as they came', () => {
  const data = [
    navigationItem('1', { row: 3 }),
    navigationItem('9', { row: 1 }),
    navigationItem('2', { row: 1 }),
  ];
  const state = stateAfter(action(types.LIST_CATEGORY_CHIPS_SUCCESS, { data: { data } }));
  expect(idsOf(selectors.getOrderedCategoryChips(state))).toEqual(['9', '2', '1']);
});

test.each([
  [
    'SHOE',
    [
      ['1', undefined],
      ['3', '1'],
      ['2', '1'],
    ],
  ],
  ['.*', []],
])('a search for %s lists each match once, its children after it', (query, found) => {
  const store = startSagas(categoriesRoot);
  store.dispatch(
    list(
      [category('1', { name: 'Shoes' }, ['3', '2'])],
      [category('2', { name: 'Running shoes' }), category('3', { name: 'Boots' })],
    ),
  );
  store.dispatch(action(types.SEARCH_CATEGORIES_REQUEST, { query }));
  expect(
    selectors
      .getCategoriesSearchResults(store.getState())
      .map(({ id, parent }) => [id, parent?.id]),
  ).toEqual(found);
});
