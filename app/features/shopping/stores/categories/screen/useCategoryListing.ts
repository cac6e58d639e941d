import { useIsFocused } from '@react-navigation/native';
import isEqual from 'fast-deep-equal';
import { useEffect, useState } from 'react';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { useAppDispatch, useAppSelector, useAppStore } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { listCategoryProducts } from '#/features/shopping/products/actions';
import { getCategoryProductList } from '#/features/shopping/products/selectors';
import { listCategoryStores } from '../../actions';
import { getActiveStoreFilters, getActiveStoreSort } from '../../selectors';
import type { Category } from '../types';
import { isRecommended } from './categoryKinds';

export const getAreStoresDue = ({ store }: RootState, category?: Category) => {
  if (!category || isRecommended(category)) return false;
  const listed = store.hasDoneFirstFetch[category.id];
  // In-Store the address says around where, and the consumer may have moved on.
  if (store.place === 'in-store' && listed?.storesUrl !== category.storesUrl) return true;
  return listed?.filters !== store.activeFilters || listed.sort !== store.activeSort;
};

const getAreProductsDue = (state: RootState, category?: Category) => {
  if (!category || isRecommended(category)) return false;
  const listed = getCategoryProductList(state, category.id);
  return !isEqual(listed?.filters, state.products.categoryActiveFilters);
};

const getAreProductsOnTheirWay = ({ products }: RootState, { id }: Category) =>
  products.isFetching && products.askedCategoryId === id;

/**
 * Lists what is missing or out of date. The filters belong to all categories, so only the screen in
 * sight follows them.
 */
export const useCategoryListing = (category: Category | undefined, listsProducts: boolean) => {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const filters = useAppSelector(getActiveStoreFilters);
  const sort = useAppSelector(getActiveStoreSort);
  const shouldFetchStores = useAppSelector(state => getAreStoresDue(state, category));
  const shouldFetchProducts = useAppSelector(
    state => listsProducts && getAreProductsDue(state, category),
  );
  const [askedId, setAskedId] = useState<string>();

  const loadStoresAndProducts = () => {
    if (!category) return;
    if (shouldFetchStores) dispatch(listCategoryStores(category));
    // The sheet of the product filters has asked already when it closes.
    if (shouldFetchProducts && !getAreProductsOnTheirWay(store.getState(), category))
      dispatch(listCategoryProducts(category, false, true, true));
    setAskedId(category.id);
  };
  const load = useEffectEvent(loadStoresAndProducts);
  const id = category?.id;
  useEffect(() => {
    if (isFocused) load();
  }, [isFocused, id, filters, sort, listsProducts]);

  return {
    shouldFetchStores,
    shouldFetchProducts,
    loadStoresAndProducts,
    /** Until then, an error in the slices is that of something else. */
    hasAsked: id !== undefined && askedId === id,
  };
};

export type CategoryListing = ReturnType<typeof useCategoryListing>;
