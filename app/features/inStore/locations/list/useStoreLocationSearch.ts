import { useEffect, useMemo, useRef, useState } from 'react';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import { getActiveStoreFilters } from '#/features/shopping/stores/selectors';
import {
  INITIATE_USER_LOCATION_FLOW,
  initialUserLocationFlow,
  listStoreLocationsWithFilters,
} from '../actions';
import { latitudeToKms } from '../distance';
import { getLocationFilter } from '../getLocationFilter';
import { ASPECT_RATIO } from '../mapRegions';
import { getChosenPlace, getIsFetching, getLocations, getUserLocation } from '../selectors';
import type { MapRegion } from '../types';

interface StoreLocationQuery {
  filters: readonly string[];
  categorySlug: string;
  searchQuery: string;
}

const PLACE_LATITUDE_DELTA = 0.09;

const differs = (one: number, other: number) => one.toPrecision(6) !== other.toPrecision(6);

/** Keeps the store locations around the chosen place or the consumer, or where the map was moved. */
export const useStoreLocationSearch = ({
  filters,
  categorySlug,
  searchQuery,
}: StoreLocationQuery) => {
  const dispatch = useAppDispatch();
  const place = useAppSelector(getChosenPlace);
  const userLocation = useAppSelector(getUserLocation);
  const hasOfferFilter = useAppSelector(state =>
    getActiveStoreFilters(state).includes('has_offer'),
  );
  const isListing = useAppSelector(getIsFetching);
  const hasFailed = useAppSelector(state => Boolean(getLocations(state).errorMessage));
  const isLocating = useIsLoading(INITIATE_USER_LOCATION_FLOW);
  const [hasMovedRegion, setHasMovedRegion] = useState(false);
  const nextUserLocation = useRef<MapRegion>(undefined);

  const baseRegion = useMemo(
    () =>
      place
        ? {
            latitude: place.latitude,
            longitude: place.longitude,
            latitudeDelta: PLACE_LATITUDE_DELTA,
            longitudeDelta: PLACE_LATITUDE_DELTA * ASPECT_RATIO,
          }
        : userLocation,
    [place, userLocation],
  );

  const fetchStoreLocations = (region: MapRegion, reset = false) => {
    const where = getLocationFilter({
      ...region,
      searchRadius: latitudeToKms(region.latitudeDelta),
    });
    const parts = [...filters, ...where, `has_in_store_offer=${hasOfferFilter}`];
    dispatch(listStoreLocationsWithFilters(parts, categorySlug, reset, '', searchQuery));
  };

  const start = useEffectEvent(() => {
    if (baseRegion) fetchStoreLocations(baseRegion, true);
    else dispatch(initialUserLocationFlow());
  });
  // As a text, because a new list with the same filters is no reason to ask again.
  const question = JSON.stringify([filters, categorySlug, searchQuery, hasOfferFilter]);
  useEffect(() => start(), [baseRegion, question]);

  const searchThisArea = () => {
    const region = nextUserLocation.current ?? baseRegion;
    if (region) fetchStoreLocations(region);
    setHasMovedRegion(false);
  };

  return {
    baseRegion,
    isFetching: isListing || isLocating,
    /** After a failure. */
    retry: hasFailed ? searchThisArea : undefined,
    hasMovedRegion,
    onMapMove: (region: MapRegion) => {
      const last = nextUserLocation.current;
      if (last) {
        if (!differs(region.latitude, last.latitude) || !differs(region.longitude, last.longitude))
          return;
        setHasMovedRegion(true);
      }
      nextUserLocation.current = region;
    },
    searchThisArea,
  };
};
