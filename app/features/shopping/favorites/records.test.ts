import { initialiseLocale } from '#/core/i18n/locale';
import type { ProductRecord } from '#/features/shopping/products/types';
import type { StoreRecord } from '#/features/shopping/stores/types';
import { fetchFavoritesStateFromResponse } from './fromResponse';
import { populateFavorites } from './populateFavorites';
import { sortByFavoriteCreatedAt } from './sortByFavoriteCreatedAt';
import type { FavoriteAnswer } from './types';

const item = (type: string, entity: object) => ({ type, createdAt: '', entity }) as FavoriteAnswer;

test('an answer is kept by kind and id: unknown kinds are skipped, and the later of two stays', () => {
  const favorites = fetchFavoritesStateFromResponse([
    item('SHOP', { id: 7, name: 'First' }),
    item('BRAND', { id: 7 }),
    item('PRODUCT', { id: '7', imageUrl: '//a.example/7.png', price: { amount: 19.99 } }),
    item('PRODUCT', { id: '8', price: { amount: 0 }, merchantId: null, shopName: null }),
    item('SHOP', { id: 7, name: 'Second', singleUsePayment: true, offer: { ends_at: 'May' } }),
  ]);
  expect(Object.keys(favorites)).toEqual(['SHOP-7', 'PRODUCT-7', 'PRODUCT-8']);
  expect(Object.values(favorites).map(({ entity }) => entity)).toMatchObject([
    { name: 'Second', isSingleUseCardStore: true, offer: { endsAt: 'May' } },
    { imageUrl: 'https://a.example/7.png', price: { amount: '19.99' } },
    { price: { amount: null }, originalPrice: { amount: null }, merchantId: 0, merchantName: '' },
  ]);
});

test('a product is its own record, else made from the favourite and its store, else left out', async () => {
  await initialiseLocale('NORTH_AMERICA', 'US');
  const store = { id: '7', name: 'Fern', mainImage: 'fern.png', logo: 'logo.png' } as StoreRecord;
  const loaded = { id: 'a', name: 'Loaded' } as ProductRecord;
  const favorites = fetchFavoritesStateFromResponse([
    item('PRODUCT', { id: 'a', shopId: '7', name: 'Kept' }),
    item('PRODUCT', { id: 'b', shopId: '7', name: null, merchantId: '12' }),
    item('PRODUCT', { id: 'c', shopId: '9' }),
    item('SHOP', { id: 7 }),
    item('SHOP', { id: 9 }),
  ]);
  expect(populateFavorites(favorites, { 7: store }, { a: loaded })).toMatchObject({
    stores: [store],
    products: [loaded, { name: 'Fern Product', mainImage: 'fern.png', merchantId: 12, price: '' }],
  });
});

test('the newest favourite comes first, and what has none keeps its order at the end', () => {
  const sorted = sortByFavoriteCreatedAt([
    { id: 1 },
    { id: 2, favorite: { createdAt: '2024-01-01T00:00:00Z' } },
    { id: 3, favorite: {} },
    { id: 4, favorite: { createdAt: '2024-03-01T00:00:00Z' } },
  ]);
  expect(sorted.map(({ id }) => id)).toEqual([4, 2, 1, 3]);
});
