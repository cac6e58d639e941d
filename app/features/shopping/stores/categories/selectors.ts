import { createSelector } from 'reselect';

import { getNavigationV3Enabled } from '#/core/featureFlags/selectors';
import { resolveIds } from '#/core/helpers/byId';
import type { RootState } from '#/core/state/types';
import type { Category, CategoryItems, ResolvedCategoryRecord } from './types';

/** The category of the stores that take the single-use card. */
const GHOST_CARD_SLUG = 'app-only';

export const getCategoriesErrorMessage = (state: RootState) => state.categories.errorMessage;
export const getCategoryItems = (state: RootState) => state.categories.items;
export const getFeaturedCategoryIds = (state: RootState) => state.categories.featuredCategoryIds;
export const getCategoriesStoresJoining = (state: RootState) =>
  state.categories.categoriesStoresJoining;
export const getCategoriesSearchResults = (state: RootState) => state.categories.searchResults;
export const getIsFetchingCategoryChips = (state: RootState) => state.categories.isFetchingChips;
export const getCategoryChips = (state: RootState) => state.categories.categoryChips;
export const getScreenTabItemType = (state: RootState) => state.categories.screenTabItemType;

export const getIsFetching = ({ categories }: RootState) =>
  categories.isFetching || categories.isFetchingRecommended || categories.isFetchingSearch;

const byPosition = (a: Category, b: Category) => (a.position ?? 0) - (b.position ?? 0);

const updatedAt = (category: Category) => Date.parse(category.updatedAt ?? '') || 0;

const byPositionThenNewest = (a: Category, b: Category) =>
  byPosition(a, b) || updatedAt(b) - updatedAt(a);

const childrenOf = ({ children = [] }: Category, type: string, items: CategoryItems) =>
  resolveIds(
    items,
    children.filter(child => child.type === type).map(({ id }) => id),
  );

/** A record without children has no references left to resolve. */
const childless = (category: Category) => category as ResolvedCategoryRecord;

export const getSortedCategoriesWithChildren = createSelector(
  [(state: RootState) => state.categories.fetchedIds, getCategoryItems],
  (ids, items): ResolvedCategoryRecord[] =>
    resolveIds(items, ids)
      .map(category =>
        category.children?.length
          ? { ...category, children: childrenOf(category, 'categories', items) }
          : childless(category),
      )
      .toSorted(byPosition),
);

/** The directory lists children at the top level too; those drop out there. */
export const getCategoriesNavigationWithChildren = createSelector(
  [
    (state: RootState) => state.categories.fetchedIdsV3,
    (state: RootState) => state.categories.navigationItems,
  ],
  (ids, items): ResolvedCategoryRecord[] =>
    resolveIds(items, ids)
      .flatMap(item => {
        if (!item.children?.length) return item.parentId ? [] : [childless(item)];
        return [
          {
            ...item,
            children: childrenOf(item, 'navigation_items', items).toSorted(byPositionThenNewest),
          },
        ];
      })
      .toSorted(byPositionThenNewest),
);

export const getCategories = (state: RootState) =>
  getNavigationV3Enabled(state)
    ? getCategoriesNavigationWithChildren(state)
    : getSortedCategoriesWithChildren(state);

const hasTopStores = ({ topStores }: Category) => Boolean(topStores?.length);

export const getCategoryBySlug = (slug: string) => (state: RootState) =>
  Object.values(getCategoryItems(state)).find(
    category => category.slug === slug && hasTopStores(category),
  );

export const getOrderedCategoryChips = createSelector(
  [getCategoryChips, (state: RootState) => state.categories.categoryChipsOrder],
  (chips, order) => resolveIds(chips, order),
);

export const getFeaturedCategories = createSelector(
  [getCategoryItems, getFeaturedCategoryIds],
  (items, ids) => resolveIds(items, ids).filter(hasTopStores),
);

const featuredWhere = (holds: (category: Category) => unknown) =>
  createSelector([getFeaturedCategories], featured => featured.filter(holds));

export const getPinnedCategories = featuredWhere(({ pinned }) => pinned);
export const getFeaturedNonPinnedCategories = featuredWhere(({ pinned }) => !pinned);
export const getPinnedCategoriesWithoutGhostCard = featuredWhere(
  ({ pinned, slug }) => pinned && slug !== GHOST_CARD_SLUG,
);
export const getGhostCardPinnedCategories = featuredWhere(
  ({ pinned, slug }) => pinned && slug === GHOST_CARD_SLUG,
);
