import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import LibraryMap, { Marker as LibraryMarker } from 'react-native-maps';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import type { MapViewProps, MarkerProps, Region } from './map.types';

const CENTRE = { x: 0.5, y: 0.5 };

/** Milliseconds that the library has to tell its first region. */
const PATIENCE = 300;

export const MapView = ({ ref, onMapReady, onRegionChangeComplete, ...props }: MapViewProps) => {
  const map = useRef<LibraryMap>(null);
  useImperativeHandle(ref, () => ({
    animateToRegion: (region, milliseconds) => map.current?.animateToRegion(region, milliseconds),
  }));

  // The library tells its first region soon after it is ready, or in the same turn, before the screen knows of that, or
  // never. The screen gets one: a second, a little beside the first, would count as a move.
  const [isReady, setIsReady] = useState(false);
  const isTold = useRef(false);
  const tellRegion = (region: Region) => {
    isTold.current = isReady;
    onRegionChangeComplete?.(region);
  };
  const tellFirstRegion = useEffectEvent(() => {
    if (!isTold.current) tellRegion(props.region ?? props.initialRegion);
  });
  useEffect(() => {
    if (!isReady) return undefined;
    const timer = setTimeout(tellFirstRegion, PATIENCE);
    return () => clearTimeout(timer);
  }, [isReady]);

  const startUp = () => {
    onMapReady?.();
    setIsReady(true);
  };
  return (
    <LibraryMap {...props} ref={map} onMapReady={startUp} onRegionChangeComplete={tellRegion} />
  );
};

export const Marker = (props: MarkerProps) => <LibraryMarker anchor={CENTRE} {...props} />;
