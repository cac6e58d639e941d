import assert from 'node:assert/strict';

import { journey } from '../support/journey';
import { openLoginSettings } from '../support/logIn';
import type { Phone } from '../support/phone';
import { goHome, markHome, openRoute, waitForFirstScreen, waitForRoute } from '../support/routes';

const WEST_OF_HOME = -122.5;

const press = ({ page }: Phone, name: string) =>
  page.getByRole('button', { name, exact: true }).click();

/** A click would miss what is still unfolding. */
const unfold = async ({ page }: Phone, name: string) => {
  const header = page.getByRole('button', { name, exact: true });
  await header.click();
  await page.waitForFunction(
    element => getComputedStyle(element.nextElementSibling!).opacity === '1',
    await header.elementHandle(),
  );
};

const choose = async ({ page }: Phone, picker: string, name: string) => {
  await page.getByTestId(picker).click();
  const choice = page.getByRole('radio', { name, exact: true });
  await choice.click();
  await choice.waitFor({ state: 'detached' });
};

journey('ten taps open the secret menu: links, a place, an override and a build', async world => {
  const phone = await world.openPhone(
    {},
    { signedInAs: 'sandbox@mail.test', flags: { 'debug-menu-enabled': true } },
  );
  const { page } = phone;
  await phone.settle();
  await markHome(phone);
  await openLoginSettings(phone);
  await phone.settle();
  const heading = page.getByRole('heading').last();
  for (let tap = 0; tap < 10; tap += 1) await heading.click();

  await unfold(phone, 'Deep Linking');
  for (const [sample, type, route, text] of [
    ['Store Locations Modal', 'Internal Link', 'storeLocationsModal', 'Fern & Thread'],
    ['Order', 'Internal Link', 'orderMain', 'Fern & Thread'],
    ['Purchase Agreement', 'External Link', 'purchaseAgreementMain', 'Marlow Sofas'],
  ]) {
    await choose(phone, 'sampleLink', sample);
    if (type === 'External Link') await choose(phone, 'linkType', type);
    await press(phone, `Open a ${sample} deep link using ${type}`);
    await waitForRoute(phone, route);
    await phone.see(text);
    await phone.pressBack();
    await waitForRoute(phone, 'loginSettings');
    await phone.settle();
  }
  await phone.picture('secrets-link-tester');

  await press(phone, 'Custom GPS location');
  const marker = page.getByTestId('customLocationMarker');
  await marker.waitFor();
  await phone.settle();
  const pin = (await marker.boundingBox())!;
  await page.mouse.move(pin.x - 100, pin.y);
  await page.mouse.down();
  await page.mouse.move(pin.x + 50, pin.y, { steps: 3 });
  await page.mouse.up();
  // The pin goes with the land, and returns to the middle once the place is taken.
  await page.waitForFunction(
    ([element, x]) => Math.abs(element.getBoundingClientRect().x - x) < 3,
    [await marker.elementHandle(), pin.x] as const,
  );
  const nearby = page.waitForRequest(/locations\?.*longitude/);
  await phone.send('link', 'https://lumora.example/en-US/stores/0/locations');
  const asked = new URL((await nearby).url()).searchParams.get('by_user_location[longitude]');
  assert.ok(Number(asked) < WEST_OF_HOME, `The stores were asked for at ${asked}`);
  await waitForRoute(phone, 'storeLocationsModal');
  await phone.settle();
  await goHome(phone);

  await openRoute(phone, 'secretMenu');
  await phone.settle();
  await press(phone, 'Override Feature Flags');
  await page.getByLabel('Type FF name to search').fill('my-lumora-tab');
  await page.getByRole('switch', { name: 'my-lumora-tab' }).click();
  await phone.see('Overridden to false');
  await goHome(phone);
  await page.getByRole('tab', { name: 'Orders' }).waitFor();

  await openRoute(phone, 'secretMenu');
  await phone.settle();
  await unfold(phone, 'Code Push');
  await press(phone, 'Codepush for pull requests');
  const build = page.getByTestId('pullRequest-1203');
  await Promise.all([page.waitForEvent('load'), build.getByText('Install').click()]);
  await waitForFirstScreen(phone);
  await phone.settle();
  await openRoute(phone, 'codepush');
  assert.ok(await build.getByRole('button', { name: 'Active' }).isDisabled());
});
