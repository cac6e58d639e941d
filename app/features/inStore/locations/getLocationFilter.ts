import { IN_STORE_RADIUS_KM } from '#/core/config/shopDirectory';
import type { Point } from './types';

/** The parts of a directory query that say where. The third is empty without a radius (in km). */
export const getLocationFilter = ({
  latitude,
  longitude,
  searchRadius,
}: Point & { searchRadius?: number }) => [
  `by_user_location[latitude]=${latitude}`,
  `by_user_location[longitude]=${longitude}`,
  searchRadius ? `by_user_location[search_radius]=${searchRadius}` : '',
];

/** The same for what counts as nearby. */
export const getNearbyFilter = (point: Point) =>
  getLocationFilter({ ...point, searchRadius: IN_STORE_RADIUS_KM });
