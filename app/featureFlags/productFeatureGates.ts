import { getStore } from '../state/storeHolder';
import {
  getIsProductsOnBrowseFilterEnabled,
  getIsProductsUseProductSearchEnabled,
} from './selectors';

export const isProductsOnBrowseFiltersEnabled = () => {
  const state = getStore().getState();
  return getIsProductsUseProductSearchEnabled(state) && getIsProductsOnBrowseFilterEnabled(state);
};
