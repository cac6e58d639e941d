/*
 * Follows a store and its offer from the shop screen to the merchant's page, for a consumer who is
 * logged in and for a guest with the older sheet. Two flags are turned off so that stores open as
 * separate browser pages, which the journeys catch, name by title and close. The first journey
 * also passes the offer through the clipboard: the copied link is sent back to the phone and must
 * open the same offer.
 */
import assert from 'node:assert/strict';

import { journey } from './support/journey';
import { logIn } from './support/logIn';
import type { Phone } from './support/phone';
import { shownRoutes, waitForRoute } from './support/routes';

const OUTSIDE = { flags: { 'in-app-browser': false, 'storefronts-enabled': false } };

const button = ({ page }: Phone, name: string) =>
  page.getByRole('button', { name, exact: true }).first();

/** Gives the title of the merchant's page that the press opens outside the app. */
const leaveBy = async (phone: Phone, name: string) => {
  // Listening and pressing start together, because the new page may open before a later wait could
  // begin.
  const [opened] = await Promise.all([
    phone.context.waitForEvent('page'),
    button(phone, name).click(),
  ]);
  // A new page can start out blank, and its title would then be empty.
  await opened.waitForURL(/^http/);
  const title = await opened.title();
  await opened.close();
  return title;
};

journey('a store opens; its offer is copied, shared, and opened by the link', async world => {
  const phone = await world.openPhone({}, OUTSIDE);
  const { page } = phone;
  // Without this permission the browser may refuse the page's reading of the clipboard.
  await phone.context.grantPermissions(['clipboard-read', 'clipboard-write']);
  const clipboard = () => page.evaluate(() => navigator.clipboard.readText());
  await logIn(phone, 'jordan@mail.test');
  await phone.settle();
  assert.match(await leaveBy(phone, 'Fern & Thread'), /Fern & Thread/);

  await button(phone, '20% off').click();
  await phone.see('Copy the discount code to use at checkout');
  await button(phone, 'Copy').click();
  await phone.see('Code copied!');
  await phone.picture('offer-copied');
  assert.equal(await clipboard(), 'FERN20');

  await button(phone, 'Share').click();
  await phone.picture('offer-share');
  await button(phone, 'Copy link').click();
  // The clipboard still holds FERN20 until the link is copied, so the read waits for the button to
  // go.
  await button(phone, 'Copy link').waitFor({ state: 'detached' });
  const link = await clipboard();
  await phone.escape();
  // The code must have left the page, or seeing it after the link is sent would prove nothing.
  await page.getByText('FERN20').waitFor({ state: 'detached' });

  await phone.send('link', link);
  await phone.see('FERN20');
  assert.match(await leaveBy(phone, 'Shop now'), /Fern & Thread/);
  await page.getByText('FERN20').waitFor({ state: 'detached' });
  assert.ok((await shownRoutes(phone)).includes('tabRoot'));
});

journey(
  'a guest sees no hearts, takes an offer in the older sheet, and is invited',
  async world => {
    const phone = await world.openPhone({ guest: true, flagSet: 'older' }, OUTSIDE);
    await button(phone, '20% off').click();
    // A count does not wait, so it comes after a press that needs the shop to be drawn.
    assert.equal(await phone.page.getByTestId('favoriteHeartButton').count(), 0);
    await phone.see('20% off everything');
    await phone.picture('offer-older');
    assert.match(await leaveBy(phone, 'Shop now'), /Fern & Thread/);
    // This sheet is still open after the merchant's page was visited, and has to be closed by
    // hand.
    await phone.escape();
    await phone.page.getByText('20% off everything').waitFor({ state: 'detached' });

    await phone.page.getByTestId('whatIsLumora').click();
    await waitForRoute(phone, 'onboarding');
  },
);
