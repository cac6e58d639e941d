import { fireEvent, screen, within } from '@testing-library/react-native';

import {
  searchProductsRequest,
  setActiveProductSearchFilters,
} from '#/features/shopping/products/actions';
import { eventsNamed } from '#/test/productFixtures';
import { type RunningApp, startApp } from '#/test/startApp';
import { searchBoxTypingRequest, searchQueryChanged } from '../actions';
import { ProductSearchResultsContainer } from './ProductSearchResultsContainer';
import { resultCountText } from './resultCountText';
import { StoreSearchResultsContainer } from './StoreSearchResultsContainer';

const search = async (query: string) => {
  const app = await startApp('jordan');
  await app.send(searchQueryChanged(query), searchBoxTypingRequest());
  return app;
};

const reachEnd = async (app: RunningApp, list: string) => {
  fireEvent(screen.getByTestId(list), 'endReached');
  await app.settle();
};

test('Italian has a plural of its own', async () => {
  await startApp('giulia');
  expect([0, 1, 2].map(resultCountText)).toEqual(['0 risultati', '1 risultato', '2 risultati']);
});

test('ads are counted and mixed in, but not among filtered products', async () => {
  const app = await search('dress');
  await app.show(<ProductSearchResultsContainer />);
  const total = app.getState().products.searchResultsTotal ?? 0;
  expect(screen.getByText(`${total + 4} results`)).toBeOnTheScreen();
  const cards = screen.getAllByTestId('productCard').slice(0, 4);
  expect(cards.map(card => within(card).queryAllByText('Ad').length)).toEqual([0, 1, 0, 1]);
  expect(eventsNamed('ShopDirectory - Sponsored Product Search Tile - Viewed')).toMatchObject([
    { screenContext: 'productResultPage', productSponsoredCount: 4 },
  ]);
  await app.send(setActiveProductSearchFilters({ on_sale: true }), searchProductsRequest());
  expect(screen.getAllByTestId('productCard')).not.toEqual([]);
  expect(screen.queryByText('Ad')).toBeNull();
});

describe.each([
  ['product-results', ProductSearchResultsContainer, 'POST product/search'],
  ['store-results', StoreSearchResultsContainer, 'GET stores/search'],
])('%s', (list, Results, route) => {
  test.each([
    { query: 'kettle', calls: 1, errors: 0 },
    { query: 'last chance', calls: 2, errors: 1 },
    { query: 'fail all', calls: 1, errors: 1 },
  ])('at the end of "$query" the calls stop at $calls', async ({ query, calls, errors }) => {
    const app = await search(query);
    await app.show(<Results />);
    await reachEnd(app, list);
    await reachEnd(app, list);
    expect(app.backEnd.callsOf(route)).toHaveLength(calls);
    expect(screen.queryAllByText(/^Sorry, we had trouble/)).toHaveLength(errors);
    expect(screen.queryByText(/^No (results|matches) found/)).toBeNull();
    screen.queryAllByText('Try again').forEach(link => fireEvent.press(link));
    await app.settle();
    expect(app.backEnd.callsOf(route)).toHaveLength(calls + errors);
  });

  test('a failed search is told in place of the count before it, a failed page at the end', async () => {
    const app = await search('last chance');
    await app.show(<Results />);
    const told = () =>
      screen
        .getAllByText(/^(Sorry|\d+ results)/)
        .map(({ props }) => [props.children].flat().join(''));
    await reachEnd(app, list);
    expect(told()).toEqual([expect.stringMatching(/results$/), expect.stringMatching(/^Sorry/)]);
    const release = app.backEnd.hold(route);
    await app.send(searchQueryChanged('fail all'), searchBoxTypingRequest());
    release();
    await app.settle();
    expect(told()).toEqual([expect.stringMatching(/^Sorry/)]);
  });
});
