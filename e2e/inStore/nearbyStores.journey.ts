import assert from 'node:assert/strict';

import { openCardTab, waitForCardTab } from '../support/cardTab';
import { journey } from '../support/journey';
import type { Phone } from '../support/phone';
import { goHome, markHome, waitForRoute } from '../support/routes';

const MIDDLE = { x: 195, y: 346 };

const drag = async ({ page }: Phone, right: number, down: number) => {
  await page.mouse.move(MIDDLE.x - right / 2, MIDDLE.y - down / 2);
  await page.mouse.down();
  await page.mouse.move(MIDDLE.x + right / 2, MIDDLE.y + down / 2, { steps: 4 });
  await page.mouse.up();
};

const searchThisArea = async ({ page }: Phone) => {
  await page.getByRole('button', { name: 'Search this area' }).click();
  await page.getByText(/^\d+ store locations? nearby$/).waitFor();
};

const openMerchant = async (phone: Phone, storeId: number, name: string) => {
  await phone.send('link', `https://lumora.example/en-US/lumora-card-in-store/${storeId}`);
  await phone.page.getByRole('heading', { name }).waitFor();
  await phone.see('Opening times');
  await phone.settle();
};

journey(
  "with the location allowed, the map pans, zooms and clusters; a merchant's page",
  async world => {
    const phone = await world.openPhone({ location: 'ask' }, { signedInAs: 'ontime@mail.test' });
    const { page } = phone;
    await page.getByTestId('walletTab').click();
    await page.getByRole('button', { name: 'Allow location services' }).click();
    await page.getByRole('alertdialog').getByRole('button', { name: 'Allow', exact: true }).click();

    await page.getByTestId('nearbyCarousel-recommended').waitFor();
    await waitForCardTab(phone);
    await markHome(phone);
    await page.getByTestId('inStoreMapBtn').click();

    const crowd = page.getByTestId('mapCluster').filter({ hasText: '99+' });
    await crowd.waitFor();
    await page.getByTestId('mapUserLocation').waitFor();
    await phone.settle();
    await crowd.click();
    await crowd.waitFor({ state: 'detached' });
    await phone.picture('map-cluster-opened');
    await searchThisArea(phone);
    const count = Number.parseInt(await page.getByTestId('mapBanner').innerText(), 10);
    assert.ok(count > 10 && count < 119, `${count} locations in the town's middle`);

    const row = page.getByTestId('storeLocationRow').nth(2);
    const shop = await row.innerText();
    await row.getByRole('button').first().click();
    const pin = page.getByTestId('mapPinSelected');
    await pin.waitFor();
    assert.equal(await page.getByTestId('storeLocationRowSelected').innerText(), shop);
    await page.getByRole('button', { name: 'Search this area' }).waitFor();
    await page.waitForFunction(
      () => document.querySelector('[data-testid=storeLocationsList]')?.scrollTop === 0,
    );
    await phone.picture('map-row-chosen');

    const before = await pin.boundingBox();
    await drag(phone, 120, 90);
    const after = await pin.boundingBox();
    assert.ok(before && after);
    assert.deepEqual([after.x - before.x, after.y - before.y].map(Math.round), [120, 90]);

    await page.mouse.wheel(0, 9000);
    await pin.waitFor({ state: 'detached' });
    await searchThisArea(phone);
    await page.getByTestId('mapCluster').nth(1).waitFor();
    await phone.picture('map-country');

    await page.getByRole('button', { name: 'Close the map' }).click();
    await page.getByTestId('storeLocationsMap').waitFor({ state: 'detached' });
    await waitForCardTab(phone);

    await openMerchant(phone, 20_001, 'Fern & Thread');
    const others = page.getByTestId('storeLocationList').getByRole('button', { name: /mi away/ });
    assert.equal(await others.count(), 5);
    const [listing] = await Promise.all([
      phone.context.waitForEvent('page'),
      page.getByText(/^(Open|Closed) • /).click(),
    ]);
    await listing.getByText(/San Francisco.*\(415\) 555-01/).waitFor();
    await listing.close();
    await page.getByTestId('offerTileCTA').click();
    await waitForRoute(phone, 'offerBottomSheet');
    await goHome(phone);

    await openMerchant(phone, 20_058, 'Lens Lark');
    await page.getByTestId('closeSelectLocationsTooltip').click();
    await page.getByTestId('payInstoreBtn').click();
    await waitForRoute(phone, 'lumoraCardInStoreCheckout');
  },
);

journey(
  'on an iPhone that refuses it, a place by name stands in, also after a restart',
  async world => {
    const phone = await world.openPhone(
      { country: 'FR', system: 'ios', location: 'refused' },
      { signedInAs: 'camille@mail.test' },
    );
    const { page } = phone;
    const place = page.getByTestId('userLocation');
    const seeFirstStoreIn = async (town: RegExp) => {
      await page.getByTestId('nearbyCarousel-recommended').getByTestId('storeCard').first().click();
      await page.getByTestId('placeInformation').getByText(town).waitFor();
      await phone.settle();
      await goHome(phone);
    };
    await openCardTab(phone);
    await markHome(phone);
    await seeFirstStoreIn(/, 75004 Paris$/);

    await place.click();
    await phone.see('Localisation désactivée');
    await phone.picture('place-refused');
    await page.getByTestId('searchBarInput').fill('ly');
    await page.getByRole('button', { name: /^Lyon/ }).click();
    await place.getByText(/^Lyon/).waitFor();
    await waitForCardTab(phone);
    await seeFirstStoreIn(/, 69002 Lyon$/);

    await phone.openApp();
    await waitForRoute(phone, 'tabRoot');
    await phone.settle();
    await openCardTab(phone);
    await page.getByTestId('inStoreMapBtn').click();
    await page
      .getByTestId('storeLocationsList')
      .getByText(/, 69002 Lyon$/)
      .first()
      .waitFor();
    assert.equal(await page.getByTestId('mapUserLocation').count(), 0);
    await phone.settle();
    await phone.picture('map-lyon');
    await page.getByTestId('storeLocationsClose').click();
    await waitForCardTab(phone);
    await place.click();
    await phone.see('Lieux récents');
    await phone.picture('place-recent');
  },
);
