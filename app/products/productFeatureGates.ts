/*
 * Reads two flags straight from the store at call time, outside React, and passes when both are
 * on.
 */
import {
  getIsProductsOnBrowseFilterEnabled,
  getIsProductsUseProductSearchEnabled,
} from '../featureFlags/selectors';
import { getStore } from '../shell/storeHolder';

export const isProductsOnBrowseFiltersEnabled = () => {
  const state = getStore().getState();
  return getIsProductsUseProductSearchEnabled(state) && getIsProductsOnBrowseFilterEnabled(state);
};
