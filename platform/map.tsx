/*
 * Passes the app's map props straight to react-native-maps.
 */
import LibraryMap, { Marker as LibraryMarker } from 'react-native-maps';

import type { MapViewProps, MarkerProps } from './map.types';

const CENTRE = { x: 0.5, y: 0.5 };

export const MapView = (props: MapViewProps) => <LibraryMap {...props} />;

/**
 * The spread comes last, so an anchor among the props replaces the middle.
 */
export const Marker = (props: MarkerProps) => <LibraryMarker anchor={CENTRE} {...props} />;
