/*
 * Draws a still map in the browser. `MapView` waits for its measured size, then `Surface` works
 * out the zoom and centre from the first region, draws `MapPlane` behind, and hands its markers a
 * function through context that turns a coordinate into a position on the view.
 */
import { createContext, use, useState } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';

import type { LatLng, MapViewProps, MarkerProps } from './map.types';
import { MapPlane } from './mapPlane.web';
import { type Point, project, zoomOf } from './mapProjection.web';

const PlaceOnMap = createContext<((place: LatLng) => Point) | undefined>(undefined);

const styles = StyleSheet.create({
  map: { overflow: 'hidden' },
  // Without a size of its own, so that the picture overflows it evenly.
  marker: {
    position: 'absolute',
    width: 0,
    height: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

const Surface = ({
  initialRegion,
  minZoomLevel = 0,
  maxZoomLevel = 20,
  children,
  size: { width, height },
}: MapViewProps & { size: LayoutRectangle }) => {
  // State keeps the first region, so a later change of the prop doesn't move the map.
  const [region] = useState(initialRegion);
  // A region 0.01 degrees wide on a map of 400 points gives zoom 15.78; the result is then held
  // between the two limits.
  const zoom = Math.min(Math.max(zoomOf(region, width), minZoomLevel), maxZoomLevel);
  const centre = project(region, zoom);
  // Both points must be projected at the same zoom. The centre lands on the middle of the view; a
  // place 30 points east of it on a map 400 wide gets x = 230.
  const placeOnMap = (place: LatLng) => {
    const { x, y } = project(place, zoom);
    return { x: x - centre.x + width / 2, y: y - centre.y + height / 2 };
  };
  return (
    <PlaceOnMap value={placeOnMap}>
      <View aria-hidden style={StyleSheet.absoluteFill}>
        <MapPlane centre={centre} height={height} width={width} />
      </View>
      {children}
    </PlaceOnMap>
  );
};

/** A drawn plane with its markers in their true places. It can't be dragged or zoomed. */
export const MapView = (props: MapViewProps) => {
  const [size, setSize] = useState<LayoutRectangle>();
  return (
    <View
      onLayout={event => setSize(event.nativeEvent.layout)}
      style={[styles.map, props.style]}
      testID={props.testID}
    >
      {size?.width ? <Surface {...props} size={size} /> : null}
    </View>
  );
};

/**
 * Outside a `MapView` the context holds no function, and the marker draws nothing.
 */
export const Marker = ({ coordinate, children, testID }: MarkerProps) => {
  const point = use(PlaceOnMap)?.(coordinate);
  return point ? (
    <View style={[styles.marker, { left: point.x, top: point.y }]}>
      <View testID={testID}>{children}</View>
    </View>
  ) : null;
};
