import { ownEntry } from '#/core/helpers/ownEntry';
import { getCurrentLocale } from '#/core/requests/context';
import { getStore } from '#/core/state/storeHolder';
import { getProductsOnBrowseActiveCategories } from './fieldSelectors';
import {
  getIsProductsDynamicRenderEnabled,
  getIsProductsOnBrowseEnabled,
  getIsProductsOnBrowseFilterEnabled,
  getIsProductsUseProductSearchEnabled,
} from './selectors';

const FULL_LOCALES = { us: 'en-US', au: 'en-AU', nz: 'en-NZ', uk: 'en-GB' };

export const isLocaleMatch = (listed?: string | null, current?: string | null) => {
  if (!listed || !current) return false;
  const locale = ownEntry<string>(FULL_LOCALES, current) ?? current;
  return listed === locale || listed === 'en' || locale === 'en';
};

export const isProductsOnBrowseEnabled = (slug?: string) => {
  const state = getStore().getState();
  if (getIsProductsDynamicRenderEnabled(state)) return true;
  if (!slug || !getIsProductsOnBrowseEnabled(state)) return false;
  return getProductsOnBrowseActiveCategories(state).some(
    ({ categorySlug, locale }) =>
      categorySlug === slug && isLocaleMatch(locale, getCurrentLocale()),
  );
};

export const isProductsUseProductSearchEnabled = () => {
  const state = getStore().getState();
  return getIsProductsDynamicRenderEnabled(state) && getIsProductsUseProductSearchEnabled(state);
};

export const isProductsOnBrowseFiltersEnabled = () => {
  const state = getStore().getState();
  return getIsProductsUseProductSearchEnabled(state) && getIsProductsOnBrowseFilterEnabled(state);
};
