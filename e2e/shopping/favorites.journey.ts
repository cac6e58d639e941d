import assert from 'node:assert/strict';

import { offerOf } from '#/backend/shop/offers';
import { stores } from '#/backend/shop/stores';
import {
  isTabBarInSight,
  openFavorites,
  openWishlist,
  press,
  tickProducts,
} from '../support/favorites';
import { journey } from '../support/journey';
import { logIn, openSettings } from '../support/logIn';
import type { Phone } from '../support/phone';
import { shownRoutes, waitForRoute } from '../support/routes';

const DETAIL = 'favoriteProductWishlistDetail';

const nameField = ({ page }: Phone) => page.getByLabel('List name');
const heartsIn = ({ page }: Phone, testId: string, checked?: boolean) =>
  page.getByTestId(testId).getByRole('checkbox', { name: 'Favorite', checked });
const centsOf = (text: string) => Number(/[\d,]+[.,]\d\d/.exec(text)![0].replace(/\D/g, ''));

const shownPayments = async ({ page }: Phone) => {
  await page.getByTestId('possiblePayment').first().waitFor();
  const tiles = await page.getByTestId('possiblePayment').allInnerTexts();
  return tiles.map(tile => centsOf(tile.split('\n')[1]));
};

journey(
  'a wishlist is created, renamed and deleted, and products are added and removed',
  async world => {
    const phone = await world.openPhone({}, { signedInAs: 'jordan@mail.test' });
    const { page } = phone;
    await openFavorites(phone);

    await press(phone, 'Create list');
    await nameField(phone).fill('Birthday');
    await nameField(phone).press('Enter');
    await phone.see('List name should be unique.');
    await phone.picture('favorites-name-taken');
    await page.getByText('List name should be unique.').waitFor({ state: 'detached' });
    await press(phone, 'Christmas');
    await press(phone, 'Create list');
    await nameField(phone).waitFor({ state: 'detached' });
    await openWishlist(phone, 'Christmas');
    await phone.see('Save your favorite products');
    await phone.see('Plan a budget for your favorite things');
    await phone.picture('favorites-empty-list');

    const rename = async (name: string) => {
      await press(phone, 'Manage list');
      await press(phone, 'Edit');
      await nameField(phone).fill(name);
      await press(phone, 'Save');
      await page.getByRole('button', { name: 'Edit' }).waitFor({ state: 'detached' });
      await waitForRoute(phone, DETAIL);
    };
    await rename('fail');
    await phone.see('not able to update this wishlist');
    await phone.picture('favorites-rename-failed');
    await rename('Presents');
    await page.getByRole('heading', { name: 'Presents' }).waitFor();

    await press(phone, 'Manage list');
    await phone.picture('favorites-manage');
    await press(phone, 'Delete');
    await phone.picture('favorites-delete');
    await press(phone, 'Delete list');
    await waitForRoute(phone, 'favorites');
    await page.getByText('Presents').first().waitFor({ state: 'detached' });

    await openWishlist(phone, 'Birthday');
    await heartsIn(phone, 'wishlistProducts').nth(0).click();
    await heartsIn(phone, 'wishlistProducts').nth(1).click();
    await phone.settle();
    await heartsIn(phone, 'wishlistProducts', false).nth(1).click();
    await heartsIn(phone, 'wishlistProducts', true).nth(1).waitFor();
    await page.getByTestId('backBtn').last().click();
    await phone.see(/^2 items/);

    await phone.send('link', 'https://lumora.example/en-US/collections/cosy-home');
    await waitForRoute(phone, 'productCollectionModal');
    await heartsIn(phone, 'productCard', false).first().click();
    await page.getByText('Add to list').click();
    await phone.see('Choose list');
    await phone.settle();
    await phone.picture('favorites-choose-list');
    await press(phone, 'Create list');
    await press(phone, 'Exercise');
    await press(phone, 'Create list');
    await page.getByText('Choose list').waitFor({ state: 'detached' });
    await page.getByText('Shop favorites').click();
    await page.getByRole('heading', { name: 'Exercise' }).waitFor();
    await heartsIn(phone, 'wishlistProducts', true).waitFor();

    // The product has moved: the default list is as it was.
    await phone.send('link', 'https://lumora.example/en-US/favorites');
    await phone.see(/^1 item ·/);
    await phone.see(/^5 items ·/);
  },
);

journey('budgeting hides the tab bar and splits what is ticked into four payments', async world => {
  const phone = await world.openPhone({}, { signedInAs: 'ontime@mail.test' });
  const { page } = phone;
  await openFavorites(phone);
  await openWishlist(phone, 'My Favorites');
  const prices = await page
    .getByTestId('wishlistProducts')
    .getByText(/^\$[\d.,]+$/)
    .allInnerTexts();

  await tickProducts(phone, 1);
  await isTabBarInSight(phone, false);
  const total = centsOf(await page.getByTestId('secondaryBottomBar').innerText());
  assert.ok(prices.slice(0, 2).map(centsOf).includes(total));
  await phone.picture('favorites-budgeting');
  await press(phone, 'Plan budget');
  const quarter = Math.floor(total / 4);
  assert.deepEqual(await shownPayments(phone), [quarter, quarter, quarter, total - 3 * quarter]);
  await phone.picture('favorites-plan');
  await phone.escape();
  await waitForRoute(phone, DETAIL);
  await phone.see('1 items selected');

  await phone.pressBack();
  await isTabBarInSight(phone, true);
  assert.equal((await shownRoutes(phone)).at(-1), DETAIL);

  await tickProducts(phone, 0);
  await phone.see('0 items selected');
  await phone.send('link', 'https://lumora.example/my-lumora');
  await waitForRoute(phone, 'myLumoraTab');
  await isTabBarInSight(phone, true);

  await phone.send('link', 'https://lumora.example/en-US/favorites');
  await waitForRoute(phone, 'favorites');
  await phone.picture('favorites-from-another-tab');
  await openWishlist(phone, 'Birthday');
  await page.getByRole('heading', { name: 'Birthday' }).waitFor();
});

journey('who has a payment overdue is led from the plan to the orders', async world => {
  const phone = await world.openPhone(
    { country: 'FR', system: 'ios', small: true },
    { signedInAs: 'camille@mail.test' },
  );
  await openFavorites(phone);
  await phone.picture('favorites-french');
  await openWishlist(phone, 'Anniversaire');
  await tickProducts(phone, 2);
  await phone.picture('favorites-french-budgeting');
  await press(phone, 'Planifier');
  await phone.see('Effectuer un paiement');
  await phone.picture('favorites-french-plan');
  await press(phone, 'Effectuer un paiement');
  await waitForRoute(phone, 'ordersManagement');
  await phone.page.getByTestId('productSelectionToggle').first().waitFor({ state: 'detached' });
});

journey(
  'hearts on stores change at once, the limit is told, and the next consumer sees none of it',
  async world => {
    const phone = await world.openPhone({}, { signedInAs: 'many@mail.test' });
    const { page } = phone;
    const store = stores.find(({ offer }) => offer)!;
    await phone.send('link', `https://lumora.example/en-US/favorites/stores/offers/${store.id}`);
    await waitForRoute(phone, 'offerBottomSheet');
    await phone.see(offerOf(store, 'en-US')!.text);
    await phone.see('offer expires in');
    await phone.picture('favorites-offer');
    await phone.escape();
    await waitForRoute(phone, 'favorites');

    // The back-end refuses to remove the last one.
    const hearts = heartsIn(phone, 'favoriteStores');
    await hearts.nth(3).click();
    await hearts.nth(0).click();
    await phone.settle();
    await heartsIn(phone, 'favoriteStores', true).nth(2).waitFor();
    assert.equal(await heartsIn(phone, 'favoriteStores', false).count(), 1);
    await hearts.nth(0).click();
    await phone.settle();
    assert.equal(await heartsIn(phone, 'favoriteStores', true).count(), 4);

    await page.getByRole('tab', { name: 'Products' }).click();
    await phone.see(/^23 items/);
    await page.getByRole('tab', { name: 'Shop' }).click();
    await page.getByTestId('favoriteStores').waitFor({ state: 'detached' });
    await phone.settle();
    const refused = await heartsIn(phone, 'shopFeed', false).first().elementHandle();
    await refused.click();
    await phone.see('You have reached the maximum number of favorites.');
    assert.equal(await refused.getAttribute('aria-checked'), 'false');

    await openSettings(phone);
    await press(phone, 'Log out');
    await logIn(phone, 'first@mail.test');
    // With no answer, only what the phone kept could show.
    await page.route('**/favorite/v1/collection?*', () => {});
    await openFavorites(phone);
    await page.getByRole('tab', { name: 'Stores' }).click();
    await phone.see('No favorites yet');
    assert.equal(await page.getByText('Birthday').count(), 0);
  },
);
