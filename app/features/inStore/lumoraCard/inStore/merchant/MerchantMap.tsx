/*
 * Draws a still map with one marker at the given point, hidden from screen readers. The point sets
 * only the initial region, so a later change of coordinates moves the marker but does not recentre
 * the map.
 */
import { View, type ViewStyle } from 'react-native';

import { isIOS } from '#/core/helpers/platform';
import { MapMarkerIconFulfilled } from '#/core/icons/MapMarkerIconFulfilled';
import { LMSeparator } from '#/core/sharedComponents/text/LMSeparator';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import {
  MERCHANT_LATITUDE_DELTA,
  MERCHANT_LONGITUDE_DELTA,
} from '#/features/inStore/locations/mapRegions';
import type { Point } from '#/features/inStore/locations/types';
import { MapView, Marker } from '#/platform/views/map';

/**
 * The height of 120 holds the 119 of the map plus the thin separator under it; change the two
 * together. The hidden overflow clips the map to the rounded top corners.
 */
export const mapRow: ViewStyle[] = [s.br3, s.br__top, s.of_hidden, { height: 120 }];

/**
 * Hides the labels of points of interest through the map's custom style, alongside the
 * showsPointsOfInterests prop below.
 */
const WITHOUT_PLACE_LABELS = [
  { featureType: 'poi', elementType: 'labels', stylers: [{ visibility: 'off' }] },
];

/** A picture of the place: a finger on it scrolls the page. */
export const MerchantMap = ({ latitude, longitude }: Point) => (
  <View aria-hidden pointerEvents="none" style={mapRow} testID="merchantMap">
    <MapView
      customMapStyle={WITHOUT_PLACE_LABELS}
      initialRegion={{
        latitude,
        longitude,
        latitudeDelta: MERCHANT_LATITUDE_DELTA,
        longitudeDelta: MERCHANT_LONGITUDE_DELTA,
      }}
      mapType={isIOS ? 'mutedStandard' : 'standard'}
      showsBuildings={false}
      showsCompass={false}
      showsPointsOfInterests={false}
      showsScale={false}
      style={{ height: 119 }}
      zoomEnabled={false}
      zoomTapEnabled={false}
    >
      <Marker coordinate={{ latitude, longitude }}>
        <MapMarkerIconFulfilled color={palette.black} size={32} />
      </Marker>
    </MapView>
    <LMSeparator color={palette.gray80} height={0.5} />
  </View>
);
