import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { setFlagDebugOverrideEnabled } from '#/core/featureFlags/actions';
import { SHOP_FAVORITE } from '#/features/shopping/favorites/constants';
import { saveShopItemViewed } from '#/features/shopping/search/actions';
import { startApp } from '#/test/startApp';
import { setActiveProductCategoryFilters } from '../actions';
import { ProductCatalog } from './ProductCatalog';
import { RecentlyViewedShopItemsCarousel } from './RecentlyViewedShopItemsCarousel';
import { ShopItemGrid } from './ShopItemGrid';

test('without matches, clearing the filters lists the category again', async () => {
  const app = await startApp('jordan');
  await app.send(setActiveProductCategoryFilters({ brands: ['Nobody'] }));
  await app.show(<ProductCatalog category={{ id: '7', slug: 'women' }} products={[]} />);
  fireEvent.press(screen.getByText('Clear filters'));
  await app.settle();
  expect(app.getState().products.categoryActiveFilters).toEqual({});
  expect(app.getState().products.fetchedIds[7]?.length).toBeGreaterThan(0);
});

test('a loading grid shows neither footer nor empty state', async () => {
  const app = await startApp('jordan');
  const text = <Text>Nothing</Text>;
  await app.show(<ShopItemGrid loading ListFooterComponent={text} ListEmptyComponent={text} />);
  expect(screen.getByTestId('shopItemGridLoading')).toBeTruthy();
  expect(screen.queryByText('Nothing')).toBeNull();
});

test.each([
  [undefined, 2],
  ['in-store', 1],
])('recently viewed, in the context %s: %i', async (context, count) => {
  const app = await startApp('jordan');
  const stores = Object.values(app.getState().store.items);
  for (const isVisited of [true, false]) {
    const store = stores.find(({ hasLocations }) => hasLocations === isVisited)!;
    await app.send(saveShopItemViewed(store, SHOP_FAVORITE));
  }
  await app.show(<RecentlyViewedShopItemsCarousel context={context} />);
  expect(screen.getAllByTestId('storeCard')).toHaveLength(count);
});

test('recently viewed leaves out a store whose single-use card is switched off', async () => {
  const app = await startApp('jordan');
  for (const id of ['20001', '20002']) await app.send(saveShopItemViewed({ id }, SHOP_FAVORITE));
  await app.show(<RecentlyViewedShopItemsCarousel />);
  expect(screen.getAllByTestId('storeCard')).toHaveLength(2);
  await app.send(setFlagDebugOverrideEnabled('ghost-card-rollout-20002', { enabled: false }));
  expect(screen.getAllByTestId('storeCard')).toHaveLength(1);
});
