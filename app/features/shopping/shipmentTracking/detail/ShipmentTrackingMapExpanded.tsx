import { Dimensions, View } from 'react-native';
import { SvgXml } from 'react-native-svg';

import { isIOS } from '#/core/helpers/platform';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { MapView, Marker } from '#/platform/views/map';
import { MARKER_RENDERING } from '../renderings';

interface Props {
  shipmentLatitude: number | null;
  shipmentLongitude: number | null;
}

const { width, height } = Dimensions.get('window');

const LATITUDE_DELTA = 0.09;
const LONGITUDE_DELTA = (LATITUDE_DELTA * width) / height;
const ZOOM = isIOS ? 12 : 16;
const WITHOUT_PLACE_LABELS = [
  { featureType: 'poi', elementType: 'labels', stylers: [{ visibility: 'off' }] },
];

const box = { height: height / 4, borderRadius: 8, overflow: 'hidden' } as const;

export const ShipmentTrackingMapExpanded = ({
  shipmentLatitude: latitude,
  shipmentLongitude: longitude,
}: Props) =>
  latitude && longitude ? (
    <View style={box}>
      <MapView
        // A map stays where it was first shown: another place takes another map.
        key={`${latitude} ${longitude}`}
        customMapStyle={WITHOUT_PLACE_LABELS}
        initialRegion={{
          latitude,
          longitude,
          latitudeDelta: LATITUDE_DELTA,
          longitudeDelta: LONGITUDE_DELTA,
        }}
        mapType={isIOS ? 'mutedStandard' : 'standard'}
        maxZoomLevel={ZOOM}
        minZoomLevel={ZOOM}
        showsCompass={false}
        showsPointsOfInterests={false}
        showsScale={false}
        style={s.flx_i}
        testID="shipmentMap"
        zoomEnabled={false}
        zoomTapEnabled={false}
      >
        <Marker coordinate={{ latitude, longitude }} testID="shipmentMarker">
          <SvgXml xml={MARKER_RENDERING} />
        </Marker>
      </MapView>
    </View>
  ) : (
    <View style={[box, s.bg_gray96, s.jcc, s.ph4, s.pb3]}>
      <LMText I18nId="shipmentTracking.details.noLocation" style={[s.f6, s.gray40, s.tc]} />
    </View>
  );
