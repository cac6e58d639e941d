import type { LatLng, Region } from '../map.types';

export interface Point {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

/** The map's middle, in shares of the world from its north-western corner (Web Mercator). */
export interface Camera extends Point {
  zoom: number;
}

/** The world's width in points at zoom 0. Each level doubles it. */
const WORLD = 256;

export const worldWidthAt = (zoom: number) => WORLD * 2 ** zoom;

const project = ({ latitude, longitude }: LatLng): Point => ({
  x: 0.5 + longitude / 360,
  y: 0.5 - Math.asinh(Math.tan((latitude * Math.PI) / 180)) / (2 * Math.PI),
});

const latitudeAt = (y: number) => (Math.atan(Math.sinh((0.5 - y) * 2 * Math.PI)) * 180) / Math.PI;

/** The nearest view that holds the whole region. */
export const cameraOf = (region: Region, { width, height }: Size): Camera => {
  const across = region.longitudeDelta / 360;
  const down = region.latitudeDelta / 360 / Math.cos((region.latitude * Math.PI) / 180);
  return { ...project(region), zoom: Math.log2(Math.min(width / across, height / down) / WORLD) };
};

export const regionOf = ({ x, y, zoom }: Camera, { width, height }: Size): Region => {
  const world = worldWidthAt(zoom);
  const latitude = latitudeAt(y);
  return {
    latitude,
    longitude: (x - 0.5) * 360,
    latitudeDelta: (height / world) * 360 * Math.cos((latitude * Math.PI) / 180),
    longitudeDelta: (width / world) * 360,
  };
};

/** In points from the map's middle. */
export const offsetOf = (place: LatLng, camera: Camera): Point => {
  const { x, y } = project(place);
  const world = worldWidthAt(camera.zoom);
  return { x: (x - camera.x) * world, y: (y - camera.y) * world };
};

/** The view at this zoom in which what was at `from` is at `to`, both in points from the middle. */
export const carry = (camera: Camera, from: Point, to: Point, zoom = camera.zoom): Camera => {
  const [before, after] = [worldWidthAt(camera.zoom), worldWidthAt(zoom)];
  return {
    x: camera.x + from.x / before - to.x / after,
    y: camera.y + from.y / before - to.y / after,
    zoom,
  };
};

/** A share of the way. The middle moves evenly on the screen, however far the zoom goes. */
export const between = (from: Camera, to: Camera, share: number): Camera => {
  const levels = to.zoom - from.zoom;
  const way = Math.abs(levels) < 0.01 ? share : (1 - 2 ** (-levels * share)) / (1 - 2 ** -levels);
  return {
    x: from.x + (to.x - from.x) * way,
    y: from.y + (to.y - from.y) * way,
    zoom: from.zoom + levels * share,
  };
};
