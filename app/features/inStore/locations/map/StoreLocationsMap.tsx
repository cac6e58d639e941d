import isEqual from 'fast-deep-equal';
import { useCallback, useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { getStatusBarOffset } from '#/core/helpers/screen';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { t } from '#/core/i18n/I18n';
import { CloseIconThicker } from '#/core/icons/CloseIconThicker';
import { HIT_SLOP } from '#/core/sharedComponents/buttons/hitSlop';
import { s, sizes } from '#/core/styles/tachyons';
import { MapView } from '#/platform/views/map';
import type { MapHandle } from '#/platform/views/map.types';
import { hasCoordinates } from '../hasCoordinates';
import { CALLOUT_LATITUDE_DELTA, CALLOUT_LONGITUDE_DELTA } from '../mapRegions';
import type { LocationStore, MapRegion, Point, SelectedStoreLocation } from '../types';
import { createCluster, getOnScreenMarkers, type MapFeature } from './clustering';
import { MapMarker } from './MapMarker';

interface Props {
  width: number;
  /** Where the map opens. */
  userLocation: MapRegion;
  storeLocations: readonly LocationStore[];
  selectedStoreLocation: SelectedStoreLocation;
  setSelectedStoreLocation: (selected: SelectedStoreLocation) => void;
  onMapMove: (region: MapRegion) => void;
  onMapClose: () => void;
}

const ANIMATION_MILLISECONDS = 200;
const PADDING = { top: 0, right: 0, bottom: 25, left: 0 };

const toMarker = ({ geometry: { coordinates }, properties }: MapFeature) => ({
  coordinate: { longitude: coordinates[0], latitude: coordinates[1] },
  ...('cluster' in properties
    ? { id: properties.cluster_id, count: properties.point_count, store: undefined }
    : { id: properties.store.location.id, count: 0, store: properties.store }),
});

export const StoreLocationsMap = ({
  width,
  userLocation,
  storeLocations,
  selectedStoreLocation,
  setSelectedStoreLocation,
  onMapMove,
  onMapClose,
}: Props) => {
  const map = useRef<MapHandle>(null);
  const [isMapReady, setIsMapReady] = useState(false);
  const [isMapLaidOut, setIsMapLaidOut] = useState(false);
  const [currentRegion, setCurrentRegion] = useState<MapRegion>();

  const index = useMemo(() => createCluster(storeLocations), [storeLocations]);
  const markers = useMemo(
    () => (isMapLaidOut ? getOnScreenMarkers(index, currentRegion).map(toMarker) : []),
    [index, currentRegion, isMapLaidOut],
  );

  const moveTo = ({ latitude, longitude }: Point, latitudeDelta: number, longitudeDelta: number) =>
    map.current?.animateToRegion(
      { latitude, longitude, latitudeDelta, longitudeDelta },
      ANIMATION_MILLISECONDS,
    );

  const showSelected = useEffectEvent(({ shouldZoom, storeLocation }: SelectedStoreLocation) => {
    if (!hasCoordinates(storeLocation)) return;
    if (shouldZoom) {
      moveTo(
        storeLocation,
        Math.min(userLocation.latitudeDelta, CALLOUT_LATITUDE_DELTA),
        Math.min(userLocation.longitudeDelta, CALLOUT_LONGITUDE_DELTA),
      );
    } else {
      const { latitudeDelta, longitudeDelta } = currentRegion ?? userLocation;
      moveTo(storeLocation, latitudeDelta, longitudeDelta);
    }
  });
  useEffect(() => showSelected(selectedStoreLocation), [selectedStoreLocation]);

  // One function for all markers and all drawings, so that a move of the map redraws none of them.
  const handlePress = useRef<(id: string | number) => void>(undefined);
  const markerPressed = useCallback((id: string | number) => handlePress.current?.(id), []);
  useLayoutEffect(() => {
    handlePress.current = id => {
      const marker = markers.find(shown => shown.id === id);
      if (!marker || !currentRegion) return;
      if (marker.store) {
        setSelectedStoreLocation({ shouldZoom: false, storeLocation: marker.store.location });
        return;
      }
      const zoom = index.getClusterExpansionZoom(Number(id));
      const { latitudeDelta, longitudeDelta } = currentRegion;
      moveTo(marker.coordinate, latitudeDelta / zoom, longitudeDelta / zoom);
    };
  });

  return (
    <View style={[s.flx_i, s.of_hidden, { width }]}>
      <TouchableOpacity
        accessibilityLabel={t('locations.map.close')}
        accessibilityRole="button"
        hitSlop={HIT_SLOP}
        onPress={onMapClose}
        style={[
          s.absolute,
          s.right_3,
          s.bg_white,
          { top: getStatusBarOffset() + sizes.mt3, zIndex: 1, padding: 12, borderRadius: 12 },
        ]}
        testID="storeLocationsClose"
      >
        <CloseIconThicker size={sizes.h1} />
      </TouchableOpacity>
      <MapView
        ref={map}
        accessibilityLabel={t('locations.map.label')}
        initialRegion={userLocation}
        mapPadding={PADDING}
        onLayout={() => setIsMapLaidOut(true)}
        onMapReady={() => setIsMapReady(true)}
        onRegionChangeComplete={region => {
          if (!isMapReady) return;
          onMapMove(region);
          setCurrentRegion(region);
        }}
        region={isMapReady && isMapLaidOut ? undefined : userLocation}
        showsCompass={false}
        showsMyLocationButton={false}
        showsPointsOfInterests={false}
        showsUserLocation
        style={[s.h_100, { width }]}
        testID="storeLocationsMap"
        toolbarEnabled={false}
      >
        {markers.map(({ id, coordinate, count, store }) => (
          <MapMarker
            key={store ? id : `cluster ${id}`}
            clusterPointCount={count}
            coordinate={coordinate}
            id={id}
            isCluster={!store}
            onPress={markerPressed}
            selected={!!store && isEqual(store.location, selectedStoreLocation.storeLocation)}
            storeName={store?.name ?? ''}
          />
        ))}
      </MapView>
    </View>
  );
};
