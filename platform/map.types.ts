import type { ReactNode, Ref } from 'react';
import type { MapViewProps as LibraryProps, LatLng, Region } from 'react-native-maps';

export type { LatLng, Region };

export interface MapHandle {
  animateToRegion: (region: Region, milliseconds: number) => void;
}

export interface MapViewProps extends Pick<
  LibraryProps,
  | 'accessibilityLabel'
  | 'customMapStyle'
  | 'mapPadding'
  | 'mapType'
  | 'maxZoomLevel'
  | 'minZoomLevel'
  | 'onLayout'
  | 'region'
  | 'scrollEnabled'
  | 'showsBuildings'
  | 'showsCompass'
  | 'showsMyLocationButton'
  | 'showsPointsOfInterests'
  | 'showsScale'
  | 'showsUserLocation'
  | 'style'
  | 'testID'
  | 'toolbarEnabled'
  | 'zoomEnabled'
  | 'zoomTapEnabled'
> {
  initialRegion: Region;
  onMapReady?: () => void;
  /** Also once for the first region, after `onMapReady`. */
  onRegionChangeComplete?: (region: Region) => void;
  ref?: Ref<MapHandle>;
  /** Markers. */
  children?: ReactNode;
}

export interface MarkerProps {
  coordinate: LatLng;
  /** Its picture. */
  children: ReactNode;
  /** The point of the picture that stands on the place, in shares of its size. By default its middle. */
  anchor?: { x: number; y: number };
  onPress?: () => void;
  accessibilityLabel?: string;
  tracksViewChanges?: boolean;
  zIndex?: number;
  testID?: string;
}
