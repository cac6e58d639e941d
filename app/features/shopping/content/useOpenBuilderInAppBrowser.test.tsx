import { NavigationContext } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import type { ContextType } from 'react';

import { stores } from '#/backend/shop/stores';
import * as ghostCard from '#/features/shopping/singleUseCard/openGhostCardBrowser';
import { blocks, eventsNamed } from '#/test/content';
import { startApp } from '#/test/startApp';

const LINK = 'https://merchant.example/summer';
const STORE_CLICK = 'ShopDirectory - Store - Click';
const PRODUCT_CLICK = 'ShopDirectory - Product - Click';

const showButton = async (link: object, isFocused = () => true, other: object = {}) => {
  const navigation = { isFocused } as ContextType<typeof NavigationContext>;
  const app = await startApp('jordan', { flags: { 'in-app-browser': true } });
  await app.show(
    <NavigationContext value={navigation}>
      {blocks(['Button', { text: 'Go', url: LINK, ...link }], ['Button', other])}
    </NavigationContext>,
  );
  const press = (text = 'Go') => {
    fireEvent.press(screen.getByText(text));
    return app.settle();
  };
  return { app, press };
};

test("a store opens at the block's link, with its own identity", async () => {
  const { app, press } = await showButton({ linkType: 'store', linkObjectId: '20024' });
  await press();
  const params = app.navigator.params() as { sessionId: string };
  expect(params).toMatchObject({ url: LINK, storeId: '20024', storeName: 'Tidewater Swim' });
  expect(eventsNamed(STORE_CLICK)).toMatchObject([
    { shopUrl: LINK, pageTitle: 'Summer', iab_token: params.sessionId },
  ]);
});

test('a missing product is waited for, and opens once at its own address', async () => {
  const { app, press } = await showButton({ linkType: 'product', linkObjectId: 'product-20022-3' });
  const release = app.backEnd.hold('GET products');
  await press();
  await press();
  expect(app.navigator.screens).toEqual([]);
  release();
  await app.settle();
  expect(app.navigator.screens).toEqual(['inAppBrowser']);
  expect(app.navigator.params()).toMatchObject({
    url: expect.stringContaining('products/product-20022-3'),
  });
  expect(eventsNamed(PRODUCT_CLICK)).toHaveLength(1);
});

test('of two blocks that were pressed, only the last one opens', async () => {
  const { app, press } = await showButton({ linkType: 'store', linkObjectId: '20024' }, undefined, {
    text: 'Below',
    linkType: 'product',
    linkObjectId: 'product-20022-3',
  });
  const release = app.backEnd.hold('GET *');
  await press('Below');
  await press();
  release();
  await app.settle();
  expect(app.navigator.screens).toEqual(['inAppBrowser']);
  expect(app.navigator.params()).toMatchObject({ storeId: '20024' });
});

test('a store that arrives after the screen was left opens nothing', async () => {
  let isFocused = true;
  const { app, press } = await showButton(
    { linkType: 'store', linkObjectId: '20024' },
    () => isFocused,
  );
  const release = app.backEnd.hold('GET stores/*');
  await press();
  isFocused = false;
  release();
  await app.settle();
  expect(app.navigator.screens).toEqual([]);
});

test.each([
  { linkType: 'generic', linkObjectId: '20024' },
  { linkType: 'store' },
  { linkType: 'store', linkObjectId: '1' },
  { linkType: 'store', linkObjectId: '..' },
  { linkType: 'product' },
  { linkType: 'product', linkObjectId: 'gone' },
])('%j opens as a plain link', async link => {
  const { app, press } = await showButton(link);
  await press();
  expect(app.navigator.params()).toMatchObject({ url: LINK, hideBrowserMenuAndControls: true });
  expect(eventsNamed('Shop - Button - Click')).toHaveLength(1);
  expect([...eventsNamed(STORE_CLICK), ...eventsNamed(PRODUCT_CLICK)]).toEqual([]);
});

test.each([
  [LINK, 1],
  ['javascript:steal()', 0],
])('a single-use-card store with the link %s opens %i times', async (url, times) => {
  const openBrowser = jest.spyOn(ghostCard, 'openGhostCardBrowser');
  const linkObjectId = String(stores.find(({ isSingleUse }) => isSingleUse)!.id);
  const { press } = await showButton({ linkType: 'store', linkObjectId, url });
  await press();
  expect(openBrowser).toHaveBeenCalledTimes(times);
});
