import { Dimensions } from 'react-native';

import type { MapRegion, Point } from './types';

const { width, height } = Dimensions.get('window');

export const ASPECT_RATIO = width / height;

/** 80 km, at 111 km a degree. */
export const INITIAL_LATITUDE_DELTA = 80 / 111;
const INITIAL_LONGITUDE_DELTA = INITIAL_LATITUDE_DELTA * ASPECT_RATIO;
export const CALLOUT_LATITUDE_DELTA = 0.003;
export const CALLOUT_LONGITUDE_DELTA = CALLOUT_LATITUDE_DELTA * ASPECT_RATIO;
export const MERCHANT_LATITUDE_DELTA = 0.002;
export const MERCHANT_LONGITUDE_DELTA = CALLOUT_LONGITUDE_DELTA;
/** Both unused: the map takes its search radius from the region on show. */
export const SEARCH_BUFFER = 10;
export const INITIAL_SEARCH_RADIUS = 800;

export const regionAround = ({ latitude, longitude }: Point): MapRegion => ({
  latitude,
  longitude,
  latitudeDelta: INITIAL_LATITUDE_DELTA,
  longitudeDelta: INITIAL_LONGITUDE_DELTA,
});

const DEFAULT_CENTRE: Point = { latitude: -34.08494912282552, longitude: 146.5042947646222 };

const CENTRE_BY_COUNTRY_CODE: Partial<Record<string, Point>> = {
  GB: { latitude: 55.3781, longitude: -3.436 },
  US: { latitude: 37.7749, longitude: -122.4194 },
  NZ: { latitude: -42.068608, longitude: 172.605669 },
};

export const getFallbackLocation = (countryCode?: string | null): MapRegion => ({
  ...(CENTRE_BY_COUNTRY_CODE[countryCode ?? ''] ?? DEFAULT_CENTRE),
  latitudeDelta: 12.79573563832116,
  longitudeDelta: 21.36386607513185,
});
