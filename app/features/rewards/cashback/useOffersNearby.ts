import { useEffect } from 'react';

import { useAppDispatch } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import {
  GEOCODE_LOCATION_REQUEST,
  INITIATE_USER_LOCATION_FLOW,
} from '#/features/inStore/locations/actions';
import { useUserGeoLocation } from '#/features/inStore/locations/useUserGeoLocation';
import { getCashbackOffersByLocationRoutine } from './actions';

const LOADING = [
  getCashbackOffersByLocationRoutine.REQUEST,
  GEOCODE_LOCATION_REQUEST,
  INITIATE_USER_LOCATION_FLOW,
];

/** Asks for the offers around the consumer, and again for each new place. Tells whether they are on their way. */
export const useOffersNearby = ({ start }: { start: boolean }) => {
  const dispatch = useAppDispatch();
  const { latitude, longitude } = useUserGeoLocation(start);

  useEffect(() => {
    if (latitude && longitude)
      dispatch(getCashbackOffersByLocationRoutine.request(latitude, longitude));
  }, [dispatch, latitude, longitude]);

  return useIsLoading(LOADING);
};
