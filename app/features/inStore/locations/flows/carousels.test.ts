import { action } from '#/core/state/actions';
import { startApp } from '#/test/startApp';
import {
  INITIATE_USER_LOCATION_FLOW,
  LIST_MULTI_LOCATIONS_FAILURE,
  LIST_MULTI_LOCATIONS_REQUEST,
  LIST_MULTI_LOCATIONS_SUCCESS,
} from '../actions';
import {
  getInStoreCarouselsWithRecommended,
  getInStoreLegacyCarousels,
} from '../carouselSelectors';
import { getInStoreCarouselCategoryList } from '../getInStoreCarouselCategoryList';

const NAMED = { place_id: 'x', main_text: 'Austin', description: 'Austin', timestamp: '' };
const AUSTIN = { ...NAMED, latitude: 30.2672, longitude: -97.7431 };

const switched = (isOn: boolean) => ({
  flags: {
    'in-store-change-carousels': isOn,
    'in-store-recommendation-carousel': isOn,
    'in-store-services': isOn,
  },
});

test.each([
  ['a chosen place', AUSTIN, 'Austin', undefined],
  ['a place without coordinates', NAMED, 'San Francisco', false],
  ['no place', null, 'San Francisco', false],
])('with %s every carousel is filled around one town', async (_, place, town, fromShop) => {
  const app = await startApp('jordan', switched(true));
  if (place) await app.send(action('locations/SELECTED_LOCATION_LOADED', { location: place }));
  await app.send(action(LIST_MULTI_LOCATIONS_REQUEST, { selectedLocation: place }));

  const carousels = getInStoreCarouselsWithRecommended(app.getState());
  expect(carousels.slice(0, 2).map(({ collectionKey }) => collectionKey)).toEqual([
    'recommended',
    'hair-and-beauty-services|unique',
  ]);
  expect(carousels.length).toBeGreaterThan(2);
  for (const { stores } of carousels) expect(stores[0].location?.fullAddress).toContain(town);
  expect(app.find(INITIATE_USER_LOCATION_FLOW)?.fromShop).toBe(fromShop);
  expect(app.find(LIST_MULTI_LOCATIONS_SUCCESS)).toBeDefined();
});

test.each([
  ['jordan', 'US', 'most-popular'],
  ['aroha', 'NZ', 'most-popular-retailers'],
])("%s's older carousels each wait for their own answer", async (consumer, country, popular) => {
  const app = await startApp(consumer, switched(false));
  const categoryList = getInStoreCarouselCategoryList(country);
  app.backEnd.fail('GET categories/new/locations', '500');
  const release = app.backEnd.hold(`GET categories/${popular}/locations`);
  await app.send(action(LIST_MULTI_LOCATIONS_REQUEST, { categoryList, selectedLocation: AUSTIN }));
  expect(app.find(LIST_MULTI_LOCATIONS_SUCCESS)).toBeUndefined();

  release();
  await app.settle();
  expect(app.actions.filter(({ type }) => type.startsWith('LIST_MULTI')).slice(1)).toMatchObject([
    { type: LIST_MULTI_LOCATIONS_FAILURE, failure: { collectionKey: 'new' } },
    { type: LIST_MULTI_LOCATIONS_SUCCESS },
  ]);
  const [deals, news, liked] = getInStoreLegacyCarousels(app.getState(), categoryList);
  expect(new Set(deals.stores.map(store => Boolean(store.offerText)))).toEqual(new Set([true]));
  expect([news.stores.length, liked.stores.length]).toEqual([0, 12]);
});
