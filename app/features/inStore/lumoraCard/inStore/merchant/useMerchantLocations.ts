import { useCallback, useEffect, useMemo } from 'react';

import { getIsInStoreMerchantGoogleInfoEnabled } from '#/core/featureFlags/selectors';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import {
  GEOCODE_LOCATION_REQUEST,
  INITIATE_USER_LOCATION_FLOW,
  initialUserLocationFlow,
  LIST_LOCATION_PLACE_DETAILS_REQUEST,
  LIST_LOCATIONS_REQUEST,
  listLocationPlaceDetails,
  listStoreLocationsWithFilters,
} from '#/features/inStore/locations/actions';
import { getLocationFilter } from '#/features/inStore/locations/getLocationFilter';
import { getLocationCollection, getSearchPoint } from '#/features/inStore/locations/selectors';
import { doLocationStoresSorted } from '#/features/inStore/locations/shapeLocations';
import { getStoreItems } from '#/features/shopping/stores/selectors';
import type { StoreRecord } from '#/features/shopping/stores/types';
import { MAX_OTHER_LOCATIONS } from './StoreLocationList';

const FINDING = [LIST_LOCATIONS_REQUEST, INITIATE_USER_LOCATION_FLOW, GEOCODE_LOCATION_REQUEST];
const FINDING_WITH_DETAILS = [...FINDING, LIST_LOCATION_PLACE_DETAILS_REQUEST];

/** The main one is where the consumer found the store, else the nearest. */
const useHeldLocations = ({ id, location: foundAt }: StoreRecord, collectionKey: string) => {
  const collection = useAppSelector(state => getLocationCollection(state, collectionKey));
  const stores = useAppSelector(getStoreItems);
  return useMemo(() => {
    const { items = {}, fetchedCollectionIds = [] } = collection ?? {};
    const ids = fetchedCollectionIds.filter(
      locationId => String(items[locationId]?.relationships?.store?.data?.id) === id,
    );
    const all = doLocationStoresSorted(items, ids, stores);
    const main = foundAt ? all.find(({ location }) => location.id === foundAt.id) : all.at(0);
    return {
      mainLocation: main?.location,
      otherLocations: all.filter(entry => entry !== main).slice(0, MAX_OTHER_LOCATIONS),
    };
  }, [collection, stores, id, foundAt]);
};

/** Finds the consumer, then the store's locations around them, then the main one's details. */
export const useMerchantLocations = (
  store: StoreRecord,
  collectionName: string,
  isServicesMode: boolean,
) => {
  const dispatch = useAppDispatch();
  const showsDetails = useAppSelector(getIsInStoreMerchantGoogleInfoEnabled);
  const isLoading = useIsLoading(showsDetails ? FINDING_WITH_DETAILS : FINDING);
  const position = useAppSelector(getSearchPoint);

  // The effects follow plain values: a record that is merely new would ask again and again.
  const isLocated = Boolean(position);
  const { latitude, longitude } = position ?? {};
  const storeId = store.id;
  // Which locations are nearest, and how far, holds only for the point that they were asked for.
  const collectionKey = `${collectionName}@${latitude},${longitude}`;
  const { mainLocation, otherLocations } = useHeldLocations(store, collectionKey);
  const { isFetching = true, errorMessage } =
    useAppSelector(state => getLocationCollection(state, collectionKey)) ?? {};
  const mainId = mainLocation?.id;

  useEffect(() => {
    if (!isLocated) dispatch(initialUserLocationFlow());
  }, [dispatch, isLocated]);

  const list = useCallback(() => {
    if (!latitude || !longitude) return;
    const filters = [
      `by_store[store_id]=${encodeURIComponent(storeId)}`,
      ...getLocationFilter({ latitude, longitude }),
    ];
    dispatch(listStoreLocationsWithFilters(filters, '', true, collectionKey));
  }, [dispatch, latitude, longitude, storeId, collectionKey]);
  useEffect(() => {
    if (!mainId) list();
  }, [mainId, list]);

  useEffect(() => {
    if (showsDetails && mainId)
      dispatch(listLocationPlaceDetails(storeId, mainId, isServicesMode ? 'atmosphere=true' : ''));
  }, [dispatch, showsDetails, storeId, mainId, isServicesMode]);

  return {
    mainLocation,
    otherLocations,
    isLoading: isLoading || isFetching,
    /** After a failure. */
    retry: errorMessage ? list : undefined,
  };
};
