import { useEffect } from 'react';

import { GEOCODE_LOCATION_REQUEST, INITIATE_USER_LOCATION_FLOW } from '../locations/actions';
import { useUserGeoLocation } from '../locations/useUserGeoLocation';
import { useAppDispatch } from '../state/hooks';
import { useIsLoading } from '../state/loading/useIsLoading';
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
