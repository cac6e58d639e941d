import { screen } from '@testing-library/react-native';

import { searchQueryChanged } from '#/features/shopping/search/actions';
import { getSearchQuery } from '#/features/shopping/search/selectors';
import { openSearchPlace } from '#/features/shopping/search/shopAndInStore';
import { toggleFilter } from '#/features/shopping/stores/actions';
import { startApp } from '#/test/startApp';
import { LumoraCardSearch } from './LumoraCardSearch';

test('it finds only stores that can be visited, and leaves the search of the shop alone', async () => {
  const app = await startApp('till', { flagSet: 'older' });
  await app.send(searchQueryChanged('kettle'), toggleFilter('has_offer'));
  await app.show(<LumoraCardSearch />);
  expect(app.getState().store.activeFilters).toEqual(['has_in_store']);

  await app.send(searchQueryChanged('fern'));
  screen.unmount();
  expect(getSearchQuery(app.getState())).toBe('');
  await app.send(openSearchPlace('shop'));
  expect(getSearchQuery(app.getState())).toBe('kettle');
  expect(app.getState().store.activeFilters).toEqual(['has_offer']);
});
