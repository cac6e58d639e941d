import { fireEvent, screen } from '@testing-library/react-native';

import { action } from '#/core/state/actions';
import { setSortOrder } from '#/features/shopping/stores/actions';
import * as crashReporting from '#/platform/measuring/crashReporting';
import { eventsNamed } from '#/test/productFixtures';
import { startApp } from '#/test/startApp';
import {
  clearSearchResults,
  RECENT_SEARCHES_LOADED,
  searchBoxTypingRequest,
  searchQueryChanged,
} from '../actions';
import { SearchContainer } from './SearchContainer';

const link = (name: string, id: unknown = '20002') => ({ id, name });
const TRENDING = { enabled: true, trendingSearches: ['plain'], searchHistoryDisplayLimit: 4 };
const rows = () => screen.queryAllByTestId('suggestionRow');

test.each([
  { deals: [link('deal')], links: [link('link')], shown: 'deal' },
  { deals: [link('deal'), link('odd', 7)], links: [link('link')], shown: 'link' },
  { deals: [], links: [{ id: '1' }, null], shown: 'plain' },
])('of the trending lists, $shown is the first sound one', async ({ deals, links, shown }) => {
  const flags = {
    'shop-trending-deals': { enabled: true, trendingDeals: deals },
    'shop-trending-searches': { ...TRENDING, trendingSearchesV2: links },
  };
  const app = await startApp('jordan', { flags });
  await app.show(<SearchContainer />);
  expect(rows()).toHaveLength(1);
  expect(rows()[0]).toHaveTextContent(shown);
});

test('a deal opens its store once that has loaded, which is asked for once', async () => {
  const captureException = jest.spyOn(crashReporting, 'captureException');
  const app = await startApp('jordan', { flagSet: 'older' });
  const release = app.backEnd.hold('GET v1/stores');
  await app.show(<SearchContainer />);
  fireEvent.press(rows()[1]);
  expect(captureException).toHaveBeenCalledTimes(1);
  release();
  await app.settle();
  fireEvent.press(rows()[1]);
  expect(eventsNamed('ShopDirectory - Store - Click')).toMatchObject([
    { merchantName: 'Sunday Linen', position: '1', context: 'trending-deals' },
  ]);
  expect(
    app.actions.filter(({ type }) => type.endsWith('DEALS_STORES_FETCH_REQUEST')),
  ).toHaveLength(1);
});

test.each([
  [true, 4],
  [false, 10],
])(
  'with trending searches on: %s, the history has %d rows until cleared',
  async (enabled, count) => {
    const flags = { 'shop-trending-searches': { ...TRENDING, enabled, trendingSearches: [] } };
    const app = await startApp('jordan', { flags });
    await app.send(action(RECENT_SEARCHES_LOADED, { recentSearches: 'abcdefghij'.split('') }));
    await app.show(<SearchContainer />);
    expect(rows()).toHaveLength(count);
    fireEvent.press(screen.getByText('Clear'));
    expect(screen.getByText('No recent searches')).toBeOnTheScreen();
    expect(screen.queryByText('Clear')).toBeNull();
  },
);

test('neither a sort left behind nor a search that ends late takes the empty search away', async () => {
  const app = await startApp('jordan');
  await app.send(setSortOrder('newest'));
  await app.show(<SearchContainer />);
  expect(app.getState().store.activeSort).toBe('relevance');
  expect(screen.getByText('Search History')).toBeOnTheScreen();

  const release = app.backEnd.hold('GET stores/search');
  await app.send(searchQueryChanged('dress'), searchBoxTypingRequest());
  await app.send(searchQueryChanged(''), clearSearchResults());
  release();
  await app.settle();
  expect(screen.getByText('Search History')).toBeOnTheScreen();
});

test.each([
  { typed: 'kettle', searches: 1 },
  { typed: undefined, searches: 0 },
])(
  'back from results over which $typed was typed, $searches new search follows "dress"',
  async ({ typed, searches }) => {
    const app = await startApp('jordan');
    await app.send(searchQueryChanged('dress'), searchBoxTypingRequest());
    if (typed) await app.send(searchQueryChanged(typed, false));
    app.backEnd.calls.length = 0;
    await app.show(<SearchContainer />);
    await app.settle();
    expect(app.backEnd.callsOf('GET search/autocomplete')).toHaveLength(searches);
    expect(screen.queryAllByText('slip dress')).toHaveLength(1 - searches);
  },
);

test('a search that was left before it was sent is sent by the next look', async () => {
  const app = await startApp('jordan');
  await app.send(searchQueryChanged('dress'), searchBoxTypingRequest());
  await app.send(searchQueryChanged('dresse'), searchQueryChanged('dress'));
  await app.show(<SearchContainer />);
  await app.settle();
  expect(screen.getByText('slip dress')).toBeOnTheScreen();
  expect(app.backEnd.callsOf('GET search/autocomplete')).toHaveLength(2);
});
