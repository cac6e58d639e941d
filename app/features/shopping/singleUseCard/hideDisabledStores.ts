import type { Middleware } from 'redux';

import type { RootState } from '#/core/state/types';
import {
  FETCH_STORES_SUCCESS,
  LIST_CATEGORY_FEATURED_STORES_SUCCESS,
  LIST_CATEGORY_STORES_SUCCESS,
  LIST_RECOMMENDED_STORES_SUCCESS,
  SEARCH_STORES_AUTOCOMPLETE_SUCCESS,
  SEARCH_STORES_SUCCESS,
} from '#/features/shopping/stores/actions';
import type { Resource, StoresAnswer } from '#/features/shopping/stores/answers';
import { LIST_FEATURED_CATEGORIES_SUCCESS } from '#/features/shopping/stores/categories/actions';
import type { FeaturedCategoriesAnswer } from '#/features/shopping/stores/categories/answers';
import { getUnlistedStoreIds } from './selectors';

const idOf = (item?: { id: string | number } | null) => String(item?.id);

const isAmong = (ids: string[], type: string) => (item: Resource) =>
  item.type === type && ids.includes(idOf(item));

const filterStores = (answer: StoresAnswer | undefined, disabledIds: string[]) => {
  if (!Array.isArray(answer?.data)) return answer;
  const { data, meta } = answer;
  const isDisabled = isAmong(disabledIds, 'stores');
  const left = data.filter(store => !isDisabled(store));
  if (!meta?.total) return { ...answer, data: left };
  return {
    ...answer,
    data: left,
    meta: { ...meta, total: left.length, hasMorePages: meta.total > data.length },
  };
};

const without = <Relationship extends { data?: Resource[] }>(
  relationship: Relationship | undefined,
  ids: string[],
) =>
  relationship?.data
    ? { ...relationship, data: relationship.data.filter(entry => !ids.includes(idOf(entry))) }
    : relationship;

const filterFeaturedCategories = (
  answer: FeaturedCategoriesAnswer | undefined,
  disabledIds: string[],
) => {
  if (!Array.isArray(answer?.data) || !Array.isArray(answer.included)) return answer;
  const joinIds = answer.included
    .filter(
      ({ type, attributes }) =>
        type === 'store_category' && disabledIds.includes(String(attributes?.store_id)),
    )
    .map(idOf);
  const isDisabled = isAmong(disabledIds, 'stores');
  const isDisabledJoin = isAmong(joinIds, 'store_category');
  return {
    ...answer,
    data: answer.data.map(({ relationships, ...category }) => ({
      ...category,
      relationships: {
        ...relationships,
        top_stores: without(relationships?.top_stores, disabledIds),
        top_store_categories: without(relationships?.top_store_categories, joinIds),
      },
    })),
    included: answer.included.filter(item => !isDisabled(item) && !isDisabledJoin(item)),
  };
};

const FILTER_BY_TYPE = new Map<string, typeof filterStores | typeof filterFeaturedCategories>([
  [LIST_RECOMMENDED_STORES_SUCCESS, filterStores],
  [LIST_CATEGORY_STORES_SUCCESS, filterStores],
  [LIST_CATEGORY_FEATURED_STORES_SUCCESS, filterStores],
  [FETCH_STORES_SUCCESS, filterStores],
  [SEARCH_STORES_SUCCESS, filterStores],
  [SEARCH_STORES_AUTOCOMPLETE_SUCCESS, filterStores],
  [LIST_FEATURED_CATEGORIES_SUCCESS, filterFeaturedCategories],
]);

/**
 * Keeps the stores whose single-use card is switched off from reaching the reducers.
 * Elsewhere `getUnlistedStoreIds` or `isSingleUseCardAvailable.ts` decides.
 */
export const ghostCardMiddleware: Middleware = store => next => dispatched => {
  const action = dispatched as { type: string; data: never };
  const filter = FILTER_BY_TYPE.get(action.type);
  if (!filter) return next(action);
  const disabledIds = getUnlistedStoreIds(store.getState() as RootState);
  return next(
    disabledIds.length > 0 ? { ...action, data: filter(action.data, disabledIds) } : action,
  );
};
