import {
  createContext,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import type { LatLng, MapViewProps } from '../map.types';
import { cameraOf, offsetOf, type Point, regionOf, type Size } from './camera.web';
import { createViewpoint } from './createViewpoint.web';
import { landInView } from './land.web';
import { listenToGestures } from './listenToGestures.web';
import { paintLand } from './paintLand.web';

export const PlaceOnMap = createContext<((place: LatLng) => Point) | undefined>(undefined);

const MIN_ZOOM = 3;
const MAX_ZOOM = 19;
/** More would cost frames and look no better. */
const MOST_PIXELS_OF_A_POINT = 2;
const NO_PADDING = { top: 0, right: 0, bottom: 0, left: 0 };

const movable = { cursor: 'grab', touchAction: 'none', userSelect: 'none' } as unknown as ViewStyle;

/** The map once its size is known. */
export const Surface = ({
  size: { width, height },
  initialRegion,
  region,
  mapPadding: { top, right, bottom, left } = NO_PADDING,
  minZoomLevel = MIN_ZOOM,
  maxZoomLevel = MAX_ZOOM,
  scrollEnabled: canPan = true,
  zoomEnabled: canZoom = true,
  accessibilityLabel,
  onMapReady,
  onRegionChange,
  onRegionChangeComplete,
  ref,
  children,
}: MapViewProps & { size: Size }) => {
  const frame = { width: width - left - right, height: height - top - bottom };
  const [x, y] = [left + frame.width / 2, top + frame.height / 2];
  const [viewpoint] = useState(() =>
    createViewpoint(cameraOf(region ?? initialRegion, frame), minZoomLevel, maxZoomLevel),
  );
  const camera = useSyncExternalStore(viewpoint.subscribe, viewpoint.get);
  const box = useRef<View>(null);
  const canvas = useRef<HTMLCanvasElement>(null);
  const density = Math.min(globalThis.devicePixelRatio ?? 1, MOST_PIXELS_OF_A_POINT);

  useImperativeHandle(ref, () => ({
    animateToRegion: (next, milliseconds) => viewpoint.fly(cameraOf(next, frame), milliseconds),
  }));

  const hold = useEffectEvent(() => region && viewpoint.jump(cameraOf(region, frame)));
  useEffect(() => hold(), [region]);

  const tellMove = useEffectEvent(() => onRegionChange?.(regionOf(viewpoint.get(), frame)));
  useEffect(() => viewpoint.subscribe(() => tellMove()), [viewpoint]);

  const tellReady = useEffectEvent(() => onMapReady?.());
  const tellRegion = useEffectEvent(() =>
    onRegionChangeComplete?.(regionOf(viewpoint.get(), frame)),
  );
  useEffect(() => {
    tellReady();
    const stopTelling = viewpoint.onSettle(() => tellRegion());
    const firstRegion = setTimeout(viewpoint.settle);
    return () => {
      clearTimeout(firstRegion);
      viewpoint.stop();
      stopTelling();
    };
  }, [viewpoint]);

  useEffect(() => {
    // Tests draw without a document.
    if (!canvas.current) return undefined;
    const element = box.current as unknown as HTMLElement;
    return listenToGestures(element, viewpoint, { middle: { x, y }, canPan, canZoom });
  }, [viewpoint, x, y, canPan, canZoom]);

  useLayoutEffect(() => {
    const context = canvas.current?.getContext('2d');
    if (!context) return;
    context.setTransform(density, 0, 0, density, 0, 0);
    paintLand(context, landInView(camera, { width, height }, { x, y }), { width, height });
  }, [camera, density, width, height, x, y]);

  const placeOnMap = (place: LatLng) => {
    const offset = offsetOf(place, camera);
    return { x: x + offset.x, y: y + offset.y };
  };

  return (
    <View
      ref={box}
      accessibilityLabel={accessibilityLabel}
      role={accessibilityLabel ? 'application' : undefined}
      tabIndex={accessibilityLabel ? 0 : undefined}
      style={[StyleSheet.absoluteFill, canPan && movable]}
    >
      <canvas
        ref={canvas}
        aria-hidden
        height={height * density}
        width={width * density}
        style={{ position: 'absolute', width, height }}
      />
      <PlaceOnMap value={placeOnMap}>{children}</PlaceOnMap>
    </View>
  );
};
