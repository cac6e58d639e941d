import { useImperativeHandle, useRef } from 'react';
import LibraryMap, { Marker as LibraryMarker } from 'react-native-maps';

import type { MapViewProps, MarkerProps } from './map.types';

const CENTRE = { x: 0.5, y: 0.5 };

export const MapView = ({ ref, ...props }: MapViewProps) => {
  const map = useRef<LibraryMap>(null);
  useImperativeHandle(ref, () => ({
    animateToRegion: (region, milliseconds) => map.current?.animateToRegion(region, milliseconds),
  }));
  return <LibraryMap {...props} ref={map} />;
};

export const Marker = (props: MarkerProps) => <LibraryMarker anchor={CENTRE} {...props} />;
