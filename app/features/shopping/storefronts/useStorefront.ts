/*
 * Starts the loading of one store's storefront and hands back what the state holds for it, null
 * until that store's data is there.
 */
import { useEffect } from 'react';

import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { fetchStorefrontFromStorefrontManager, fillCombinedStorefrontData } from './actions';
import {
  getStorefrontByStoreId,
  getStorefrontOfStore,
  isFetchDataFromStorefrontManager,
} from './selectors';

/** Loads a store's storefront from the manager or from the flag. */
export const useStorefront = (storeId: string) => {
  const dispatch = useAppDispatch();
  const isManaged = useAppSelector(isFetchDataFromStorefrontManager);
  // Left undefined while the manager is in charge, so the flag's entries cannot set off the effect
  // again.
  const entry = useAppSelector(state =>
    isManaged ? undefined : getStorefrontByStoreId(storeId)(state),
  );
  // With neither the manager nor an entry nothing is dispatched.
  useEffect(() => {
    if (isManaged) dispatch(fetchStorefrontFromStorefrontManager(storeId));
    else if (entry) dispatch(fillCombinedStorefrontData(entry));
  }, [dispatch, isManaged, entry, storeId]);
  return useAppSelector(getStorefrontOfStore(storeId));
};
