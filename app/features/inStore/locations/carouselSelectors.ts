import isEqual from 'fast-deep-equal';
import { createSelector, lruMemoize } from 'reselect';

import { RECOMMENDED_IN_STORE_CATEGORY_SLUG } from '#/core/config/shopDirectory';
import { t } from '#/core/i18n/I18n';
import type { RootState } from '#/core/state/types';
import { getRecommendedInStoreStores, getStoreItems } from '#/features/shopping/stores/selectors';
import type { StoreRecord } from '#/features/shopping/stores/types';
import { getInStoreCarousels, getInStoreUniqueCarousel, getLocationCollection } from './selectors';
import { getUniqSortedLocationStores } from './shapeLocations';
import type { InStoreCarousel } from './types';

const recommendedCarousels = (stores: StoreRecord[]): InStoreCarousel[] =>
  stores.length === 0
    ? []
    : [
        {
          collectionKey: 'recommended',
          categorySlug: RECOMMENDED_IN_STORE_CATEGORY_SLUG,
          includeOffer: false,
          title: t('stores.inStoreRecommendedNearby'),
          stores,
        },
      ];

export const getInStoreCarouselsWithRecommended = createSelector(
  [getRecommendedInStoreStores, getInStoreUniqueCarousel, getInStoreCarousels],
  (recommended, services, carousels) => [
    ...recommendedCarousels(recommended),
    ...(services ? [services] : []),
    ...carousels,
  ],
  // The stores are asked for again at the same place.
  { memoize: lruMemoize, memoizeOptions: { resultEqualityCheck: isEqual } },
);

const getLocationForCategories = (state: RootState, definitions: readonly InStoreCarousel[]) =>
  definitions.map(category => ({
    locationStores: getLocationCollection(state, category.collectionKey),
    category,
  }));

export const getInStoreLegacyCarousels = createSelector(
  [getRecommendedInStoreStores, getLocationForCategories, getStoreItems],
  (recommended, collections, stores): InStoreCarousel[] => [
    ...recommendedCarousels(recommended),
    ...collections.map(
      ({ category, locationStores: { items = {}, fetchedCollectionIds = [] } = {} }) => ({
        ...category,
        stores: getUniqSortedLocationStores(items, fetchedCollectionIds, stores),
      }),
    ),
  ],
  // `getLocationForCategories` makes a new list at every call.
  { memoize: lruMemoize, memoizeOptions: isEqual, devModeChecks: { inputStabilityCheck: 'never' } },
);
