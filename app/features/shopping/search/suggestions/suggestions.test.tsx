import { fireEvent, screen, within } from '@testing-library/react-native';
import { Profiler } from 'react';
import { Image } from 'react-native';

import * as loyalty from '#/features/rewards/loyalty/selectors';
import { getIsGuest } from '#/features/service/device/selectors';
import { searchProductsPaginate } from '#/features/shopping/products/actions';
import { eventsNamed } from '#/test/productFixtures';
import { type RunningApp, startApp } from '#/test/startApp';
import { searchBoxTypingRequest, searchQueryChanged } from '../actions';
import type { SearchPlace } from '../types';
import { SearchSuggestionContainer } from './SearchSuggestionContainer';

const ERROR = /^Sorry, we had trouble/;
const STORE_CLICK = 'ShopDirectory - Store - Click';

const type = (app: RunningApp, query: string) =>
  app.send(searchQueryChanged(query), searchBoxTypingRequest());

const suggest = async (query: string, context: SearchPlace = 'shop', flags = {}) => {
  const app = await startApp('jordan', { flags });
  await app.send(searchQueryChanged(query));
  await app.show(<SearchSuggestionContainer context={context} />);
  await type(app, query);
  await app.settle();
  return app;
};

const tile = (index: number) => screen.getAllByTestId('storeSuggestion')[index];

test('while suggestions load, a further letter redraws nothing of the list', async () => {
  const app = await startApp('jordan');
  const onRender = jest.fn();
  await app.send(searchQueryChanged('d'));
  await app.show(
    <Profiler id="suggestions" onRender={onRender}>
      <SearchSuggestionContainer context="shop" />
    </Profiler>,
  );
  await app.pass(500);
  onRender.mockClear();
  for (const query of ['dr', 'dre', 'dres']) await app.send(searchQueryChanged(query));
  expect(onRender).not.toHaveBeenCalled();
});

test('a tapped suggestion is told as it was listed, under the ad, and opens the products', async () => {
  const app = await suggest('dress');
  const { httpCorrelationId } = app.getState().search;
  expect(eventsNamed('ShopDirectory - Search Query Suggestion Tile - Viewed')).toMatchObject([
    { query: 'dress', suggestions: ['dresses', 'midi dress', 'slip dress'] },
  ]);
  fireEvent.press(screen.getByText('midi dress'));
  expect(eventsNamed('ShopDirectory - Search - Query Suggestion Click')).toMatchObject([
    {
      query: 'dress',
      httpCorrelationId,
      query_suggestion: 'midi dress',
      position: 2,
      numResults: 4,
    },
  ]);
  expect(app.getState().search.recentSearches).toEqual(['midi dress']);
  expect(app.getState().products.precursorAction).toBe('query-suggestion-click');
  expect(app.navigator.current()).toBe('productSearchResults');
});

test('without the product search there are no products, and a suggestion opens the stores', async () => {
  const flags = { 'shop-search-redesign': { productSearchEnabled: false } };
  const app = await suggest('dress', 'shop', flags);
  expect(screen.queryByTestId('seeAllProducts')).toBeNull();
  fireEvent.press(screen.getByText('midi dress'));
  expect(app.navigator.current()).toBe('storeSearchResults');
});

test('a guest searches stores and products, without a token', async () => {
  const app = await startApp('jordan', { signedOut: true, flags: { 'browse-for-guest': true } });
  expect(getIsGuest(app.getState())).toBe(true);
  await app.show(<SearchSuggestionContainer context="shop" />);
  await type(app, 'dress');
  await app.settle();
  expect(app.backEnd.callsOf('GET search/autocomplete')[0].headers.has('Authorization')).toBe(
    false,
  );
  expect(screen.queryByText(ERROR)).toBeNull();
  expect(tile(2)).toBeOnTheScreen();
  fireEvent.press(screen.getByText('midi dress'));
  expect(app.navigator.current()).toBe('productSearchResults');
});

test('flags put the stores first and hide their count', async () => {
  await suggest('dress', 'shop', {
    'shop-search-redesign': { productSearchEnabled: true, storeSuggestionsFirst: true },
    'hide-search-results-count': { hide_store_count: true },
  });
  expect(screen.getAllByTestId(/^(storeSuggestion|suggestionRow)$/)[0]).toBe(tile(0));
  expect(screen.getByText(/^Stores\s*$/)).toBeOnTheScreen();
  expect(screen.queryByText(/^Stores \d/)).toBeNull();
  expect(screen.getByText(/^Products \d/)).toBeOnTheScreen();
});

test('a tile whose logo fails shows the name, and still opens its store', async () => {
  await suggest('dress');
  const name = tile(2).props.accessibilityLabel;
  expect(within(tile(2)).queryByText(name)).toBeNull();
  fireEvent(within(tile(2)).UNSAFE_getByType(Image), 'error');
  fireEvent.press(within(tile(2)).getByText(name));
  expect(eventsNamed(STORE_CLICK)).toMatchObject([{ merchantName: name, position: 2 }]);
});

test('a further page that failed leaves the suggested products', async () => {
  const app = await suggest('last chance');
  await app.send(searchProductsPaginate());
  expect(app.getState().products.searchError).toBe(true);
  expect(screen.getAllByTestId('productCard')).not.toEqual([]);
});

test('each ad counts as seen once, and its tap as paid', async () => {
  const app = await suggest('dress');
  fireEvent.press(screen.getByTestId('sponsoredSuggestion'));
  fireEvent.press(tile(1));
  await app.settle();
  const impressions = app.backEnd.calls.filter(({ request }) => /impression/.test(request));
  expect(impressions).toHaveLength(3);
  expect(eventsNamed('ShopDirectory - Sponsored Search Tile - Viewed')).toHaveLength(2);
  expect(eventsNamed(STORE_CLICK)).toMatchObject([
    { paid: true, type: 'query', position: 0, totalResults: 4 },
    { paid: true, type: 'tile', position: 1 },
  ]);
  expect(app.getState().search).toMatchObject({
    recentSearches: ['dress'],
    recentlyViewedShopItems: [],
  });
});

test('in store a tile opens the merchant’s page, also a sponsored one', async () => {
  const app = await suggest('dress', 'in-store');
  fireEvent.press(tile(0));
  expect(app.navigator.current()).toBe('lumoraCardInStoreMerchant');
  expect(eventsNamed(STORE_CLICK)).toEqual([]);
});

test('the gift-card store opens only after its invitation to the loyalty program', async () => {
  const app = await suggest('dress');
  jest.spyOn(loyalty, 'isEligibleForGiftCardAndNotEnrolled').mockReturnValueOnce(() => true);
  fireEvent.press(tile(3));
  expect(app.navigator.current()).toBe('loyaltyOptInBottomSheet');
  expect(eventsNamed(STORE_CLICK)).toEqual([]);
  (app.navigator.params() as { doAfterClosing: () => void }).doAfterClosing();
  expect(eventsNamed(STORE_CLICK)).toMatchObject([{ context: 'search-preview', position: 3 }]);
});

test.each([
  { query: 'fail products', hasList: true },
  { query: 'fail stores', hasList: true },
  { query: 'fail all', hasList: false },
])('"$query" is told once, over nothing of the search before', async ({ query, hasList }) => {
  const app = await suggest('dress');
  await type(app, query);
  expect(screen.getAllByText(ERROR)).toHaveLength(1);
  expect(screen.queryAllByTestId(/^(productCard|storeSuggestion)$/)).toEqual([]);
  expect(Boolean(screen.queryByTestId('suggestion-container'))).toBe(hasList);
});
