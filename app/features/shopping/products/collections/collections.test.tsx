import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen } from '@testing-library/react-native';

import type { FeedProduct } from '#/features/shopping/feed/types';
import { startApp } from '#/test/startApp';
import { eventsNamed } from '#/test/storeCards';
import {
  checkShowProductCollectionUpdatedTag,
  UPDATE_SHOW_PRODUCT_COLLECTION_UPDATED_TAG,
} from '../actions';
import { ProductCollection } from './ProductCollection';
import { ProductCollectionBlock } from './ProductCollectionBlock';
import { ProductCollectionBlockItem } from './ProductCollectionBlockItem';
import { ProductCollectionCard } from './ProductCollectionCard';
import { ProductCollectionList } from './ProductCollectionList';
import { getProductShape } from './shapeCollectionProduct';
import type { Collection } from './types';
import { collectionTimestampKey } from './updatedTag';

const aProduct = (index: number): FeedProduct => ({
  id: `product-${index}`,
  name: `Lamp ${index}`,
  url: `https://halo.test/${index}`,
  price: '$40',
  sale: index === 0 ? { percentOff: '20', originalPrice: '$50' } : null,
  resources: { imageUrl: `https://pictures.test/${index}` },
  merchant: { id: '77', name: 'Halo', isSingleUsePayment: false, affiliateNetwork: null },
  store: { id: '20001', name: 'Halo' },
});

const aCollection = (count: number, fields?: Partial<Collection>): Collection => ({
  id: '5',
  name: 'Lamps',
  slug: 'lamps',
  position: 3,
  totalProductCount: '17',
  products: Array.from({ length: count }, (_, index) => aProduct(index)),
  ...fields,
});

test.each([
  [4, 0, false],
  [5, 5, false],
  [6, 4, true],
])('the card of %i products has %i pictures', async (count, pictures, countsTheRest) => {
  const app = await startApp('jordan');
  await app.show(<ProductCollectionCard collection={aCollection(count)} />);
  expect(screen.queryAllByTestId('collectionImage')).toHaveLength(pictures);
  expect(Boolean(screen.queryByText('+13'))).toBe(countsTheRest);
});

test('opening an updated collection stores its mark and takes its badge away', async () => {
  const app = await startApp('jordan', { flagSet: 'older' });
  await app.show(<ProductCollectionBlock context="Shop Page" />);
  await app.settle();
  const badges = screen.getAllByText('Updated').length;
  fireEvent.press(screen.getAllByTestId('productCollectionCard')[0]);
  await app.settle();

  const [{ id, lastUpdated }] = app.getState().products.recommendedCollections[0].collections;
  expect(await AsyncStorage.getItem(collectionTimestampKey(id))).toBe(lastUpdated);
  expect(screen.queryAllByText('Updated')).toHaveLength(badges - 1);
});

test.each([
  [null, '2026-02', true],
  ['2026-01', '2026-02', true],
  ['2026-02', '2026-02', false],
  [null, null, false],
])('a collection opened at %s and updated at %s is tagged: %s', async (opened, updated, show) => {
  const app = await startApp('jordan');
  if (opened) await AsyncStorage.setItem(collectionTimestampKey('9'), opened);
  await app.send(checkShowProductCollectionUpdatedTag('9', updated));
  expect(app.find(UPDATE_SHOW_PRODUCT_COLLECTION_UPDATED_TAG)).toMatchObject({ show });
});

test('a group of one shows its child, and only "See All" hands the origin on', async () => {
  const app = await startApp('jordan');
  const origin = { backTitle: 'Back', analytics: { context: 'page', adId: 9 } };
  const group = aCollection(0, { id: '1', name: 'Picks', collections: [aCollection(3)] });
  await app.show(<ProductCollectionBlockItem item={group} {...origin} />);
  expect(screen.getAllByText('$50')).toHaveLength(1);

  fireEvent.press(screen.getByText('Picks'));
  expect(app.navigator.params()).toEqual({ id: '5', name: 'Lamps', slug: 'lamps', productIds: [] });
  fireEvent.press(screen.getByText('See All'));
  expect(app.navigator.params()).toMatchObject(origin);
  expect(eventsNamed('ShopDirectory - Collection List - Click')).toMatchObject([
    { collectionId: '1', clickObject: 'Header Button', context: 'page' },
    { collectionId: '5', clickObject: 'See All', adId: 9, storeId: '20001' },
  ]);

  fireEvent.press(screen.getByText('Lamp 1'));
  expect(eventsNamed('ShopDirectory - Product - Click')).toMatchObject([
    { productId: 'product-1', merchantId: 77, collectionId: '5', position: 3, adId: 9 },
  ]);
});

test.each([
  [{ slug: 'cosy-home', products: 'from a link' as never }, 'A warm home'],
  [{ slug: '', products: [getProductShape(aProduct(1))] }, 'Lamp 1'],
  [{ slug: 'unknown' }, 'No products available'],
  [{ slug: '..' }, 'No products available'],
])("a collection's page, case %#", async (props, text) => {
  const app = await startApp('jordan');
  await app.show(<ProductCollection {...props} />);
  await app.settle();
  expect(screen.getByText(text)).toBeTruthy();
});

test("a collection's page that failed to load can be tried again", async () => {
  const app = await startApp('jordan');
  app.backEnd.fail('GET collections/*/products', '500');
  await app.show(<ProductCollection slug="cosy-home" />);
  await app.settle();
  app.backEnd.mend();
  fireEvent.press(screen.getByText('Try again'));
  await app.settle();
  expect(screen.getByText('A warm home')).toBeTruthy();
});

test.each([
  ['picked-for-you', '6 Collections'],
  ['unknown', 'Sorry, something went wrong.'],
])('the group %s is loaded by its slug, whatever text a link adds', async (slug, text) => {
  const app = await startApp('jordan');
  await app.show(<ProductCollectionList slug={slug} productCollection={'x' as never} />);
  await app.settle();
  expect(screen.getByText(text)).toBeTruthy();
});
