import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

import { useAppDispatch } from '#/core/state/hooks';
import { openSearchPlace } from './shopAndInStore';
import type { SearchPlace } from './types';

/** Brings back the search and the filters of a place, before one of its screens is drawn that comes on show. */
export const useSearchPlace = (place: SearchPlace) => {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  useLayoutEffect(() => {
    if (isFocused) dispatch(openSearchPlace(place));
  }, [dispatch, isFocused, place]);
};
