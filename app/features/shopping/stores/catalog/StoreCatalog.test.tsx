import { fireEvent, screen } from '@testing-library/react-native';

import { sizes } from '#/core/styles/tachyons';
import { openSearchPlace } from '#/features/shopping/search/shopAndInStore';
import { startApp } from '#/test/startApp';
import { aStore, eventsNamed } from '#/test/storeCards';
import { StoreCatalog, type StoreCatalogProps } from './StoreCatalog';

const show = async (props?: StoreCatalogProps) => {
  const flags = { 'shop-directory-in-store': true };
  const app = await startApp('jordan', { flagSet: 'older', flags });
  await app.show(<StoreCatalog stores={[aStore()]} displayStoreListControls {...props} />);
  return app;
};

test.each<[StoreCatalogProps, string[]]>([
  [{}, ['Offers', 'In-Store', 'In-Store Map']],
  [{ stores: [aStore({ isSingleUseCardStore: true })] }, ['Offers']],
  [{ type: 'in-store', displayOfferFilter: false }, ['In-Store Map']],
  [{ hasLocations: false }, ['Offers', 'In-Store']],
  [{ productsOnBrowseEnabled: true, context: 'category' }, ['Offers', 'In-Store']],
  [{ hideControls: true }, []],
])('chips, case %#', async (props, chips) => {
  await show(props);
  const all = ['Offers', 'In-Store', 'In-Store Map'];
  expect(all.filter(chip => screen.queryByText(chip))).toEqual(chips);
});

test('a filter hides the featured stores, and only switching it on is logged', async () => {
  const onFilterChange = jest.fn();
  await show({ featuredStores: [aStore({ id: '9', name: 'Star' })], onFilterChange });
  fireEvent.press(screen.getByText('Offers'));
  expect(screen.queryByLabelText('Star')).toBeNull();
  fireEvent.press(screen.getByText('Offers'));
  expect(screen.getByLabelText('Star')).toBeTruthy();
  expect(eventsNamed('Filter - Offers - Click')).toHaveLength(1);
  expect(onFilterChange).toHaveBeenCalledTimes(2);
});

test('the reset of an empty list keeps the filters that have no chip', async () => {
  const app = await show({ stores: [], type: 'in-store', displayOfferFilter: false });
  await app.send(openSearchPlace('in-store'));
  fireEvent.press(screen.getByText('Reset'));
  expect(app.getState().store.activeFilters).toEqual(['has_in_store', 'has_offer']);
});

test('a title that wraps shrinks, down to the smallest size', async () => {
  await show({ titleText: 'Long' });
  const lines = [{ width: 100 }, { width: 20 }];
  for (const step of ['f4', 'f5', 'f6', 'f7', 'f8', 'f8'] as const) {
    fireEvent(screen.getByText('Long'), 'textLayout', { nativeEvent: { lines } });
    expect(screen.getByText('Long')).toHaveStyle({ fontSize: sizes[step] });
  }
});
