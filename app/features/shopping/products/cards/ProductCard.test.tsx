import { fireEvent, screen, userEvent } from '@testing-library/react-native';

import { QUEUE_TOAST } from '#/core/sharedComponents/toast/actions';
import type { ToastMessage } from '#/core/sharedComponents/toast/types';
import { addProductFavoriteCache } from '#/features/shopping/favorites/actions';
import { getFavoriteProduct } from '#/features/shopping/favorites/selectors';
import { searchQueryChanged } from '#/features/shopping/search/actions';
import { recordedCalls } from '#/platform/measuring/calls.web';
import { eventsNamed, productItem } from '#/test/productFixtures';
import { startApp } from '#/test/startApp';
import { setProductSearchPrecursor } from '../actions';
import { shapeProductResponse } from '../shapeProduct';
import { getCardTitle, getSalePercent } from './cardFacts';
import { ProductCard } from './ProductCard';

const product = shapeProductResponse(
  productItem('product-20009-13', { original_price: 100, original_price_formatted: '$100.00' }),
);
const heart = () => screen.queryByTestId('favoriteHeartButton');
const pressHeart = () => fireEvent.press(screen.getByTestId('favoriteHeartButton'));

test.each([
  [{ name: '' }, true, 'See more at Tarrow'],
  [{}, false, 'Tarrow Linen shirt'],
  [{}, true, 'Linen shirt'],
  [{ merchantName: '' }, false, 'Linen shirt'],
])('the title with %j, second design %s', async (fields, isDesignV2, title) => {
  await startApp('jordan');
  expect(getCardTitle({ ...product, ...fields }, isDesignV2)).toBe(title);
});

test.each([
  [{ price: '66.5' }, '34% off'],
  [{ originalPrice: '150' }, '50% off'],
  [{ originalPrice: '' }, undefined],
  [{ price: '0' }, undefined],
  [{ price: '120' }, undefined],
  [{ originalPriceFormatted: null }, undefined],
])('the sale badge with %j', async (fields, badge) => {
  await startApp('jordan');
  expect(getSalePercent({ ...product, ...fields })).toBe(badge);
});

test('a press remembers the product, tells how it was found, and opens its page', async () => {
  const app = await startApp('jordan', { flags: { 'in-app-browser': true } });
  const paid = { ...product, affiliateNetwork: 'network' };
  await app.show(<ProductCard product={paid} context="category" position={3} />);
  await app.send(searchQueryChanged('linen'), setProductSearchPrecursor('query-suggestion-click'));
  fireEvent.press(screen.getByText('25% off'));
  await app.settle();

  const { sessionId, url } = app.navigator.params() as Record<string, string>;
  expect(url).toBe(product.productUrl);
  expect(eventsNamed('ShopDirectory - Product - Click')).toMatchObject([
    {
      productId: product.id,
      position: 3,
      query: 'linen',
      context: 'search-query-suggestion',
      paid: true,
      onSaleBadgeDisplayed: true,
      iab_token: sessionId,
    },
  ]);
  expect(recordedCalls('cookies')[0].details).toContain('is_affiliate');
  expect(app.getState().search.recentlyViewedShopItems).toMatchObject([
    { id: product.id, type: 'PRODUCT' },
  ]);
});

test('the heart saves the product, offers a list, and removes it again', async () => {
  const app = await startApp('jordan');
  const saved = () => getFavoriteProduct(product)(app.getState());
  await app.show(<ProductCard product={product} />);
  pressHeart();
  await app.settle();
  expect(saved()).toBeDefined();
  (app.find(QUEUE_TOAST)?.message as ToastMessage | undefined)?.onCtaPress?.();
  expect(app.navigator.current()).toBe('addFavoriteToWishlistBottomSheet');

  pressHeart();
  await app.settle();
  expect(saved()).toBeUndefined();
  expect(eventsNamed('ShopDirectory - Product - Favorite')).toHaveLength(1);
  expect(eventsNamed('ShopDirectory - Product - UnFavorite')).toHaveLength(1);
});

test('in a wishlist the heart adds to that list and removes from it', async () => {
  const app = await startApp('jordan');
  await app.show(<ProductCard product={product} wishlistId="list-1" />);
  app.backEnd.hold('favorite/v1/collection/*/favorite');
  pressHeart();
  await app.settle();
  const entity = { id: product.id };
  await app.send(
    addProductFavoriteCache({ type: 'PRODUCT', createdAt: '', collectionId: 'list-1', entity }),
  );
  pressHeart();
  await app.settle();
  expect(app.backEnd.calls.map(({ request }) => request)).toEqual([
    expect.stringMatching(/^POST .*collection\/list-1\//),
    expect.stringMatching(/^DELETE .*collection\/list-1\//),
  ]);
});

test.each([
  ['newest', { id: '1234567890' }, false],
  ['newest', { isSponsored: true }, true],
  ['older', { isSponsored: true }, true],
] as const)('%s: %j has no heart; marked as an ad: %s', async (flagSet, fields, isMarked) => {
  const app = await startApp('jordan', { flagSet });
  await app.show(<ProductCard product={{ ...product, ...fields }} isDesignV2 />);
  expect(heart()).toBeNull();
  expect(screen.queryByText('Ad') !== null).toBe(isMarked);
});

test('in budget mode only the toggle answers', async () => {
  const app = await startApp('jordan', { flagSet: 'older' });
  const onProductSelect = jest.fn();
  await app.show(<ProductCard product={product} isBudgetMode onProductSelect={onProductSelect} />);
  await userEvent
    .setup({ advanceTimers: jest.advanceTimersByTime })
    .press(screen.getByText('$75.00'));
  fireEvent.press(screen.getByRole('checkbox', { checked: false }));
  expect(onProductSelect).toHaveBeenCalledTimes(1);
  expect(eventsNamed('ShopDirectory - Product - Click')).toEqual([]);
  expect(heart()).toBeNull();
});

test('a picture that fails is replaced, and reported once', async () => {
  const app = await startApp('jordan');
  await app.show(<ProductCard product={product} context="search" />);
  fireEvent(screen.getByTestId('productImage'), 'error');
  pressHeart();
  await app.settle();
  expect(screen.getByTestId('missingProductImage')).toBeOnTheScreen();
  expect(eventsNamed('ShopDirectory - Product - Missing Image')).toMatchObject([
    { mainImage: product.mainImage, context: 'search' },
  ]);
});
