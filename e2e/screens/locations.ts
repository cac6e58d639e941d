import type { Screen } from '../support/screenTable';

export const screens: Screen[] = [
  {
    route: 'storeLocationsModal',
    consumer: 'jordan',
    see: [/\d+ store locations nearby/, /San Francisco, CA/],
  },
  {
    route: 'storeLocationsModal',
    consumer: 'camille',
    params: { filters: ['by_store[store_id]=20001'] },
    see: ['8 magasins à proximité', /\d,\d km/],
  },
  {
    route: 'storeLocationsModal',
    consumer: 'jordan',
    params: { searchQuery: 'zzz' },
    see: ['0 store locations nearby', "We're not there yet"],
  },
  {
    route: 'locationSearchModal',
    consumer: 'jordan',
    see: ['Select Location', 'Current location'],
  },
  {
    route: 'lumoraCardLocationScreen',
    consumer: 'jordan',
    params: { fromShop: true },
    see: ['Explore deals and stores near you', 'Allow location services'],
  },
];
