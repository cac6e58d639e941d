/*
 * Brings together the stores for the storefront row: it builds the category for the consumer's
 * country, requests its stores, and combines the listed ones with the sponsored ones. When the
 * storefront manager is in use, its list of ids narrows the listed stores first. In a country
 * without a category nothing is requested.
 */
import { useEffect, useMemo } from 'react';

import {
  STOREFRONT_ENTRYPOINT_CATEGORY_SLUG,
  STOREFRONT_ENTRYPOINT_CATEGROY_ID_BY_COUNTRY_CODE,
} from '#/core/config/shopDirectory';
import type { CountryCode } from '#/core/constants/regions';
import { t } from '#/core/i18n/I18n';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { listStorefrontStores } from '#/features/shopping/stores/actions';
import { withSponsoredFirst } from '#/features/shopping/stores/carousels/withSponsoredFirst';
import type { CategoryRecord } from '#/features/shopping/stores/categories/types';
import {
  getCategoryStores,
  getSponsoredStoresForCategory,
} from '#/features/shopping/stores/selectors';
import type { StoreRecord } from '#/features/shopping/stores/types';
import { isFetchDataFromStorefrontManager, storefrontEntryList } from '../selectors';

const getStorefrontCategory = (countryCode: CountryCode): CategoryRecord | undefined => {
  const id = STOREFRONT_ENTRYPOINT_CATEGROY_ID_BY_COUNTRY_CODE[countryCode];
  if (!id) return undefined;
  return {
    id,
    name: t('storefronts.entryPoint.title'),
    slug: STOREFRONT_ENTRYPOINT_CATEGORY_SLUG,
    position: 0,
    featuredStoresUrl: null,
    highlighted: false,
  };
};

/** The storefronts' category in the consumer's country, and the stores of it to offer. */
export const useStorefrontStores = () => {
  const dispatch = useAppDispatch();
  const countryCode = useAppSelector(getCountryCode);
  // Keeps one category object per country. A new one on each render would run the effect below,
  // and so the request, each time.
  const category = useMemo(() => getStorefrontCategory(countryCode), [countryCode]);
  useEffect(() => {
    if (category) dispatch(listStorefrontStores(category));
  }, [dispatch, category]);

  const listed = useAppSelector(getCategoryStores(category));
  const sponsored = useAppSelector(
    useMemo(() => getSponsoredStoresForCategory(category), [category]),
  );
  // Null means that there is no list to narrow by, which isn't the same as an empty list.
  const entries = useAppSelector(state =>
    isFetchDataFromStorefrontManager(state) ? storefrontEntryList(state) : null,
  );
  const stores = useMemo(() => {
    // Store ids are converted because the entries hold numbers: '20007' matches 20007. With null
    // entries each listed store stays, with an empty list none does. The sponsored stores don't
    // pass through this filter.
    const own = listed?.filter(store => entries?.some(({ id }) => id === Number(store.id)) ?? true);
    return withSponsoredFirst<StoreRecord>(sponsored, own);
  }, [listed, sponsored, entries]);
  return { category, stores };
};
