import assert from 'node:assert/strict';

import { findCategory, productsOf, storesOf } from '#/backend/shop/categories';
import { press } from '../support/favorites';
import { journey } from '../support/journey';
import type { Phone } from '../support/phone';
import { waitForRoute } from '../support/routes';

const link = (phone: Phone, path: string) =>
  phone.send('link', `https://lumora.example/en-US/${path}`);

const screenOf = ({ page }: Phone) => page.getByTestId('categoryScreen').last();

/** Counts from now on. */
const countListings = (phone: Phone, query: RegExp, pathEnd = 'stores') => {
  let count = 0;
  phone.page.on('request', request => {
    const { pathname, search } = new URL(request.url());
    if (request.method() !== 'OPTIONS' && pathname.endsWith(`/${pathEnd}`) && query.test(search))
      count++;
  });
  return async () => {
    await phone.settle();
    return count;
  };
};

/** Gives the texts of all cards that came by. */
const scrollToEnd = async (phone: Phone, list: string, card: string | RegExp) => {
  const grid = screenOf(phone).getByTestId(list);
  await grid.getByTestId(card).first().waitFor();
  const seen = new Set<string>();
  for (let rests = 0; rests < 3;) {
    for (const text of await grid.getByTestId(card).allTextContents()) seen.add(text);
    const hasMoved = await grid.evaluate(element => {
      const before = element.scrollTop;
      element.scrollTop += 1000;
      return element.scrollTop !== before;
    });
    await phone.page.waitForTimeout(150);
    if (!hasMoved) await phone.settle();
    rests = hasMoved ? 0 : rests + 1;
  }
  return [...seen];
};

const scrollStores = (phone: Phone) => scrollToEnd(phone, 'storeGrid', /^store-grid-item-/);

const closeEducation = async ({ page }: Phone) => {
  await page.getByRole('button', { name: 'Got it' }).click();
  await page.getByTestId('productsEducationButton').waitFor({ state: 'detached' });
};

const filterProducts = async (phone: Phone, section: RegExp, value: string) => {
  const { page } = phone;
  await screenOf(phone).getByTestId('categoryScreenFiltersButton').click();
  await page.getByRole('button', { name: section }).click();
  await page.getByRole('checkbox', { name: value, exact: true }).click();
  await page.getByTestId('applyProductFilters').click();
  await page.getByTestId('applyProductFilters').waitFor({ state: 'detached' });
};

journey(
  'categories open from chip and menu and are filtered; a collection opens from the feed',
  async world => {
    const phone = await world.openPhone({}, { signedInAs: 'jordan@mail.test', hasWholeFeed: true });
    const { page } = phone;
    await page.getByRole('button', { name: 'Women', exact: true }).first().click();
    await closeEducation(phone);
    await page.getByRole('tab', { name: 'Products' }).click();
    const products = await scrollToEnd(phone, 'productGrid', 'productCard');
    assert.equal(products.length, productsOf(findCategory('women')!).length);

    const productListings = countListings(phone, /./, 'products/');
    await filterProducts(phone, /^Brand/, 'Saddle & Sage');
    const bags = await scrollToEnd(phone, 'productGrid', 'productCard');
    assert.ok(bags.every(text => text.includes('Saddle & Sage')));
    assert.equal(await productListings(), 1);
    await phone.picture('category-products');
    await filterProducts(phone, /^Size/, 'XL');
    await phone.see('No matches found');
    await phone.picture('category-no-matches');
    await press(phone, 'Clear filters');
    await screenOf(phone)
      .getByText(/midi dress/)
      .first()
      .waitFor();
    await screenOf(phone).getByTestId('backBtn').click();

    await press(phone, 'All Categories');
    const menu = page.getByTestId('categoriesMenu');
    await menu.getByRole('button', { name: 'Women' }).click();
    await menu.getByRole('button', { name: 'Dresses' }).click({ trial: true });
    await phone.picture('category-menu');
    await menu.getByRole('button', { name: 'Gifts' }).click();
    await waitForRoute(phone, 'categoryScreen');
    const gifts = storesOf(findCategory('gifts')!);
    assert.ok((await scrollStores(phone)).length > 40);

    await screenOf(phone).getByTestId('categoryScreenFiltersButton').click();
    await page.getByRole('checkbox', { name: 'Offers' }).click();
    await page.getByRole('radio', { name: 'Most Popular' }).click();
    const filtered = countListings(phone, /(?=.*has_offer)(?=.*most_popular)/);
    await press(phone, 'Apply');
    await waitForRoute(phone, 'categoryScreen');
    assert.equal(await filtered(), 1);
    const offering = await scrollStores(phone);
    const without = gifts.filter(({ offer }) => !offer);
    assert.ok(offering.length > 0);
    assert.ok(!offering.some(text => without.some(({ name }) => text.includes(name))));
    await phone.picture('category-filtered');
    await screenOf(phone).getByTestId('backBtn').click();

    await waitForRoute(phone, 'shopDirectory');
    const collection = page.getByTestId('productCollectionCard').first();
    for (let step = 0; step < 20 && !(await collection.count()); step++) {
      await page.getByTestId('shopFeed').evaluate(feed => (feed.scrollTop += 400));
      await phone.settle();
    }
    await collection.click();
    await page.getByTestId('collectionProducts').getByText('The summer edit').waitFor();
  },
);

journey('chips filter and sort a linked category, and a failed page hides nothing', async world => {
  const phone = await world.openPhone({ flagSet: 'older' }, { signedInAs: 'jordan@mail.test' });
  const { page } = phone;
  await link(phone, 'categories/last-chance');
  await waitForRoute(phone, 'categoryScreenModal');
  assert.ok((await scrollStores(phone)).length >= 10);
  assert.equal(phone.requests.filter(({ status }) => status === 500).length, 1);
  await screenOf(phone).getByTestId('storeCard').last().waitFor();
  await phone.picture('category-failed-page');

  const filtered = countListings(phone, /has_offer/);
  await link(phone, 'categories/gifts');
  await page.getByRole('checkbox', { name: 'Offers' }).click();
  await page.getByTestId('storeSortPicker').click();
  await page.getByTestId('Picker_item_1').click();
  await phone.see('Sort by: Newest');
  assert.equal(await filtered(), 2);
  await phone.picture('category-chips');
});

journey(
  'a collection and a group of them open from the older list and from a link',
  async world => {
    const phone = await world.openPhone({ flagSet: 'older' }, { signedInAs: 'jordan@mail.test' });
    const { page } = phone;
    const card = page.getByTestId('productCollectionCard').first();
    await card.getByText('Updated').waitFor();
    await card.scrollIntoViewIfNeeded();
    await phone.picture('collection-cards');
    await card.click();
    await phone.see(/^\d+ Products$/);
    await phone.pressBack();
    await waitForRoute(phone, 'shopDirectory');
    await card.getByText('Updated').waitFor({ state: 'detached' });

    await press(phone, 'Picked for you');
    await phone.see('6 Collections');
    await page.getByTestId('collectionList').getByTestId('seeAllTile').first().click();
    await waitForRoute(phone, 'productCollectionModal');

    await link(phone, 'collections/cosy-home');
    await page.getByTestId('collectionProducts').getByText('A warm home').waitFor();
    await link(phone, 'collections-list/more-to-love');
    await page.getByTestId('collectionList').getByText('More to love').waitFor();
  },
);

journey(
  'a guest gets a category with its products, without map or in-store filter',
  async world => {
    const phone = await world.openPhone({ guest: true });
    const { page } = phone;
    await phone.see('Search stores');
    await page.getByRole('button', { name: 'Women', exact: true }).first().click();
    await closeEducation(phone);
    await page.getByRole('tab', { name: 'Products' }).click();
    await screenOf(phone).getByTestId('productCard').first().waitFor();
    await page.getByTestId('categoryScreenFiltersButton').click();
    await page.getByTestId('applyProductFilters').click();
    await page.getByTestId('applyProductFilters').waitFor({ state: 'detached' });
    await page.getByRole('tab', { name: 'Stores' }).click();
    await screenOf(phone).getByTestId('storeCard').first().waitFor();
    assert.equal(await page.getByTestId('categoryScreenMapButton').count(), 0);
    await page.getByTestId('categoryScreenFiltersButton').click();
    await page.getByRole('checkbox', { name: 'Offers' }).waitFor();
    assert.equal(await page.getByText('In-Store Only').count(), 0);
  },
);
