import { useEffect } from 'react';

import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { initialUserLocationFlow } from './actions';
import { getSearchLocation } from './selectors';
import type { Point } from './types';

/** Where to look for stores. With `start`, finds the consumer's position while no place is known. */
export const useUserGeoLocation = (start = true): Partial<Point> => {
  const dispatch = useAppDispatch();
  const location = useAppSelector(getSearchLocation);

  useEffect(() => {
    if (start && !location) dispatch(initialUserLocationFlow());
  }, [dispatch, location, start]);

  return { latitude: location?.latitude, longitude: location?.longitude };
};
