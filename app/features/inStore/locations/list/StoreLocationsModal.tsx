import { useCallback, useDeferredValue, useRef, useState } from 'react';
import { type FlatList, useWindowDimensions, View } from 'react-native';

import { navigateToLumoraCard } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { StoreLocationsMap } from '../map/StoreLocationsMap';
import { getCollectionLocationStores } from '../selectors';
import type { LocationStore, SelectedStoreLocation } from '../types';
import { MapBanner } from './MapBanner';
import { StoreLocationsList } from './StoreLocationsList';
import { useStoreLocationSearch } from './useStoreLocationSearch';

export interface StoreLocationsParams {
  /** Query parts that go with every request. A link has a text here, which counts as none. */
  filters?: readonly string[] | string;
  categorySlug?: string;
  searchQuery?: string;
  selectLocationsOnly?: boolean;
  /** The store's. */
  name?: string;
  fromDeepLink?: boolean;
  /** Closing goes back to whichever tab opened it, so this isn't read. */
  fromWalletTab?: boolean;
}

const MAP_SHARE_OF_HEIGHT = 0.85;
const NO_STORES: LocationStore[] = [];

export const StoreLocationsModal = ({
  filters = [],
  categorySlug = '',
  searchQuery = '',
  selectLocationsOnly = false,
  name = '',
  fromDeepLink = false,
}: StoreLocationsParams) => {
  const { width, height } = useWindowDimensions();
  const goBack = useGoBack();
  const list = useRef<FlatList<LocationStore>>(null);
  const storeLocations = useAppSelector(getCollectionLocationStores);
  // The map's first drawing has no points, so that the modal opens at once.
  const mapStores = useDeferredValue(storeLocations, NO_STORES);
  const [selected, setSelected] = useState<SelectedStoreLocation>({ shouldZoom: false });
  const { baseRegion, isFetching, retry, hasMovedRegion, onMapMove, searchThisArea } =
    useStoreLocationSearch({
      filters: typeof filters === 'string' ? [] : filters,
      categorySlug,
      searchQuery,
    });

  const showMap = useCallback(
    () => list.current?.scrollToOffset({ offset: 0, animated: true }),
    [],
  );
  const onStoreLocationSelected = useCallback(
    (next: SelectedStoreLocation) => {
      setSelected(next);
      showMap();
    },
    [showMap],
  );
  const searchAgain = () => {
    searchThisArea();
    showMap();
  };
  const onMapClose = () =>
    fromDeepLink ? NavigationService.dispatch(navigateToLumoraCard()) : goBack();

  return (
    <View style={[s.flx_i, s.bg_white, s.of_hidden]}>
      {baseRegion ? (
        <StoreLocationsList
          flatListRef={list}
          headerComponent={
            <StoreLocationsMap
              onMapClose={onMapClose}
              onMapMove={onMapMove}
              selectedStoreLocation={selected}
              setSelectedStoreLocation={onStoreLocationSelected}
              storeLocations={mapStores}
              userLocation={baseRegion}
              width={width}
            />
          }
          headerHeight={Math.round(MAP_SHARE_OF_HEIGHT * height)}
          isFetching={isFetching}
          mapBanner={
            retry && !hasMovedRegion ? null : (
              <MapBanner
                hasMovedRegion={hasMovedRegion}
                isFetching={isFetching}
                onPress={searchAgain}
                storeLocationsLength={storeLocations.length}
              />
            )
          }
          name={name}
          onRetry={retry}
          selectedLocationsOnly={selectLocationsOnly}
          selectedStoreLocation={selected}
          setSelectedStoreLocation={onStoreLocationSelected}
          storeLocations={storeLocations}
        />
      ) : (
        <View style={[s.flx_i, s.aic, s.jcc]}>
          <LMActivityIndicator />
        </View>
      )}
    </View>
  );
};
