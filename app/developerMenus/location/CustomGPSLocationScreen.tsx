import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDebouncedCallback } from 'use-debounce';

import { MapView, Marker } from '../../../platform/views/map';
import { getCountryCode } from '../../consumer/selectors';
import { MapMarkerIconFulfilled } from '../../icons/MapMarkerIconFulfilled';
import { updateUserLocation } from '../../locations/actions';
import { getFallbackLocation } from '../../locations/mapRegions';
import { getUserLocation } from '../../locations/selectors';
import type { MapRegion } from '../../locations/types';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { palette } from '../../styles/palette';
import { s } from '../../styles/tachyons';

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
