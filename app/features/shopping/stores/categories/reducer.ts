import { getError } from '#/core/errors/errorMessages';
import { keyById } from '#/core/helpers/byId';
import { listOf } from '#/core/helpers/listOf';
import { t } from '#/core/i18n/I18n';
import type { Action, AppAction } from '#/core/state/actions';
import { reducerOf } from '#/core/state/reducerOf';
import * as types from './actions';
import type { CategoryResource } from './answers';
import {
  categoriesStoresJoiningItemStructure,
  mergeCategory,
  shapeCategoryResponse,
} from './shapeCategory';
import type { CategoriesState, CategoryItems } from './types';

const initialState: CategoriesState = {
  isFetching: false,
  isFetchingFeatured: false,
  isFetchingSearch: false,
  isFetchingRecommended: false,
  isFetchingChips: false,
  hasDoneFirstFetch: false,
  searchResults: [],
  items: {},
  navigationItems: {},
  fetchedIds: [],
  fetchedIdsV3: [],
  featuredCategoryIds: [],
  categoryChips: {},
  categoryChipsOrder: [],
  errorMessage: null,
  errorKey: null,
  categoriesStoresJoining: {},
  categoriesProductsJoining: {},
  searchError: null,
  screenTabItemType: 'stores',
};

const NO_ERROR = { errorKey: null, errorMessage: null };

const errorMap = () => ({
  [types.LIST_CATEGORIES_FAILURE]: { defaultError: t('errors.default2') },
});

const idsOf = (items: CategoryResource[]) => items.map(({ id }) => id);

const mergeItems = (held: CategoryItems, items: CategoryResource[]): CategoryItems => ({
  ...held,
  ...keyById(items.map(item => mergeCategory(held[item.id], shapeCategoryResponse(item)))),
});

const applyRecommendedCategory = (
  state: CategoriesState,
  { data }: Action<typeof types.GET_RECOMMENDED_CATEGORY_SUCCESS>,
): CategoriesState => {
  const first = (ids: string[]) => [data.id, ...ids.filter(id => id !== data.id)];
  return {
    ...state,
    items: { ...state.items, [data.id]: data },
    navigationItems: { ...state.navigationItems, [data.id]: data },
    fetchedIds: first(state.fetchedIds),
    fetchedIdsV3: first(state.fetchedIdsV3),
    featuredCategoryIds: first(state.featuredCategoryIds),
  };
};

const reduce = (
  state: CategoriesState,
  action: AppAction,
): Partial<CategoriesState> | undefined => {
  switch (action.type) {
    case types.LIST_CATEGORIES_REQUEST:
      return { isFetching: true, ...NO_ERROR };
    case types.LIST_CATEGORIES_SUCCESS: {
      const listed = listOf(action.data?.data);
      const all = [...listed, ...listOf(action.data?.included)];
      return {
        isFetching: false,
        hasDoneFirstFetch: true,
        ...(action.isNavigationV3
          ? {
              navigationItems: mergeItems(state.navigationItems, all),
              fetchedIdsV3: idsOf(listed),
              fetchedIds: [],
            }
          : { items: mergeItems(state.items, all), fetchedIds: idsOf(listed), fetchedIdsV3: [] }),
      };
    }
    case types.LIST_CATEGORIES_FAILURE:
      return { isFetching: false, ...getError(errorMap(), action) };

    case types.LIST_FEATURED_CATEGORIES_REQUEST:
      return { isFetchingFeatured: true, ...NO_ERROR };
    case types.LIST_FEATURED_CATEGORIES_SUCCESS: {
      const listed = listOf(action.data?.data);
      const joins = listOf(action.data?.included).map(categoriesStoresJoiningItemStructure);
      return {
        isFetchingFeatured: false,
        featuredCategoryIds: idsOf(listed),
        items: mergeItems(state.items, listed),
        categoriesStoresJoining: keyById(joins.filter(join => join.storeId && join.categoryId)),
      };
    }
    case types.LIST_FEATURED_CATEGORIES_FAILURE:
      return { isFetchingFeatured: false, ...getError(errorMap(), action) };

    case types.SEARCH_CATEGORIES_REQUEST:
      return { isFetchingSearch: true };
    case types.SEARCH_CATEGORIES_SUCCESS:
      return { isFetchingSearch: false, searchResults: action.searchResults };
    case types.SEARCH_CATEGORIES_FAILURE:
      return { isFetchingSearch: false, searchError: t('search.searchError') };

    case types.LIST_CATEGORY_CHIPS_REQUEST:
      return { isFetchingChips: true };
    case types.LIST_CATEGORY_CHIPS_SUCCESS: {
      const chips = listOf(action.data?.data).toSorted(
        (a, b) => (a.attributes.row ?? 0) - (b.attributes.row ?? 0),
      );
      return {
        isFetchingChips: false,
        categoryChipsOrder: idsOf(chips),
        categoryChips: mergeItems(state.categoryChips, chips),
      };
    }
    case types.LIST_CATEGORY_CHIPS_FAILURE:
      return { isFetchingChips: false };

    case types.GET_RECOMMENDED_CATEGORY:
      return { isFetchingRecommended: true };
    case types.GET_RECOMMENDED_CATEGORY_SUCCESS:
      return { ...applyRecommendedCategory(state, action), isFetchingRecommended: false };
    case types.GET_RECOMMENDED_CATEGORY_FAILURE:
      return { isFetchingRecommended: false };

    case types.SET_CATEGORY_SCREEN_TAB:
      return { screenTabItemType: action.screenTabItemType };
    default:
      return undefined;
  }
};

export const categories = reducerOf(initialState, reduce);
