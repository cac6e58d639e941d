import assert from 'node:assert/strict';

import { openCardTab, waitForCardTab } from '../support/cardTab';
import { APP_SERVER } from '../support/developmentApp';
import { journey } from '../support/journey';
import { logIn } from '../support/logIn';
import type { Phone } from '../support/phone';
import { openRoute, waitForRoute } from '../support/routes';

const DAY = 24 * 60 * 60 * 1000;

const banner = ({ page }: Phone) => page.getByTestId('inStoreBanner');

const dismissBanner = async (phone: Phone, text: RegExp) => {
  const shown = banner(phone).filter({ hasText: text });
  await shown.waitFor();
  assert.equal(await banner(phone).count(), 1);
  await shown.getByRole('button', { name: 'Close', exact: true }).click();
  await shown.waitFor({ state: 'detached' });
};

const goBackToTab = async (phone: Phone) => {
  await phone.pressBack();
  await waitForCardTab(phone);
};

journey(
  'the tab leads to stores nearby, its search, how it works and the agreement',
  async world => {
    const phone = await world.openPhone({ samsungPay: true }, { signedInAs: 'till@mail.test' });
    const { page } = phone;
    await openCardTab(phone);
    await phone.see('Current location');
    await dismissBanner(phone, /Meet the Lumora Crest Card/);
    await dismissBanner(phone, /ask for a PIN/);
    await banner(phone).filter({ hasText: 'Samsung Pay' }).waitFor();
    await phone.picture('tab');
    await dismissBanner(phone, /Switch to Samsung Pay/);

    const carousel = page.getByTestId('nearbyCarousel-recommended');
    await carousel.getByTestId('storeCard').first().click();
    await phone.see('Opening times');
    await goBackToTab(phone);
    await carousel.getByText('Recommended Nearby').click();
    await waitForRoute(phone, 'lumoraCardCategoryScreen');
    await phone.settle();
    await phone.picture('category');
    await goBackToTab(phone);

    await page.getByTestId('inStoreSearchBar').click();
    await phone.see('No recent searches');
    await page.getByTestId('walletTab').waitFor({ state: 'hidden' });
    await page.getByTestId('searchBarInput').fill('fern');
    await page.getByTestId('suggestion-container').getByText('Fern & Thread').first().waitFor();
    await phone.picture('search');
    await page.getByTestId('searchBackButton').click();
    await waitForCardTab(phone);
    await page.getByTestId('walletTab').waitFor();

    await page.getByTestId('howItWorksBtn').click();
    await page.getByRole('button', { name: 'How do I return an order?' }).click();
    await page.getByRole('button', { name: 'Make a return now' }).waitFor();
    await phone.settle();
    await phone.picture('how-it-works');
    await goBackToTab(phone);

    await page.getByRole('button', { name: 'Pay in-store', exact: true }).click();
    await phone.see('Pay at the Checkout');
    await phone.settle();
    await page.getByText('Payment Authorization').click();
    await page.frameLocator('iframe[name=web-view]').getByText('Quentin Marsh').waitFor();
  },
);

journey('with the location refused, the stores are near home, or a place by name', async world => {
  const phone = await world.openPhone(
    { country: 'FR', location: 'refused', flagSet: 'older' },
    { signedInAs: 'camille@mail.test' },
  );
  const { page } = phone;
  const place = page.getByTestId('userLocation');
  await openCardTab(phone);
  await place.getByText(/rue des Lilas, Paris/).waitFor();

  await place.click();
  await page.getByTestId('searchBarInput').fill('ly');
  await page.getByRole('button', { name: /^Lyon/ }).click();
  await place.getByText(/^Lyon/).waitFor();
  await waitForCardTab(phone);
  await page.getByTestId('inStoreMapBtn').click();
  await phone.see(/, 69002 Lyon$/);
  await goBackToTab(phone);

  await page.getByTestId('inStoreSearchBar').click();
  await waitForRoute(phone, 'lumoraCardSearchModal');
  await page.getByTestId('searchBarInput').fill('fern');
  await page
    .getByRole('button', { name: /Fern & Thread/ })
    .first()
    .waitFor();
  await phone.settle();
  await phone.picture('older-search');
  await page.getByRole('button', { name: 'Fermer' }).click();
  await page.getByTestId('searchBarInput').waitFor({ state: 'detached' });
  await waitForCardTab(phone);
});

journey('a new iPhone is told each thing once, and a wrong clock starts no loop', async world => {
  const phone = await world.openPhone(
    { country: 'AU', system: 'ios' },
    { hasCardTips: true, hasClock: true, open: false },
  );
  const { page } = phone;
  const tip = page.getByTestId('closePayButtonTip');
  const summaries = () =>
    phone.requests.filter(({ method, path }) => method === 'POST' && path.endsWith('-summary'));
  await phone.context.clock.setSystemTime(Date.now() + DAY);
  await phone.openApp();
  await logIn(phone, 'till-au@mail.test');
  await page.getByTestId('walletTab').click();

  await phone.see('Services are here!');
  await phone.settle();
  await page.getByRole('button', { name: 'OK, got it' }).click();
  await page.getByText('Services are here!').waitFor({ state: 'detached' });
  await phone.see(/^\$[1-9]/);
  await phone.picture('tip');
  await tip.click();
  await dismissBanner(phone, /Meet the Lumora Crest Card/);
  await dismissBanner(phone, /ask for a PIN/);
  await dismissBanner(phone, /always allowing location access/);
  await phone.settle();
  assert.equal(summaries().length, 1);

  await phone.openApp();
  await waitForRoute(phone, 'tabRoot');
  await phone.settle();
  await openCardTab(phone);
  await waitForCardTab(phone);
  assert.equal(await banner(phone).or(tip).count(), 0);
});

journey("the remove-card link, and a phone that can't pay, each get their screen", async world => {
  const phone = await world.openPhone({ noContactless: true }, { signedInAs: 'till@mail.test' });
  await phone.settle();
  await phone.send('link', 'https://lumora.example/en-US/remove-card');
  await phone.page.getByRole('button', { name: 'Remove old Card now' }).click();
  await phone.page.getByText('Finish removing your old Card').waitFor({ state: 'detached' });

  // A development build doesn't ask whether the phone can pay.
  if (APP_SERVER) await openRoute(phone, 'tabRoot/walletTab/lumoraCardIncompatible');
  else await phone.page.getByTestId('walletTab').click();
  await phone.see('Uh oh, time to upgrade!');
  await phone.pressBack();
  await phone.page.getByRole('tab', { name: 'Shop', selected: true }).waitFor();
});
