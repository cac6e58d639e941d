/*
 * Tests the nearby carousels and the category carousel inside a running app, with its real state,
 * a recorded navigator and a recorded back end. The tests send actions to reach a state, show a
 * section, press what is on screen and then check the filters, the navigation parameters, the
 * requests or the logged events. The badge tests share a helper that mounts the same section seven
 * times and writes down when the badge was there.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { IN_STORE_SERVICES_CATEGORY_SEEN_COUNT } from '#/core/constants/storageKeys';
import { setSelectedLocation, updateUserLocation } from '#/features/inStore/locations/actions';
import { regionAround } from '#/features/inStore/locations/mapRegions';
import type { InStoreCarousel } from '#/features/inStore/locations/types';
import { openSearchPlace } from '#/features/shopping/search/shopAndInStore';
import { toggleFilter } from '#/features/shopping/stores/actions';
import { type RunningApp, startApp } from '#/test/startApp';
import { aStore, eventsNamed } from '#/test/storeCards';
import { loadLumoraCardTabDone } from '../../actions';
import { LumoraCardInStoreCategoryCarousel } from './LumoraCardInStoreCategoryCarousel';
import { NearbyStores } from './NearbyStores';

const CATEGORIES = 'GET category_carousels';

/**
 * A carousel that draws one card by default. Fields given by a test replace the defaults.
 */
const carousel = (fields: Partial<InStoreCarousel> = {}): InStoreCarousel => ({
  collectionKey: 'food|0',
  categorySlug: 'food',
  includeOffer: false,
  title: 'Near you',
  stores: [aStore({ location: { id: '1' } })],
  ...fields,
});

const categories = <LumoraCardInStoreCategoryCarousel noNearbyStore={false} />;

/**
 * The same app serves all seven showings, so the stored counter carries over from one to the next.
 */
const badgesOfSevenShowings = async (app: RunningApp, section: ReactElement) => {
  let seen = '';
  for (let showing = 0; showing < 7; showing += 1) {
    await app.show(section);
    // The second carousel follows the first.
    await app.pass(100);
    // The query throws if it finds two badges, so a plus also proves that there is exactly one.
    seen += screen.queryByTestId('newBadge') ? '+' : '-';
    // Without this the next showing would not be a new mounting and would not be counted.
    screen.unmount();
  }
  return seen;
};

describe('view all', () => {
  // The columns are the carousel's fields, whether the offer filter was on before, the filters
  // expected after the press, the category's id and whether the next screen offers the offer
  // filter. In the second row the filter was on and the carousel has no offers, so the press turns
  // it off.
  test.each([
    [{ includeOffer: true }, false, ['has_in_store', 'has_offer'], 'Near you', false],
    [{}, true, ['has_in_store'], 'Near you', true],
    [{ categorySlug: 'recommended' }, false, ['has_in_store'], '-2', true],
  ])('of %j, offers filtered before: %s', async (fields, before, filters, id, offersFilter) => {
    const app = await startApp('jordan');
    // Puts has_in_store among the active filters, which is why it is in every expected list.
    await app.send(openSearchPlace('in-store'));
    if (before) await app.send(toggleFilter('has_offer'));
    await app.show(<NearbyStores carousels={[carousel(fields)]} />);
    fireEvent.press(screen.getByText('Near you'));

    expect(app.getState().store.activeFilters).toEqual(filters);
    expect(app.navigator.params()).toMatchObject({
      selectedCategory: { id, name: 'Near you' },
      displayOfferFilter: offersFilter,
      context: 'in-store',
      backTitle: 'In-Store',
    });
  });

  const around = (latitude: number, longitude: number) =>
    `by_user_location[latitude]=${latitude}&by_user_location[longitude]=${longitude}&by_user_location[search_radius]=80`;

  // A chosen place with coordinates wins over the user's own position. One without them falls back
  // to that position, here 1 and 2. With the flag off the query is empty, though the question mark
  // stays in the address.
  test.each([
    [true, { latitude: 3, longitude: 4 }, around(3, 4)],
    [true, {}, around(1, 2)],
    [false, { latitude: 3, longitude: 4 }, ''],
  ])('with the distance filter %s and the chosen place %j', async (isOn, point, query) => {
    const app = await startApp('jordan', { flags: { 'in-store-category-distance-filter': isOn } });
    // Both points are set, so the query shows which of them was used.
    await app.send(
      updateUserLocation(regionAround({ latitude: 1, longitude: 2 })),
      setSelectedLocation({ place_id: 'a', main_text: 'A', description: 'A', ...point }),
    );
    await app.show(<NearbyStores carousels={[carousel()]} />);
    fireEvent.press(screen.getByText('Near you'));
    expect(app.navigator.params()).toMatchObject({
      selectedCategory: {
        storesUrl: expect.stringContaining(`categories/food/stores?${query}&locale=en-US`),
      },
    });
  });
});

test('a carousel without a known store is left out', async () => {
  const app = await startApp('jordan');
  // The store has a location but no id, which is how a store missing from the directory looks. The
  // other carousel has no stores at all, and both share the title that is searched for.
  const unknown = carousel({ collectionKey: 'b', stores: [{ location: { id: '2' } }] });
  await app.show(<NearbyStores carousels={[carousel({ stores: [] }), unknown]} />);
  expect(screen.queryByText('Near you')).toBeNull();
});

test('with no store near, the way to the shop shows even while loading', async () => {
  const app = await startApp('jordan');
  // Both flags are set on purpose, to pin the order of the checks in NearbyStores.
  await app.show(<NearbyStores isLoading noNearbyStore />);
  fireEvent.press(screen.getByText('Shop online stores'));
  expect(app.navigator.current()).toBe('stores');
});

test('the services carousel alone is new, five times', async () => {
  const app = await startApp('jordan');
  const services = carousel({ collectionKey: 'hair-and-beauty-services|unique' });
  // The ordinary carousel comes first, so the badge can appear only after the second one has
  // mounted.
  const section = <NearbyStores carousels={[carousel(), services]} />;
  // The counter is raised before the badge is judged. The fifth showing makes it 5, which still
  // counts as new, and the sixth makes it 6, which does not.
  expect(await badgesOfSevenShowings(app, section)).toBe('+++++--');
});

describe('the categories', () => {
  // Without services nothing is counted, so the storage holds no value at all. With them all seven
  // showings are counted, including the two without a badge.
  test.each([
    [true, '+++++--', '7'],
    [false, '-------', null],
  ])('with services %s are new like this: %s', async (isOn, badges, stored) => {
    const app = await startApp('jordan', { flags: { 'in-store-services': isOn } });
    // The categories are requested only after this, and without them there is no header to carry a
    // badge.
    await app.send(loadLumoraCardTabDone());
    expect(await badgesOfSevenShowings(app, categories)).toBe(badges);
    expect(await AsyncStorage.getItem(IN_STORE_SERVICES_CATEGORY_SEEN_COUNT)).toBe(stored);
  });

  test('load once the tab has, and open their stores', async () => {
    const app = await startApp('jordan');
    await app.send(openSearchPlace('in-store'));
    await app.show(categories);
    // The section is mounted already, so this shows that mounting alone sends no request.
    expect(app.backEnd.callsOf(CATEGORIES)).toHaveLength(0);
    await app.send(loadLumoraCardTabDone());
    await app.settle();
    expect(app.backEnd.callsOf(CATEGORIES)).toHaveLength(1);

    // Fails the second picture only. The next check throws on more than one match, so it also
    // shows that the other cards keep theirs.
    fireEvent(screen.getAllByTestId('categoryImage')[1], 'error', { nativeEvent: {} });
    expect(screen.getByTestId('categoryImageMissing')).toBeOnTheScreen();
    fireEvent.press(screen.getByText('Home'));
    expect(eventsNamed('ShopDirectory - Category - Click')).toEqual([
      { context: 'in-store', categoryName: 'Home', position: 1 },
    ]);
    // Opening a category leaves the filters as they were, unlike the header of a nearby carousel.
    expect(app.getState().store.activeFilters).toEqual(['has_in_store']);
    expect(app.navigator.params()).toMatchObject({
      selectedCategory: { id: 'Home', slug: 'home' },
    });
  });
});
