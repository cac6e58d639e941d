import { screen } from '@testing-library/react-native';

import { searchQueryChanged } from '#/features/shopping/search/actions';
import { getSearchQuery } from '#/features/shopping/search/selectors';
import { clearFilters, toggleFilter } from '#/features/shopping/stores/actions';
import { startApp } from '#/test/startApp';
import { LumoraCardSearch } from './LumoraCardSearch';

const IN_STORE = ['has_in_store'];

test.each([
  ['its own filter goes', [], [], []],
  ['a filter that was on stays', [toggleFilter('has_in_store')], [], IN_STORE],
  ['a filter that the tab has cleared stays off', [], [clearFilters()], []],
])('on closing the query is cleared, and %s', async (_name, before, meanwhile, after) => {
  const app = await startApp('till', { flagSet: 'older' });
  await app.send(...before);
  await app.show(<LumoraCardSearch />);
  expect(app.getState().store.activeFilters).toEqual(IN_STORE);

  await app.send(...meanwhile);
  await app.send(searchQueryChanged('fern'));
  screen.unmount();
  expect(app.getState().store.activeFilters).toEqual(after);
  expect(getSearchQuery(app.getState())).toBe('');
});
