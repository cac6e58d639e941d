/*
 * Loads the in-store carousels for a place and reports how far that loading has come. An effect
 * dispatches the request, the answer comes back through the store, and the selectors turn it into
 * carousels. The flags that are returned are worked out on each render from those carousels and
 * from the loading state, so nothing is kept locally.
 */
import { useEffect } from 'react';

import { analyticsEventNames } from '../../analytics/eventNames';
import { amplitudeClient } from '../../analytics/facade';
import { RECOMMENDED_IN_STORE_CATEGORY_SLUG } from '../../config/shopDirectory';
import { getCountryCode } from '../../consumer/selectors';
import { getIsInStoreChangeCarouselsEnabled } from '../../featureFlags/selectors';
import {
  GEOCODE_LOCATION_REQUEST,
  GET_IN_STORE_CATEGORIES_REQUEST,
  INITIATE_USER_LOCATION_FLOW,
  LIST_MULTI_LOCATIONS_REQUEST,
} from '../../locations/actions';
import {
  getInStoreCarouselsWithRecommended,
  getInStoreLegacyCarousels,
} from '../../locations/carouselSelectors';
import { getInStoreCarouselCategoryList } from '../../locations/getInStoreCarouselCategoryList';
import { getSelectedLocation } from '../../locations/selectors';
import { action } from '../../state/actions';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { useIsLoading } from '../../state/loading/useIsLoading';

const LOCATING = [GEOCODE_LOCATION_REQUEST, INITIATE_USER_LOCATION_FLOW];
/**
 * Contains LOCATING, so whenever isLocating is true because of one of those requests, isLoading
 * covers it too.
 */
const LISTING = [...LOCATING, LIST_MULTI_LOCATIONS_REQUEST, GET_IN_STORE_CATEGORIES_REQUEST];

export type Nearby = ReturnType<typeof useNearbyStores>;

/** Asks for the stores around the consumer, and again for each place that they choose. */
export const useNearbyStores = () => {
  const dispatch = useAppDispatch();
  const selectedLocation = useAppSelector(getSelectedLocation);
  const categoryList = getInStoreCarouselCategoryList(useAppSelector(getCountryCode));
  // The feature flag picks the selector inside one useAppSelector call, which keeps the number of
  // hooks the same when the flag changes.
  const carousels = useAppSelector(state =>
    getIsInStoreChangeCarouselsEnabled(state)
      ? getInStoreCarouselsWithRecommended(state)
      : getInStoreLegacyCarousels(state, categoryList),
  );
  const isLocating = useIsLoading(LOCATING);
  const isLoading = useIsLoading(LISTING);
  const hasRecommended = carousels.some(
    ({ categorySlug }) => categorySlug === RECOMMENDED_IN_STORE_CATEGORY_SLUG,
  );

  // Dependencies are compared by reference: a categoryList rebuilt on every render would send the
  // request on every render.
  useEffect(() => {
    dispatch(action(LIST_MULTI_LOCATIONS_REQUEST, { categoryList, selectedLocation }));
  }, [dispatch, categoryList, selectedLocation]);

  // Depends on the boolean and not on the carousels, so a refreshed list that still has the
  // recommended one logs no second view.
  useEffect(() => {
    if (hasRecommended) {
      amplitudeClient.logEvent(analyticsEventNames.IN_STORE_RECOMMENDATION_CAROUSEL_VIEW);
    }
  }, [hasRecommended]);

  // An empty list passes every(), so no carousels at all also counts as no store nearby, but only
  // once loading is over.
  const noNearbyStore = !isLoading && carousels.every(({ stores }) => stores.length === 0);
  return { carousels, isLoading, isLocating, noNearbyStore };
};
