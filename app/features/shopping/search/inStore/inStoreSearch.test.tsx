import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Keyboard, type KeyboardEvent, StyleSheet, View } from 'react-native';

import { IN_STORE_SEARCH_SERVICES_CATEGORY_SEEN_COUNT as SEEN } from '#/core/constants/storageKeys';
import { sizes } from '#/core/styles/tachyons';
import { eventsNamed } from '#/test/productFixtures';
import { startApp } from '#/test/startApp';
import { clearSearchResults, inStoreSearchRequest, searchQueryChanged } from '../actions';
import { resultCountText } from '../results/resultCountText';
import { SearchGridContainer } from '../results/SearchGridContainer';
import { openSearchPlace } from '../shopAndInStore';
import { SearchContainer } from '../start/SearchContainer';

const PLACES_ONLY = { 'in-store-search-results-show-products': false };
const SERVICES = { ...PLACES_ONLY, 'in-store-services': true, 'in-store-services-search': true };

test('service categories stand in for what is trending, and open their stores', async () => {
  const app = await startApp('jordan', { flags: SERVICES });
  await app.send(openSearchPlace('in-store'));
  await app.show(<SearchContainer context="in-store" />);
  expect(screen.queryByText('Trending Searches')).toBeNull();
  const [{ id, attributes }] = app.getState().locations.inStoreCategories.categories;
  fireEvent.press(screen.getByTestId(`searchCategory-${id}`));
  expect(app.getState().store.activeFilters).toEqual(['has_in_store']);
  expect(app.navigator.params()).toMatchObject({
    selectedCategory: { storesUrl: expect.stringContaining(`/${attributes.slug}/stores?`) },
    backTitle: 'Search Stores',
  });
  expect(eventsNamed('ShopDirectory - Search Services Category - Click')).toEqual([
    { categoryName: expect.any(String), categoryId: id, context: 'in-store' },
  ]);
});

test.each([
  [4, 1],
  [5, 0],
])('after %d showings the services have %d badge', async (seen, badges) => {
  const app = await startApp('jordan', { flags: SERVICES });
  await AsyncStorage.setItem(SEEN, String(seen));
  await app.show(<SearchContainer context="in-store" />);
  await app.settle();
  expect(screen.queryAllByTestId('newBadge')).toHaveLength(badges);
  expect(await AsyncStorage.getItem(SEEN)).toBe(String(seen + 1));
});

test('typing lists the matches above the keyboard, and one opens its store', async () => {
  const listen = jest.spyOn(Keyboard, 'addListener');
  const app = await startApp('jordan', { flags: PLACES_ONLY });
  await app.show(<SearchContainer context="in-store" />);
  const [, onShow] = listen.mock.calls.find(([event]) => event === 'keyboardDidShow')!;
  act(() => onShow({ endCoordinates: { height: 300 } } as KeyboardEvent));
  await app.send(searchQueryChanged('fern'), inStoreSearchRequest({ autocomplete: true }));
  const frame = StyleSheet.flatten(screen.UNSAFE_getAllByType(View)[0].props.style);
  expect(frame.paddingBottom).toBe(300 - sizes.ma3);

  fireEvent.press(screen.getByText('Fern'));
  expect(app.navigator.current()).toBe('storeDetailModal');
  expect(app.navigator.params()).toMatchObject({ selectedStore: { name: 'Fern & Thread' } });
  expect(app.getState().search.recentSearches).toEqual(['fern']);
});

test('a trending search opens the grid, which tells its view once the stores are there', async () => {
  const VIEW = 'ShopDirectory - Search Results - View';
  const app = await startApp('jordan', { flags: PLACES_ONLY });
  await app.send(openSearchPlace('in-store'));
  await app.show(<SearchContainer context="in-store" />);
  const release = app.backEnd.hold('GET stores/search');
  fireEvent.press(screen.getByText('candle'));
  expect(app.navigator.current()).toBe('searchGridContainerModal');

  await app.show(<SearchGridContainer context="in-store" />);
  await app.pass(200);
  expect(screen.getByText('Searching...')).toBeOnTheScreen();
  expect(eventsNamed(VIEW)).toEqual([]);
  release();
  await app.settle();
  const resultsCount = app.getState().store.searchResults.length;
  expect(screen.getByText(resultCountText(resultsCount))).toBeOnTheScreen();
  expect(eventsNamed(VIEW)).toMatchObject([{ searchTerm: 'candle', resultsCount, country: 'US' }]);
});

test('a search that fails can be tried again, and is no search without results', async () => {
  const app = await startApp('jordan', { flags: PLACES_ONLY });
  await app.send(openSearchPlace('in-store'), searchQueryChanged('fern'));
  app.backEnd.fail('GET stores/search', '500');
  await app.send(inStoreSearchRequest({ context: 'in-store' }));
  await app.show(<SearchGridContainer context="in-store" />);
  await app.pass(200);
  expect(screen.queryByText('No results found.')).toBeNull();
  app.backEnd.mend();
  fireEvent.press(screen.getByText('Try again'));
  await app.pass(200);
  expect(screen.getByText(resultCountText(1))).toBeOnTheScreen();
});

test('filters on a grid whose query was cleared leave no loader', async () => {
  const app = await startApp('jordan');
  await app.send(searchQueryChanged('fern'), inStoreSearchRequest({}), clearSearchResults());
  await app.show(<SearchGridContainer context="in-store" />);
  await app.pass(1000);
  fireEvent.press(screen.getByTestId('categoryScreenFiltersButton'));
  act((app.navigator.params() as { onSubmit: () => void }).onSubmit);
  await app.settle();
  expect(screen.queryByText('Searching...')).toBeNull();
});
