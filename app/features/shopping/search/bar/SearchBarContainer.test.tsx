import { fireEvent, screen } from '@testing-library/react-native';

import { getUniqueId } from '#/core/config/deviceFacts';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { AppAction } from '#/core/state/actions';
import { setActiveProductSearchFilters } from '#/features/shopping/products/actions';
import { setSortOrder } from '#/features/shopping/stores/actions';
import * as alert from '#/platform/system/alert';
import * as clipboard from '#/platform/system/clipboard';
import { showScreen } from '#/test/showScreen';
import { SearchBarContainer } from './SearchBarContainer';

const RESET = ['store/CLEAR_FILTERS', 'store/SET_SORT_ORDER', 'search/SEARCH_BOX_TYPING_REQUEST'];

test.each<[string, AppAction[], string[], string]>([
  ['searchContainer', [], ['search/CLEAR_SEARCH_RESULTS'], 'shopDirectory'],
  ['productSearchResults', [], [], 'searchContainer'],
  ['storeSearchResults', [setSortOrder('newest')], RESET, 'searchContainer'],
  [
    'productSearchResults',
    [setActiveProductSearchFilters({ on_sale: false })],
    RESET,
    'searchContainer',
  ],
])('back from %s after %j', (route, before, sent, destination) => {
  const navigate = jest.spyOn(NavigationService, 'navigate');
  const { actions } = showScreen(<SearchBarContainer currentRouteName={route} />, { before });
  actions.length = 0;
  fireEvent.press(screen.getByTestId('searchBackButton'));
  expect(actions.map(({ type }) => type)).toEqual(sent);
  expect(navigate).toHaveBeenLastCalledWith(destination);
});

test('the badge counts the filters that are on', () => {
  showScreen(<SearchBarContainer currentRouteName="productSearchResults" />, {
    before: [setActiveProductSearchFilters({ on_sale: true, brands: undefined })],
  });
  expect(screen.getByTestId('searchFiltersBadge')).toHaveTextContent('1');
});

test('the eleventh tap on the logo shows the ids, and one alert at a time', () => {
  const showAlert = jest.spyOn(alert, 'showAlert').mockImplementation(() => {});
  const copyText = jest.spyOn(clipboard, 'copyText').mockResolvedValue();
  showScreen(<SearchBarContainer currentRouteName="shopDirectory" />);
  const tap = () => fireEvent.press(screen.getByLabelText('Lumora'));
  for (let taps = 0; taps < 10; taps += 1) tap();
  expect(showAlert).not.toHaveBeenCalled();
  tap();
  tap();
  expect(showAlert).toHaveBeenCalledTimes(1);
  showAlert.mock.calls[0][2]?.[1].onPress?.();
  expect(copyText).toHaveBeenCalledWith(getUniqueId());
  tap();
  expect(showAlert).toHaveBeenCalledTimes(2);
});
