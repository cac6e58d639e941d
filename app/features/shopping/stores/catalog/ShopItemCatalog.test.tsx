import { screen, within } from '@testing-library/react-native';

import { shapeProductResponse } from '#/features/shopping/products/shapeProduct';
import { productItem } from '#/test/productFixtures';
import { startApp } from '#/test/startApp';
import { ShopItemCatalog } from './ShopItemCatalog';

test('stores and products of one list go to a tab each', async () => {
  const app = await startApp('jordan');
  const [first, second] = Object.values(app.getState().store.items);
  const product = shapeProductResponse(productItem('lamp'));
  await app.show(<ShopItemCatalog shopItems={[first, product, second]} />);

  const hidden = { includeHiddenElements: true };
  const counts = screen
    .getAllByTestId('shopItemGrid', hidden)
    .map(grid =>
      ['storeCard', 'productCard'].map(id => within(grid).queryAllByTestId(id, hidden).length),
    );
  expect(counts).toEqual([
    [2, 0],
    [0, 1],
  ]);
});
