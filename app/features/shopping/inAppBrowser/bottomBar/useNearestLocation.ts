import { useEffect, useMemo } from 'react';

import { getCurrentLocale } from '#/core/requests/context';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { listStoreLocationsWithFilters } from '#/features/inStore/locations/actions';
import { getLocationFilter } from '#/features/inStore/locations/getLocationFilter';
import { getLocationCollection, getSearchLocation } from '#/features/inStore/locations/selectors';
import { doLocationStoresSorted } from '#/features/inStore/locations/shapeLocations';

export const SEARCH_RADIUS = 80;

/** The store's location that is nearest to the consumer; asked for while `isWanted` and none is held. */
export const useNearestLocation = (storeId: string, isWanted: boolean) => {
  const dispatch = useAppDispatch();
  const items = useAppSelector(state => getLocationCollection(state, storeId)?.items);
  const { latitude, longitude } = useAppSelector(getSearchLocation) ?? {};

  const nearest = useMemo(() => {
    const ids = Object.entries(items ?? {})
      .filter(([, item]) => String(item?.relationships?.store?.data?.id) === storeId)
      .map(([id]) => id);
    return doLocationStoresSorted(items ?? {}, ids, {}).at(0)?.location;
  }, [items, storeId]);

  const isMissing = isWanted && !nearest;
  useEffect(() => {
    if (!isMissing || !latitude || !longitude) return;
    const filters = [
      `by_store[store_id]=${storeId}`,
      `locale=${getCurrentLocale()}`,
      'per_page=1',
      ...getLocationFilter({ latitude, longitude, searchRadius: SEARCH_RADIUS }),
    ];
    dispatch(listStoreLocationsWithFilters(filters, '', true, storeId));
  }, [dispatch, isMissing, latitude, longitude, storeId]);

  return nearest;
};
