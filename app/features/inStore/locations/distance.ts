import type { LocationRecord, Point } from './types';

const KMS_PER_DEGREE = 111;

/** In degrees. */
export const distanceBetweenPoints = (a: Point, b: Point) =>
  Math.hypot(a.latitude - b.latitude, a.longitude - b.longitude);

export const latitudeToKms = (degrees: number) => degrees * KMS_PER_DEGREE;

/** The number alone, with a decimal point or comma: all distances of one answer have the same unit. */
export const parseDistanceToUser = (distance?: string | null) =>
  Number.parseFloat(distance?.replace(/km|mi/, '').replace(',', '.') ?? '');

type Located = { location?: LocationRecord };

const distanceOf = ({ location }: Located) => {
  const distance = parseDistanceToUser(location?.distanceToUser);
  return Number.isNaN(distance) ? Number.MAX_VALUE : distance;
};

/** Sorts in place, nearest first. Stores without a readable distance come last. */
export const doDistanceToUserSorted = <Store extends Located>(stores: Store[]): Store[] =>
  // oxlint-disable-next-line unicorn/no-array-sort -- callers count on it
  stores.sort((a, b) => distanceOf(a) - distanceOf(b));
