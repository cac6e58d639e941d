import { action, type AppAction, NO_ACTION } from '#/core/state/actions';
import * as actions from './actions';
import { searchReducer } from './reducer';
import { adjustHighPriceFilterDistance, isNewSearch } from './searchHelpers';

const INITIAL_STATE = searchReducer(undefined, action(NO_ACTION));
const reduce = (...sent: AppAction[]) => sent.reduce(searchReducer, INITIAL_STATE);
const searched = (...queries: string[]) =>
  reduce(
    ...queries.flatMap(each => [actions.searchQueryChanged(each), actions.saveRecentSearch()]),
  );
const numbers = (count: number) => Array.from({ length: count }, (_, index) => String(index));

test('recent searches are kept as typed, each once, newest first, and 24 at most', () => {
  expect(searched('shoes', 'shoes ', '  ', 'hat', 'shoes').recentSearches).toEqual([
    'shoes',
    'hat',
    'shoes ',
  ]);
  expect(searched(...numbers(25)).recentSearches).toEqual(numbers(25).slice(1).toReversed());
});

test('a known place only gets the new time; a new one pushes out the oldest, wherever it stands', () => {
  const place = (id: string, description = 'first') => ({
    place_id: id,
    main_text: id,
    description,
  });
  const recentLocations = numbers(24).map(id => ({
    ...place(id),
    timestamp: new Date(Number(id)).toISOString(),
  }));
  const { recentSelectedLocations: places } = reduce(
    { type: actions.RECENT_LOCATIONS_LOADED, recentLocations },
    actions.saveRecentSelectedLocation(place('0', 'second')),
    actions.saveRecentSelectedLocation(place('new')),
  );
  expect(places.slice(0, 2)).toMatchObject([place('new'), place('0')]);
  expect(places).toHaveLength(24);
  expect(places.map(each => each.place_id)).not.toContain('1');
});

test('each query has a correlation id of its own, which clearing keeps', () => {
  const typed = reduce(actions.searchQueryChanged('hat'));
  expect(typed.httpCorrelationId).not.toBe(INITIAL_STATE.httpCorrelationId);
  expect(searchReducer(typed, actions.clearSearchResults())).toEqual({
    ...typed,
    searchQuery: '',
    hasDoneSearch: false,
  });
  expect(reduce(actions.searchQueryChanged(' '))).toMatchObject({
    isFetchingSearch: false,
    hasDoneSearch: false,
  });
});

test.each([
  [1465, ['42']],
  [7, []],
])('the recommended stores of category %s give %j', (id, storeIds) => {
  const stores = [
    { id: 42, type: 'store' },
    { id: 43, type: 'offer' },
  ];
  const data = { data: [{ id, stores }] };
  expect(reduce({ type: actions.RECOMMENDED_SUP_STORES_SUCCESS, data })).toMatchObject({
    recommendedSUPStores: storeIds,
  });
});

test.each([
  [0, 3, 8],
  [100, 120, 170],
  [100, 200, 200],
])('a price range from %s to %s ends at %s', (low, high, end) => {
  expect(adjustHighPriceFilterDistance(low, high)).toBe(end);
});

test('a letter more or less is no new search', () => {
  const queries = ['shoes', 'sho', 'shoe', 'shop', 'boots', 'shoelace'];
  expect(queries.filter(query => isNewSearch(query, 'shoe'))).toEqual(queries.slice(3));
  expect(isNewSearch('s', '')).toBe(true);
});
