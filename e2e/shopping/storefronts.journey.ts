/*
 * Opens storefronts by their ad, the sheet behind the ad, their card and a link, under both flag
 * sets. After each opening, seeOnly checks that the right shop is shown and that nothing of the
 * other one is left. Going back by leave waits until the storefront is gone, which lets the next
 * opening start from a settled shop. The table of shops supplies the ids and texts for all of
 * this.
 */
import assert from 'node:assert/strict';

import { journey } from '../support/journey';
import type { Phone } from '../support/phone';
import { shownRoutes, waitForRoute } from '../support/routes';
import { scrollShopTo } from '../support/shop';

/**
 * The key is the shop's heading, the id appears in both its link and its banner image, and the
 * collection is a text that tells it from the other shop.
 */
const SHOPS = {
  'Stride Yard': { id: 20_003, collection: 'Lace up' },
  'Glow Counter': { id: 20_007, collection: 'Morning routine' },
};
type Shop = keyof typeof SHOPS;

const linkTo = (shop: Shop) =>
  `https://lumora.example/en-US/storefronts/${SHOPS[shop].id}?sharing=true&isSUP=false`;

const seeOnly = async ({ page }: Phone, shop: Shop) => {
  const storefront = page.getByTestId('storefront');
  await storefront.getByRole('heading', { name: shop }).waitFor();
  // Being in the page is enough for the image, whether or not it counts as visible.
  await storefront
    .locator(`[data-testid=storefrontBanner] [src*="/${SHOPS[shop].id}.svg"]`)
    .waitFor({ state: 'attached' });
  // For Glow Counter, "Morning routine" must be visible and "Lace up" must be gone. A shop added
  // to the table needs a collection name that the others lack.
  for (const [name, { collection }] of Object.entries(SHOPS)) {
    await storefront
      .getByText(collection)
      .waitFor({ state: name === shop ? 'visible' : 'detached' });
  }
};

const leave = async (phone: Phone) => {
  await phone.pressBack();
  await phone.page.getByTestId('storefront').waitFor({ state: 'detached' });
  await waitForRoute(phone, 'shopDirectory');
  await phone.settle();
};

const openCard = async (phone: Phone, shop: Shop) => {
  const { page } = phone;
  const card = page.getByTestId('storefrontEntry').getByRole('button', { name: shop });
  await scrollShopTo(phone, card);
  await phone.picture('storefronts-row');
  await card.click();
};

const openFromAdAndItsSheet = async (phone: Phone) => {
  const { page } = phone;
  // The carousel turns by itself, so the ad is pressed wherever it stands.
  const ad = page.getByRole('link', { name: /Stride Yard, Find your pace/ }).first();
  // The event is sent straight to the element, without waiting for it to stand still or be in
  // view, as an ordinary click would.
  await ad.dispatchEvent('click');
  await seeOnly(phone, 'Stride Yard');
  await leave(phone);

  // The label inside the ad has a press of its own, which brings up the sheet instead of the
  // storefront.
  await ad.getByText('Storefront', { exact: true }).dispatchEvent('click');
  await phone.see('A curated shop from Stride Yard');
  await page.getByRole('button', { name: 'Check out the Storefront!' }).click();
  await seeOnly(phone, 'Stride Yard');
  await page.getByText('A curated shop from Stride Yard').waitFor({ state: 'detached' });
  // The storefront must be the last route, with no sheet left on top of it.
  assert.equal((await shownRoutes(phone)).at(-1), 'storefronts');
  await leave(phone);
};

for (const flagSet of ['newest', 'older'] as const) {
  journey(`${flagSet}: a storefront opens from its ad, its card and a link`, async world => {
    const phone = await world.openPhone(
      { flagSet },
      { signedInAs: 'jordan@mail.test', hasWholeFeed: true },
    );
    await openFromAdAndItsSheet(phone);
    await openCard(phone, 'Stride Yard');
    await seeOnly(phone, 'Stride Yard');

    // Stride Yard is still open when the link arrives, so this also covers one storefront taking
    // the place of another.
    await phone.send('link', linkTo('Glow Counter'));
    await seeOnly(phone, 'Glow Counter');
    await phone.page.getByRole('button', { name: 'Finishing touches' }).click();
    await phone.page
      .getByTestId('collectionProducts')
      .getByText(/lipstick/)
      .first()
      .waitFor();
    await phone.picture('storefronts-collection');
    // The first step back closes just the collection; leave then takes the second one, out of the
    // storefront.
    await phone.pressBack();
    await phone.page.getByTestId('collectionProducts').waitFor({ state: 'detached' });
    await seeOnly(phone, 'Glow Counter');
    await phone.picture('storefronts-scrolled');
    await leave(phone);
  });
}
