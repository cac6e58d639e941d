import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import type { CategoriesAnswer, FeaturedCategoriesAnswer } from './answers';
import type { CategoryScreenTab, FoundCategory, RecommendedCategoryRecord } from './types';

export const LIST_CATEGORIES_REQUEST = 'categories/LIST_CATEGORIES_REQUEST';
export const LIST_CATEGORIES_SUCCESS = 'categories/LIST_CATEGORIES_SUCCESS';
export const LIST_CATEGORIES_FAILURE = 'categories/LIST_CATEGORIES_FAILURE';

export const LIST_FEATURED_CATEGORIES_REQUEST = 'categories/LIST_FEATURED_CATEGORIES_REQUEST';
export const LIST_FEATURED_CATEGORIES_SUCCESS = 'categories/LIST_FEATURED_CATEGORIES_SUCCESS';
export const LIST_FEATURED_CATEGORIES_FAILURE = 'categories/LIST_FEATURED_CATEGORIES_FAILURE';

export const SEARCH_CATEGORIES_REQUEST = 'categories/SEARCH_CATEGORIES_REQUEST';
export const SEARCH_CATEGORIES_SUCCESS = 'categories/SEARCH_CATEGORIES_SUCCESS';
export const SEARCH_CATEGORIES_FAILURE = 'categories/SEARCH_CATEGORIES_FAILURE';

export const LIST_CATEGORY_CHIPS_REQUEST = 'categories/LIST_CATEGORY_CHIPS_REQUEST';
export const LIST_CATEGORY_CHIPS_SUCCESS = 'categories/LIST_CATEGORY_CHIPS_SUCCESS';
export const LIST_CATEGORY_CHIPS_FAILURE = 'categories/LIST_CATEGORY_CHIPS_FAILURE';

export const GET_RECOMMENDED_CATEGORY = 'categories/GET_RECOMMENDED_CATEGORY';
export const GET_RECOMMENDED_CATEGORY_SUCCESS = 'categories/GET_RECOMMENDED_CATEGORY_SUCCESS';
export const GET_RECOMMENDED_CATEGORY_FAILURE = 'categories/GET_RECOMMENDED_CATEGORY_FAILURE';

export const SET_CATEGORY_SCREEN_TAB = 'categories/SET_CATEGORY_SCREEN_TAB';

declare module '#/core/state/actions' {
  interface ActionFields {
    [LIST_CATEGORIES_REQUEST]: NoFields;
    [LIST_CATEGORIES_SUCCESS]: Success<CategoriesAnswer> & { isNavigationV3: boolean };
    [LIST_CATEGORIES_FAILURE]: Failure;
    [LIST_FEATURED_CATEGORIES_REQUEST]: NoFields;
    [LIST_FEATURED_CATEGORIES_SUCCESS]: Success<FeaturedCategoriesAnswer>;
    [LIST_FEATURED_CATEGORIES_FAILURE]: Failure;
    [SEARCH_CATEGORIES_REQUEST]: { query: string };
    [SEARCH_CATEGORIES_SUCCESS]: { searchResults: FoundCategory[] };
    [SEARCH_CATEGORIES_FAILURE]: Failure;
    [LIST_CATEGORY_CHIPS_REQUEST]: NoFields;
    [LIST_CATEGORY_CHIPS_SUCCESS]: Success<CategoriesAnswer>;
    [LIST_CATEGORY_CHIPS_FAILURE]: Failure;
    [GET_RECOMMENDED_CATEGORY]: NoFields;
    [GET_RECOMMENDED_CATEGORY_SUCCESS]: Success<RecommendedCategoryRecord>;
    [GET_RECOMMENDED_CATEGORY_FAILURE]: NoFields;
    [SET_CATEGORY_SCREEN_TAB]: { screenTabItemType: CategoryScreenTab };
  }
}

export const getRecommendedCategory = (data: RecommendedCategoryRecord) =>
  action(GET_RECOMMENDED_CATEGORY_SUCCESS, { data });

export const setCategoryScreenTab = (screenTabItemType: CategoryScreenTab) =>
  action(SET_CATEGORY_SCREEN_TAB, { screenTabItemType });
