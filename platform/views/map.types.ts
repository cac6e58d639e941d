import type { ReactNode, Ref } from 'react';
import type { ViewProps } from 'react-native';
import type { LatLng, Region } from 'react-native-maps';

export type { LatLng, Region };

export interface MapHandle {
  animateToRegion: (region: Region, milliseconds: number) => void;
}

export interface MapViewProps extends Pick<
  ViewProps,
  'accessibilityLabel' | 'onLayout' | 'style' | 'testID'
> {
  /** Holds the map there. */
  region?: Region;
  mapPadding?: Record<'top' | 'right' | 'bottom' | 'left', number>;
  minZoomLevel?: number;
  maxZoomLevel?: number;
  scrollEnabled?: boolean;
  zoomEnabled?: boolean;
  zoomTapEnabled?: boolean;
  mapType?: 'standard' | 'mutedStandard';
  customMapStyle?: { featureType?: string; elementType?: string; stylers: object[] }[];
  showsBuildings?: boolean;
  showsCompass?: boolean;
  showsMyLocationButton?: boolean;
  showsPointsOfInterests?: boolean;
  showsScale?: boolean;
  showsUserLocation?: boolean;
  toolbarEnabled?: boolean;
  initialRegion: Region;
  onMapReady?: () => void;
  /** At every step while it moves. */
  onRegionChange?: (region: Region) => void;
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
