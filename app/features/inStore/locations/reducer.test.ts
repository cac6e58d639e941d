import { setLocale } from '#/core/i18n/locale';
import { action } from '#/core/state/actions';
import { LIST_RECOMMENDED_IN_STORE_STORES_SUCCESS } from '#/features/shopping/stores/actions';
import { idsOf, locationResource, stateAfter, storeResource } from '#/test/storeResources';
import * as types from './actions';
import type { LocationResource } from './answers';
import { getInStoreCarouselsWithRecommended, getInStoreLegacyCarousels } from './carouselSelectors';
import { getCollectionLocationStores, getLocationCollection } from './selectors';

const listed = (data: LocationResource[], collectionKey = '') =>
  action(types.LIST_LOCATIONS_SUCCESS, {
    data: { data, included: [storeResource('1'), storeResource('2')] },
    collection: true,
    collectionKey,
  });

const top = listed([locationResource('a', '1')]);

beforeAll(() => setLocale('en-US'));

test('a reset empties the ids at once and keeps the locations', () => {
  const { locations } = stateAfter(
    top,
    types.listStoreLocationsWithFilters([], undefined, true, ''),
  );
  expect(locations).toMatchObject({
    fetchedCollectionIds: [],
    isFetching: true,
    items: { a: { id: 'a' } },
  });
});

test('a named collection starts from the top level, leaves it alone, and is replaced whole', () => {
  const actions = [
    top,
    types.listStoreLocationsWithFilters([], undefined, false, '1'),
    listed([locationResource('b', '1')], '1'),
  ];
  const state = stateAfter(...actions);
  expect(state.locations).toMatchObject({ fetchedCollectionIds: ['a'], isFetching: false });
  expect(Object.keys(state.locations.items)).toEqual(['a']);
  expect(getLocationCollection(state, '1')).toMatchObject({
    fetchedCollectionIds: ['b'],
    items: { a: {}, b: {} },
  });

  const failed = stateAfter(
    ...actions,
    action(types.LIST_LOCATIONS_FAILURE, { error: {}, collection: true, collectionKey: '1' }),
  );
  expect(getLocationCollection(failed, '1')).toEqual({
    isFetching: false,
    hasDoneFirstCollectionFetch: true,
    errorKey: 'defaultError',
    errorMessage: "Sorry, we couldn't process your request",
  });
});

test('stores stand nearest first, those without a readable distance last and as they came', () => {
  const distances = ['10km', undefined, '0.8 km', 'near', '2.5km', '2,9 km'];
  const state = stateAfter(
    listed(distances.map((distance, at) => locationResource(`at${at}`, '1', distance))),
  );
  expect(getCollectionLocationStores(state).map(({ location }) => location.id)).toEqual([
    'at2',
    'at4',
    'at5',
    'at0',
    'at1',
    'at3',
  ]);
});

test('an older carousel lists a store once, with its nearest location', () => {
  const state = stateAfter(
    listed(
      [
        locationResource('a', '1', '3mi'),
        locationResource('b', '2', '2mi'),
        locationResource('c', '1', '1mi'),
      ],
      'new',
    ),
  );
  const definitions = () =>
    ['new', 'popular'].map(key => ({
      collectionKey: key,
      categorySlug: key,
      includeOffer: false,
      title: key,
      stores: [],
    }));
  const carousels = getInStoreLegacyCarousels(state, definitions());
  expect(carousels).toMatchObject([
    { stores: [{ id: '1', location: { id: 'c' } }, { id: '2' }] },
    { stores: [] },
  ]);
  expect(getInStoreLegacyCarousels({ ...state }, definitions())).toBe(carousels);
});

test('the carousels are the recommended one, the services, then the curated ones by their place in the answer', () => {
  const carousel = (carousel_type: string) => ({
    attributes: { carousel_type, slug: 'new', title: 'New', offers_only: false },
    relationships: { near_locations: { data: ['a', 'b', 'c'].map(id => ({ id })) } },
  });
  const included = [
    locationResource('a', '9'),
    locationResource('b', '1'),
    locationResource('c', '1'),
    storeResource('1'),
  ];
  const carousels = getInStoreCarouselsWithRecommended(
    stateAfter(
      action(types.GET_IN_STORE_CAROUSELS_SUCCESS, {
        data: { data: [carousel('other'), carousel('curated_categories')], included },
      }),
      action(types.GET_IN_STORE_UNIQUE_CAROUSEL_SUCCESS, {
        data: { data: [storeResource('2')], meta: { category: { slug: 'hair', name: 'Hair' } } },
      }),
      action(LIST_RECOMMENDED_IN_STORE_STORES_SUCCESS, { data: { data: [storeResource('3')] } }),
    ),
  );
  expect(carousels.map(({ collectionKey, stores }) => [collectionKey, idsOf(stores)])).toEqual([
    ['recommended', ['3']],
    ['hair|unique', ['2']],
    ['new|1', ['1']],
  ]);
  expect(carousels[2].stores[0].location?.id).toBe('b');
});
