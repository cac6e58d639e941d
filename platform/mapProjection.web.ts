import type { LatLng, Region } from './map.types';

export interface Point {
  x: number;
  y: number;
}

/** The world's width in points at zoom 0. Each level doubles it. */
const WORLD = 256;

/** Web Mercator: points from the world's north-western corner. */
export const project = ({ latitude, longitude }: LatLng, zoom: number): Point => {
  const side = WORLD * 2 ** zoom;
  const north = Math.asinh(Math.tan((latitude * Math.PI) / 180)) / (2 * Math.PI);
  return { x: side * (0.5 + longitude / 360), y: side * (0.5 - north) };
};

/** The zoom at which a region is as wide as the map. */
export const zoomOf = ({ longitudeDelta }: Region, width: number) =>
  Math.log2((360 * width) / (WORLD * longitudeDelta));
