import { useCallback, useEffect, useMemo } from 'react';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { getIsInStoreChangeCarouselsEnabled } from '#/core/featureFlags/selectors';
import { action } from '#/core/state/actions';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import { createRequestStatusSelector } from '#/core/state/requestStatus/selectors';
import type { RootState } from '#/core/state/types';
import { getCountryCode } from '#/features/account/consumer/selectors';
import {
  GEOCODE_LOCATION_REQUEST,
  GET_IN_STORE_CATEGORIES_REQUEST,
  INITIATE_USER_LOCATION_FLOW,
  LIST_MULTI_LOCATIONS_REQUEST,
} from '#/features/inStore/locations/actions';
import {
  getInStoreCarouselsWithRecommended,
  getInStoreLegacyCarousels,
} from '#/features/inStore/locations/carouselSelectors';
import { getInStoreCarouselCategoryList } from '#/features/inStore/locations/getInStoreCarouselCategoryList';
import {
  getAreStoresKnown,
  getLocationCollection,
  getOwnPositionChoices,
  getSelectedLocation,
} from '#/features/inStore/locations/selectors';
import type { InStoreCarousel } from '#/features/inStore/locations/types';
import { getRecommendedInStoreStores } from '#/features/shopping/stores/selectors';

const LOCATING = [GEOCODE_LOCATION_REQUEST, INITIATE_USER_LOCATION_FLOW];
const LISTING = [...LOCATING, LIST_MULTI_LOCATIONS_REQUEST, GET_IN_STORE_CATEGORIES_REQUEST];

const NONE: never[] = [];

const getHasRecommended = (state: RootState) => getRecommendedInStoreStores(state).length > 0;

const getCarouselsStatus = createRequestStatusSelector('GET_IN_STORE_CAROUSELS');

const getHasFailed = (state: RootState, categoryList: InStoreCarousel[]) =>
  getIsInStoreChangeCarouselsEnabled(state)
    ? Boolean(getCarouselsStatus(state)?.hasFailed)
    : categoryList.some(
        ({ collectionKey }) => getLocationCollection(state, collectionKey)?.errorMessage,
      );

export type Nearby = ReturnType<typeof useNearbyStores>;

/**
 * Asks for the stores around the consumer, and again for each place that they choose. Those that are known stay on show
 * meanwhile; others appear once every answer is there.
 */
export const useNearbyStores = () => {
  const dispatch = useAppDispatch();
  const selectedLocation = useAppSelector(getSelectedLocation);
  const ownPositionChoices = useAppSelector(getOwnPositionChoices);
  const countryCode = useAppSelector(getCountryCode);
  const categoryList = useMemo(() => getInStoreCarouselCategoryList(countryCode), [countryCode]);
  const areKnown = useAppSelector(getAreStoresKnown);
  const isLocating = useIsLoading(areKnown ? NONE : LOCATING, areKnown);
  const isLoading = useIsLoading(areKnown ? NONE : LISTING, areKnown);
  const hasRecommended = useAppSelector(getHasRecommended);
  const carousels = useAppSelector((state): readonly InStoreCarousel[] => {
    if (isLoading) return NONE;
    return getIsInStoreChangeCarouselsEnabled(state)
      ? getInStoreCarouselsWithRecommended(state)
      : getInStoreLegacyCarousels(state, categoryList);
  });

  const hasFailed = useAppSelector(state => getHasFailed(state, categoryList));

  const load = useCallback(
    () => dispatch(action(LIST_MULTI_LOCATIONS_REQUEST, { categoryList, selectedLocation })),
    [dispatch, categoryList, selectedLocation],
  );
  // Also each time that the consumer's own position is chosen: it may be another.
  useEffect(() => void load(), [load, ownPositionChoices]);

  useEffect(() => {
    if (hasRecommended) {
      amplitudeClient.logEvent(analyticsEventNames.IN_STORE_RECOMMENDATION_CAROUSEL_VIEW);
    }
  }, [hasRecommended]);

  const noNearbyStore = !isLoading && carousels.every(({ stores }) => stores.length === 0);
  return { carousels, isLoading, isLocating, noNearbyStore, retry: hasFailed ? load : undefined };
};
