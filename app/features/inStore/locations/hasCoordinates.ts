import type { Point } from './types';

export const hasCoordinates = <Place extends Partial<Point>>(
  place?: Place | null,
): place is Place & Point => Number.isFinite(place?.latitude) && Number.isFinite(place?.longitude);
