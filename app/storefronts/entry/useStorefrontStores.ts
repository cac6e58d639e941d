/*
 * Builds the storefront category for the consumer's country, requests its stores and returns the
 * ones to offer. The stores come from three selections: those listed for the category, the
 * sponsored ones and, when the storefront manager is the source, its entries. The entries narrow
 * the listed stores before the sponsored ones are joined in.
 */
import { useEffect, useMemo } from 'react';

import {
  STOREFRONT_ENTRYPOINT_CATEGORY_SLUG,
  STOREFRONT_ENTRYPOINT_CATEGROY_ID_BY_COUNTRY_CODE,
} from '../../config/shopDirectory';
import type { CountryCode } from '../../constants/regions';
import { getCountryCode } from '../../consumer/selectors';
import { t } from '../../i18n/I18n';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { listStorefrontStores } from '../../stores/actions';
import { withSponsoredFirst } from '../../stores/carousels/withSponsoredFirst';
import type { CategoryRecord } from '../../stores/categories/types';
import { getCategoryStores, getSponsoredStoresForCategory } from '../../stores/selectors';
import type { StoreRecord } from '../../stores/types';
import { isFetchDataFromStorefrontManager, storefrontEntryList } from '../selectors';

/**
 * A country without a configured id has no category, and then no stores are requested.
 */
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
  // The category is a new object each time it is built. Without the memo the effect below would
  // dispatch on every render.
  const category = useMemo(() => getStorefrontCategory(countryCode), [countryCode]);
  useEffect(() => {
    if (category) dispatch(listStorefrontStores(category));
  }, [dispatch, category]);

  const listed = useAppSelector(getCategoryStores(category));
  const sponsored = useAppSelector(
    useMemo(() => getSponsoredStoresForCategory(category), [category]),
  );
  // Null means that the entries don't limit the list, whereas an empty list lets no listed store
  // through.
  const entries = useAppSelector(state =>
    isFetchDataFromStorefrontManager(state) ? storefrontEntryList(state) : null,
  );
  const stores = useMemo(() => {
    // Store ids are converted before comparing: with an entry of id 12, store "12" stays and "13"
    // goes. Without entries the fallback of true keeps every store.
    const own = listed?.filter(store => entries?.some(({ id }) => id === Number(store.id)) ?? true);
    return withSponsoredFirst<StoreRecord>(sponsored, own);
  }, [listed, sponsored, entries]);
  return { category, stores };
};
