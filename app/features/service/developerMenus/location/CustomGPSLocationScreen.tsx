import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDebouncedCallback } from 'use-debounce';

import { MapMarkerIconFulfilled } from '#/core/icons/MapMarkerIconFulfilled';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { updateUserLocation } from '#/features/inStore/locations/actions';
import { getFallbackLocation } from '#/features/inStore/locations/mapRegions';
import { getUserLocation } from '#/features/inStore/locations/selectors';
import type { MapRegion } from '#/features/inStore/locations/types';
import { MapView, Marker } from '#/platform/views/map';

const PAUSE = 500;
const PIN_TIP = { x: 0.5, y: 1 };

/** Where the map comes to rest is where the in-store features take the consumer to be. */
export const CustomGPSLocationScreen = () => {
  const dispatch = useAppDispatch();
  const userLocation = useAppSelector(getUserLocation);
  const countryCode = useAppSelector(getCountryCode);
  const [start] = useState(() => userLocation ?? getFallbackLocation(countryCode));
  const [region, setRegion] = useState(start);

  const holdAfterPause = useDebouncedCallback((next: MapRegion) => {
    setRegion(next);
    dispatch(updateUserLocation(next));
  }, PAUSE);

  return (
    <View style={[s.flx_i, s.jcc, s.bg_white]}>
      <MapView
        accessibilityLabel="Map"
        initialRegion={start}
        onRegionChange={next => holdAfterPause(next)}
        showsCompass={false}
        showsPointsOfInterests={false}
        showsUserLocation
        style={styles.map}
        testID="customLocationMap"
      >
        <Marker anchor={PIN_TIP} coordinate={region} testID="customLocationMarker">
          <MapMarkerIconFulfilled color={palette.fireRed} size={36} />
        </Marker>
      </MapView>
    </View>
  );
};

const styles = StyleSheet.create({ map: { width: '100%', height: 400 } });
