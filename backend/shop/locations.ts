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

const STREETS: Record<string, string[]> = {
  en: ['Market Street', 'Station Road', 'Mill Lane', 'Orchard Row', 'Harbour Walk'],
  FR: ['rue du Marché', 'avenue de la Gare', 'rue du Moulin', 'rue des Vergers', 'quai du Port'],
  IT: [
    'Via del Mercato',
    'Viale della Stazione',
    'Via del Mulino',
    'Via degli Orti',
    'Corso del Porto',
  ],
  ES: [
    'Calle del Mercado',
    'Paseo de la Estación',
    'Calle del Molino',
    'Calle del Huerto',
    'Ronda del Puerto',
  ],
};
const SHOPS_OF_A_STORE = 2;
const KILOMETRES_OF_A_DEGREE = 111;

/** To the nearest of its shops; a store without any is further than all. */
export const kilometresTo = ({ id, hasLocations }: Store) =>
  hasLocations ? 0.3 + ((id * 17) % 71) * 0.1 : Number.MAX_SAFE_INTEGER;

const streetAddress = (id: string, countryCode: string) => {
  const streets = STREETS[countryCode] ?? STREETS.en;
  const [number, street] = [(Number(id) % 89) + 1, streets[(Number(id) % 7) % streets.length]];
  return ['IT', 'ES'].includes(countryCode) ? `${street}, ${number}` : `${number} ${street}`;
};

export const addressOf = ({ id }: ShopLocation, countryCode: string) =>
  `${streetAddress(id, countryCode)}, ${cityOf(countryCode).name}`;

/** Shops stand around whoever asks, at distances of their own, the nearest first. */
export const shopLocations = (store: Store, near: Place): ShopLocation[] =>
  Array.from({ length: store.hasLocations ? SHOPS_OF_A_STORE : 0 }, (_, index) => {
    const id = String(store.id * 10 + index + 1);
    const kilometres = kilometresTo(store) + index * 2.7;
    const angle = store.id * 2.4 + index;
    const degrees = kilometres / KILOMETRES_OF_A_DEGREE;
    return {
      id,
      store,
      fullAddress: streetAddress(id, 'US'),
      latitude: near.latitude + degrees * Math.sin(angle),
      longitude:
        near.longitude + (degrees * Math.cos(angle)) / Math.cos((near.latitude * Math.PI) / 180),
      kilometres,
    };
  });

export const nearestShop = (store: Store, near: Place) => shopLocations(store, near).at(0);

export const locationsNear = (near: Place, among = stores) =>
  among
    .flatMap(store => shopLocations(store, near))
    .toSorted((one, other) => one.kilometres - other.kilometres);

export const distanceText = (kilometres: number, countryCode?: string) =>
  ['US', 'GB'].includes(countryCode ?? '')
    ? `${(kilometres * 0.621).toFixed(1)} mi`
    : `${kilometres.toFixed(1)} km`;
