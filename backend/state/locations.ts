import { stores, type Store } from './stores';

export interface Place {
  latitude: number;
  longitude: number;
}

export interface ShopLocation extends Place {
  id: string;
  store: Store;
  fullAddress: string;
  kilometres: number;
}

const CITIES: Record<string, Place & { name: string }> = {
  AU: { name: 'Sydney', latitude: -33.8688, longitude: 151.2093 },
  NZ: { name: 'Auckland', latitude: -36.8485, longitude: 174.7633 },
  US: { name: 'San Francisco', latitude: 37.7749, longitude: -122.4194 },
  CA: { name: 'Montréal', latitude: 45.5019, longitude: -73.5674 },
  GB: { name: 'London', latitude: 51.5072, longitude: -0.1276 },
  FR: { name: 'Paris', latitude: 48.8566, longitude: 2.3522 },
  IT: { name: 'Milano', latitude: 45.4642, longitude: 9.19 },
  ES: { name: 'Madrid', latitude: 40.4168, longitude: -3.7038 },
};

export const cityOf = (countryCode: string) => CITIES[countryCode] ?? CITIES.US;

export const cities = Object.entries(CITIES).map(([countryCode, city]) => ({
  ...city,
  countryCode,
}));

const STREETS = ['Market Street', 'Station Road', 'Mill Lane'];
const SHOPS_OF_A_STORE = 2;
const KILOMETRES_OF_A_DEGREE = 111;

/** Shops stand around whoever asks, at distances of their own. */
export const shopLocations = (store: Store, near: Place): ShopLocation[] =>
  Array.from({ length: SHOPS_OF_A_STORE }, (_, index) => {
    const kilometres = 0.4 + ((store.id * 3 + index * 11) % 23) * 0.4;
    const angle = store.id * 2.4 + index;
    const degrees = kilometres / KILOMETRES_OF_A_DEGREE;
    return {
      id: String(store.id * 10 + index + 1),
      store,
      fullAddress: `${(store.id % 90) + index + 1} ${STREETS[(store.id + index) % STREETS.length]}`,
      latitude: near.latitude + degrees * Math.sin(angle),
      longitude: near.longitude + degrees * Math.cos(angle),
      kilometres,
    };
  });

export const locationsNear = (near: Place, among = stores) =>
  among
    .filter(({ hasLocations }) => hasLocations)
    .flatMap(store => shopLocations(store, near))
    .toSorted((one, other) => one.kilometres - other.kilometres);

export const distanceText = (kilometres: number, countryCode?: string) =>
  ['US', 'GB'].includes(countryCode ?? '')
    ? `${(kilometres * 0.621).toFixed(1)} mi`
    : `${kilometres.toFixed(1)} km`;
