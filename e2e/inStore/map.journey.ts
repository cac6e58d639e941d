import assert from 'node:assert/strict';

import { journey } from '../support/journey';
import { logIn } from '../support/logIn';
import type { Phone } from '../support/phone';
import { openRoute, waitForRoute } from '../support/routes';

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

journey('with the location allowed, the map pans, zooms and clusters', async world => {
  const phone = await world.openPhone({ location: 'ask' });
  const { page } = phone;
  await logIn(phone, 'jordan@mail.test');
  await phone.send('link', 'https://lumora.example/en-US/stores/0/locations');
  await page.getByRole('button', { name: 'Allow location services' }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Allow', exact: true }).click();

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
  await waitForRoute(phone, 'tabRoot');
});

journey(
  'with the location refused, the home address stands in, or a place by name',
  async world => {
    const phone = await world.openPhone({ country: 'FR', location: 'refused' });
    const { page } = phone;
    await logIn(phone, 'camille@mail.test');
    await openRoute(phone, 'storeLocationsModal');
    await phone.see(/, 75004 Paris$/);
    await phone.see(/\d,\d km/);
    assert.equal(await page.getByTestId('mapUserLocation').count(), 0);

    await openRoute(phone, 'locationSearchModal');
    await phone.see('Localisation désactivée');
    await phone.picture('place-refused');
    await page.getByTestId('searchBarInput').fill('ly');
    const lyon = page.getByRole('button', { name: /^Lyon/ });
    await lyon.waitFor();
    await phone.picture('place-found');
    await lyon.click();
    await phone.see(/, 69002 Lyon$/);

    await phone.settle();
    await phone.openApp();
    await waitForRoute(phone, 'tabRoot');
    await phone.settle();
    await openRoute(phone, 'storeLocationsModal');
    await phone.see(/, 69002 Lyon$/);
    await phone.picture('map-lyon');
    await openRoute(phone, 'locationSearchModal');
    await phone.see('Lieux récents');
    await phone.picture('place-recent');
  },
);
