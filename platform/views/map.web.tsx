import { use, useState } from 'react';
import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native';

import { canReadPosition, readPosition } from '../device/phoneLocation.web';
import type { Size } from './drawnMap/camera.web';
import { GROUND } from './drawnMap/paintLand.web';
import { PlaceOnMap, Surface } from './drawnMap/Surface.web';
import type { MapViewProps, MarkerProps } from './map.types';

const CENTRE = { x: 0.5, y: 0.5 };

const styles = StyleSheet.create({
  // "clip", unlike "hidden", isn't scrolled to a marker out of view that takes the focus.
  map: { overflow: 'clip', backgroundColor: GROUND } as unknown as ViewStyle,
  marker: { position: 'absolute', width: 'max-content' } as unknown as ViewStyle,
  halo: { padding: 11, borderRadius: 20, backgroundColor: 'rgba(43, 98, 201, 0.18)' },
  dot: {
    width: 18,
    height: 18,
    borderRadius: 9,
    borderWidth: 3,
    borderColor: '#FFFFFF',
    backgroundColor: '#2B62C9',
  },
});

export const Marker = ({
  coordinate,
  anchor = CENTRE,
  zIndex,
  onPress,
  accessibilityLabel,
  children,
  testID,
}: MarkerProps) => {
  const point = use(PlaceOnMap)?.(coordinate);
  if (!point) return null;
  const place: ViewStyle = {
    zIndex,
    left: point.x,
    top: point.y,
    transform: [{ translateX: `${-100 * anchor.x}%` }, { translateY: `${-100 * anchor.y}%` }],
  };
  return (
    <View style={[styles.marker, place]}>
      {onPress ? (
        <Pressable
          accessibilityLabel={accessibilityLabel}
          accessibilityRole="button"
          onPress={onPress}
          testID={testID}
        >
          {children}
        </Pressable>
      ) : (
        <View testID={testID}>{children}</View>
      )}
    </View>
  );
};

/** A drawn land with its markers in their true places. */
export const MapView = ({ children, onLayout, style, testID, ...props }: MapViewProps) => {
  const [size, setSize] = useState<Size>();
  return (
    <View
      onLayout={event => {
        const { layout } = event.nativeEvent;
        // A screen that lies under another has no size.
        if (layout.width > 0 && layout.height > 0) setSize(layout);
        onLayout?.(event);
      }}
      style={[styles.map, style]}
      testID={testID}
    >
      {size ? (
        <Surface {...props} size={size}>
          {props.showsUserLocation && canReadPosition() ? (
            <Marker coordinate={readPosition()} testID="mapUserLocation">
              <View style={styles.halo}>
                <View style={styles.dot} />
              </View>
            </Marker>
          ) : null}
          {children}
        </Surface>
      ) : null}
    </View>
  );
};
