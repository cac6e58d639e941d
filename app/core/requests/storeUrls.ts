import { getCurrentLocale } from './context';
import { endpointBaseStores } from './servers';
import { toQuery } from './urlParts';

/** The two kinds of featured categories. */
export enum FeaturedCategoriesVersion {
  Featured = 'featured',
  Recommended = 'recommended',
}

/** Address in the store directory for the current locale. */
export const buildStoresUrl = (path: string, allLocales = false, version = 'v1') => {
  const cleaned = `${version}/${path}`.split('/').filter(Boolean).join('/');
  const separator = path.includes('?') ? '&' : '?';
  const locales = allLocales ? '&all_locales=true' : '';
  return `${endpointBaseStores()}${cleaned}${separator}locale=${getCurrentLocale()}${locales}`;
};

/** For paths that begin with their own version. */
export const buildVersionedStoresUrl = (path: string, allLocales = false) =>
  buildStoresUrl(path, allLocales, '');

export const buildStoresFilterQuery = (filters: readonly string[], sort: string) =>
  toQuery([['sort_by', sort], ...filters.map(name => [name, true] as const)]);

/** Narrows a store list to shops that take the single-use card. */
export const addGhostCardCapableParam = (isEnabled: boolean, isFirst = false) =>
  isEnabled ? `${isFirst ? '?' : '&'}single_use_payment_capable=true` : '';
