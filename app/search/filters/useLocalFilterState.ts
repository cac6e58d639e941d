import { useState } from 'react';

import {
  getActiveProductCategoryFilters,
  getActiveProductSearchFilters,
  getAvailableProductSearchFilters,
  getIsFetchingProducts,
  getIsFetchingProductSearch,
} from '../../products/selectors';
import { useAppSelector } from '../../state/hooks';
import { copyGlobalFilterStateToLocal } from './localFilters';

/** A copy of the listing's filters, taken once, and again when a reset's listing has ended. */
export const useLocalFilterState = (isCategory: boolean) => {
  const available = useAppSelector(getAvailableProductSearchFilters);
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
