/*
 * Follows stores and their offers from the shop to wherever they open: a page outside the app, the
 * in-app browser, a storefront or an in-store card. Flags passed when the phone is opened choose
 * between these ways. The helpers find a button or card by its exact name, and a press that leaves
 * the app is paired with the page it opens. Sheets are waited away before the next step, so that a
 * text seen later can't come from an earlier sheet.
 */
import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';

import { journey } from '../support/journey';
import type { Phone } from '../support/phone';
import { goHome, markHome, openRoute, shownRoutes, waitForRoute } from '../support/routes';

/**
 * With both flags off, a press on a store opens a new page in the browser context, which is what
 * leaveBy waits for.
 */
const OUTSIDE = { flags: { 'in-app-browser': false, 'storefronts-enabled': false } };

/**
 * The exact name matters: "Copy" would otherwise match "Copy link" as well.
 */
const button = ({ page }: Phone, name: string) =>
  page.getByRole('button', { name, exact: true }).first();

/** An ad may go by the store's name too. */
const card = ({ page }: Phone, name: string) =>
  page
    .getByTestId('storeCard')
    .and(page.getByLabel(name, { exact: true }))
    .first();

/** Gives the title of the merchant's page that the press opens outside the app. */
const leaveBy = async (phone: Phone, target: Locator) => {
  // The wait for the page starts before the click; the other way round, a page that opens quickly
  // could be missed.
  const [opened] = await Promise.all([phone.context.waitForEvent('page'), target.click()]);
  // A new page can start out blank, so its title is read only after it has reached a web address.
  await opened.waitForURL(/^http/);
  const title = await opened.title();
  await opened.close();
  return title;
};

journey('a store opens; its offer is copied, shared, and opened by the link', async world => {
  const phone = await world.openPhone({}, { signedInAs: 'jordan@mail.test', ...OUTSIDE });
  const { page } = phone;
  // Reading the clipboard from the page needs this permission; without it readText may be refused.
  await phone.context.grantPermissions(['clipboard-read', 'clipboard-write']);
  const clipboard = () => page.evaluate(() => navigator.clipboard.readText());
  await phone.settle();
  assert.match(await leaveBy(phone, card(phone, 'Fern & Thread')), /Fern & Thread/);

  await button(phone, '20% off').click();
  await phone.see('Copy the discount code to use at checkout');
  await button(phone, 'Copy').click();
  await phone.see('Code copied!');
  await phone.picture('offer-copied');
  assert.equal(await clipboard(), 'FERN20');

  await button(phone, 'Share').click();
  await phone.picture('offer-share');
  await button(phone, 'Copy link').click();
  // The clipboard still holds FERN20 from the step before. The button going away is the sign that
  // the link was handled, and only then is the clipboard read again.
  await button(phone, 'Copy link').waitFor({ state: 'detached' });
  const link = await clipboard();
  await phone.escape();
  // With the first sheet gone, seeing FERN20 again proves that the link opened the offer.
  await page.getByText('FERN20').waitFor({ state: 'detached' });

  await phone.send('link', link);
  await phone.see('FERN20');
  assert.match(await leaveBy(phone, button(phone, 'Shop now')), /Fern & Thread/);
  await page.getByText('FERN20').waitFor({ state: 'detached' });
  assert.ok((await shownRoutes(phone)).includes('tabRoot'));
});

journey('each kind of tile and card opens its store in its own place', async world => {
  const phone = await world.openPhone({}, { signedInAs: 'jordan@mail.test', hasWholeFeed: true });
  await phone.settle();
  await markHome(phone);
  // Returns to the home screen after each store, so that the next card can be found there.
  const opens = async (store: string, route: string) => {
    await card(phone, store).click();
    await waitForRoute(phone, route);
    await goHome(phone);
  };
  await opens('Fern & Thread', 'inAppBrowser');
  await opens('Volt Corner', 'ghostCardBrowser');
  await opens('Maya Sol', 'inAppBrowser');
  await opens('Velvet Row', 'storefronts');

  const education = phone.page.getByTestId('productsEducationButton');
  // The education sheet may come up at any moment and cover the cards. The handler presses its
  // button whenever it stands in the way of an action, so it is added before the category opens.
  await phone.page.addLocatorHandler(education, () => education.click());
  await openRoute(phone, 'tabRoot/stores/categoryScreen', { categorySlug: 'food' });
  await opens('Northside Grocer', 'lumoraCardInStoreMerchant');
});

journey(
  'a guest sees no hearts, takes an offer in the older sheet, and is invited',
  async world => {
    const phone = await world.openPhone({ guest: true, flagSet: 'older' }, OUTSIDE);
    await button(phone, '20% off').click();
    // Counting doesn't wait, but the press on the offer above has already shown that the shop's
    // content is there.
    assert.equal(await phone.page.getByTestId('favoriteHeartButton').count(), 0);
    await phone.see('20% off everything');
    await phone.picture('offer-older');
    assert.match(await leaveBy(phone, button(phone, 'Shop now')), /Fern & Thread/);
    await phone.escape();
    await phone.page.getByText('20% off everything').waitFor({ state: 'detached' });

    await phone.page.getByTestId('whatIsLumora').click();
    await waitForRoute(phone, 'onboarding');
  },
);
