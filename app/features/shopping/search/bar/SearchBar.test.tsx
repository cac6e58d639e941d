import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { searchStoresSuccess } from '#/features/shopping/stores/actions';
import { showScreen } from '#/test/showScreen';
import { searchBoxTypingRequest, searchQueryChanged } from '../actions';
import { openSearchPlace } from '../shopAndInStore';
import { SearchBar } from './SearchBar';

type Props = ComponentProps<typeof SearchBar>;

const TYPING = 'search/SEARCH_BOX_TYPING_REQUEST';
const IN_STORE = 'search/IN_STORE_SEARCH_REQUEST';
const WITH_PRODUCTS = 'in-store-search-results-show-products';
const storesFound = searchStoresSuccess({ data: [], meta: { total: 3 } });

const type = (text: string) => fireEvent.changeText(screen.getByTestId('searchBarInput'), text);
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

/** Gives the types of the requests that the bar has started. */
const showBar = (props: Props, options?: Parameters<typeof showScreen>[1]) => {
  const { actions } = showScreen(<SearchBar {...props} />, options);
  return () => actions.map(action => action.type).filter(name => name?.endsWith('_REQUEST'));
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each<[Props, string[], string]>([
  [{}, [], TYPING],
  [{ currentRouteName: 'productSearchResults' }, [], 'search/SEARCH_PRODUCTS_REQUEST'],
  [{ currentRouteName: 'storeSearchResults' }, [], 'store/SEARCH_STORES_REQUEST'],
  [{ context: 'in-store' }, [], IN_STORE],
  [{ context: 'in-store' }, [WITH_PRODUCTS], TYPING],
  [{ context: 'location-search' }, [WITH_PRODUCTS], IN_STORE],
])('%j with %j sends %s, once, after a pause', (props, flags, request) => {
  const requests = showBar(props, { flags });
  type('la');
  wait(900);
  type('lamp');
  wait(900);
  expect(requests()).toEqual([]);
  wait(5000);
  expect(requests()).toEqual([request]);
});

test.each<[string, () => void]>([
  ['deleted', () => type('')],
  ['cleared', () => fireEvent.press(screen.getByTestId('clearSearchButton'))],
  ['left', () => screen.unmount()],
])('a text that is %s during the pause is not searched for', (_how, end) => {
  const requests = showBar({});
  type('lamp');
  end();
  wait(2000);
  expect(requests()).toEqual([]);
});

test('a text that the screen has searched for is searched for again only once it is typed again', () => {
  const store = showScreen(<SearchBar />);
  const searches = () => store.actions.filter(action => action.type === TYPING);
  type('lamp');
  act(() => void store.dispatch(searchBoxTypingRequest()));
  wait(2000);
  expect(searches()).toHaveLength(1);
  type('lam');
  type('lamp');
  wait(2000);
  expect(searches()).toHaveLength(2);
});

test('in store the return key searches at once, and nothing overtakes that search', () => {
  const requests = showBar({ context: 'in-store' });
  type('lamp');
  fireEvent(screen.getByTestId('searchBarInput'), 'submitEditing');
  wait(2000);
  expect(requests()).toEqual([IN_STORE]);
});

test('a text waits while the tab with the other search is on show', () => {
  const store = showScreen(<SearchBar />, {
    before: [openSearchPlace('in-store'), searchQueryChanged('fern'), openSearchPlace('shop')],
  });
  const searches = () => store.actions.filter(action => action.type === TYPING);
  type('lamp');
  act(() => void store.dispatch(openSearchPlace('in-store')));
  wait(2000);
  expect(searches()).toEqual([]);
  act(() => void store.dispatch(openSearchPlace('shop')));
  wait(2000);
  expect(searches()).toHaveLength(1);
});

test.each<[Props['context'], string[]]>([
  ['in-store', []],
  ['location-search', [IN_STORE]],
])('after a search that found stores, typing in "%s" sends %j', (context, expected) => {
  const requests = showBar({ context }, { before: [storesFound] });
  type('Perth');
  wait(1000);
  expect(requests()).toEqual(expected);
});

test.each<[Props['context'], boolean]>([
  ['search', true],
  ['location-search', false],
])('the return key in "%s" saves the query: %s', (context, isSaved) => {
  const store = showScreen(<SearchBar context={context} />);
  type('lamp');
  fireEvent(screen.getByTestId('searchBarInput'), 'submitEditing');
  expect(store.getState().search.recentSearches).toEqual(isSaved ? ['lamp'] : []);
});
