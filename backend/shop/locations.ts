import { shopAddress } from './shopAddresses';
import { stores, type Store } from './stores';
import { kilometresBetween, nearestTown, type Place, type Town, towns } from './towns';

export type { Place };

export interface ShopLocation extends Place {
  /** The store's id, two digits for the town and one for the shop. */
  id: string;
  store: Store;
  town: Town;
  fullAddress: string;
  /** From whoever asks. */
  kilometres: number;
}

/** Where the country's seeded consumers live. */
export const cityOf = (countryCode: string) =>
  towns.find(town => town.countryCode === countryCode) ?? towns[0];

const KILOMETRES_OF_A_DEGREE = 111;
/** No shop stands further from the middle of its town. */
const TOWN_RADIUS_KM = 24;
/** By a store's id: most have a few shops in a town, some are chains. */
const SHOP_COUNTS = [2, 6, 1, 8, 3, 5, 4, 1, 3];

/** Between 0 and 1, and always the same for one seed. */
const chance = (seed: number) => {
  const wave = Math.sin(seed * 12.9898) * 43_758.5453;
  return wave - Math.floor(wave);
};

const shopsIn = (town: Town, store: Store, near: Place): ShopLocation[] => {
  const count = store.hasLocations ? SHOP_COUNTS[store.id % SHOP_COUNTS.length] : 0;
  return Array.from({ length: count }, (_, index) => {
    const id = store.id * 1000 + town.number * 10 + index + 1;
    // A store's first shop is in the town's middle, its others ever further out.
    const reach = Math.min(3 * (index + 1), TOWN_RADIUS_KM - 1);
    const degrees = (0.2 + reach * chance(id)) / KILOMETRES_OF_A_DEGREE;
    const angle = 2 * Math.PI * chance(id + 0.5);
    const narrowing = Math.cos((town.latitude * Math.PI) / 180);
    const place = {
      latitude: Number((town.latitude + degrees * Math.sin(angle)).toFixed(6)),
      longitude: Number((town.longitude + (degrees * Math.cos(angle)) / narrowing).toFixed(6)),
    };
    return {
      ...place,
      id: String(id),
      store,
      town,
      fullAddress: shopAddress(town, id),
      kilometres: kilometresBetween(near, place),
    };
  });
};

const nearestFirst = (shops: ShopLocation[]) =>
  shops.toSorted((one, other) => one.kilometres - other.kilometres);

/** The shops within the radius; without one, those of the nearest town. The nearest come first. */
export const locationsNear = (near: Place, among = stores, radius?: number) => {
  const reached = radius
    ? towns.filter(town => kilometresBetween(near, town) <= radius + TOWN_RADIUS_KM)
    : [nearestTown(near)];
  const shops = reached.flatMap(town => among.flatMap(store => shopsIn(town, store, near)));
  return nearestFirst(shops.filter(({ kilometres }) => !radius || kilometres <= radius));
};

export const shopLocations = (store: Store, near: Place) => locationsNear(near, [store]);

export const nearestShop = (store: Store, near: Place) => shopLocations(store, near).at(0);

/** The town that a shop's id names. */
export const townOfShop = (id: string) =>
  towns.find(({ number }) => number === Number(id.slice(-3, -1)));

/** To the nearest of its shops; a store without any is further than all. */
export const kilometresTo = (store: Store, near: Place) =>
  nearestShop(store, near)?.kilometres ?? Number.MAX_SAFE_INTEGER;

const MILES_OF_A_KILOMETRE = 0.621;

export const distanceText = (kilometres: number, locale = 'en-AU') => {
  const inMiles = ['en-US', 'en-GB'].includes(locale);
  const figure = Math.max(inMiles ? kilometres * MILES_OF_A_KILOMETRE : kilometres, 0.1).toFixed(1);
  return `${locale.startsWith('en') ? figure : figure.replace('.', ',')} ${inMiles ? 'mi' : 'km'}`;
};
