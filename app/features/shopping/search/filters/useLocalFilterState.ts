import { useState } from 'react';

import { useAppSelector } from '#/core/state/hooks';
import {
  getActiveProductCategoryFilters,
  getActiveProductSearchFilters,
  getAvailableProductSearchFilters,
  getCategoryProductList,
  getIsFetchingProducts,
  getIsFetchingProductSearch,
} from '#/features/shopping/products/selectors';
import { copyGlobalFilterStateToLocal } from './localFilters';

/** A copy of the listing's filters, taken once, and again when a reset's listing has ended. */
export const useLocalFilterState = (categoryId?: string) => {
  const isCategory = categoryId !== undefined;
  // The list received last may be another category's.
  const available = useAppSelector(
    state =>
      getCategoryProductList(state, categoryId)?.availableFilters ??
      getAvailableProductSearchFilters(state),
  );
  const active = useAppSelector(
    isCategory ? getActiveProductCategoryFilters : getActiveProductSearchFilters,
  );
  const isFetching = useAppSelector(
    isCategory ? getIsFetchingProducts : getIsFetchingProductSearch,
  );
  const [filters, setFilters] = useState(() => copyGlobalFilterStateToLocal(available, active));
  const [isResetPending, setIsResetPending] = useState(false);

  if (isResetPending && !isFetching) {
    setFilters(copyGlobalFilterStateToLocal(available, active));
    setIsResetPending(false);
  }

  return { available, filters, setFilters, awaitReset: () => setIsResetPending(true) };
};
