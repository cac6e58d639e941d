import type { ReactNode } from 'react';
import type { MapViewProps as LibraryProps, LatLng, Region } from 'react-native-maps';

export type { LatLng, Region };

export interface MapViewProps extends Pick<
  LibraryProps,
  | 'customMapStyle'
  | 'mapType'
  | 'maxZoomLevel'
  | 'minZoomLevel'
  | 'showsCompass'
  | 'showsPointsOfInterests'
  | 'showsScale'
  | 'style'
  | 'testID'
  | 'zoomEnabled'
  | 'zoomTapEnabled'
> {
  initialRegion: Region;
  /** Markers. */
  children?: ReactNode;
}

export interface MarkerProps {
  coordinate: LatLng;
  /** Its picture, centred on the place. */
  children: ReactNode;
  testID?: string;
}
