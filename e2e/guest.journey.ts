import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import { SEED_PASSWORD } from '../backend/state/consumers';
import { declinePrompts } from './support/logIn';
import { openWorld } from './support/phone';

let world: Awaited<ReturnType<typeof openWorld>>;

before(async () => {
  world = await openWorld();
});
after(() => world.close());

const on = { enabled: true };

test('a guest lands in the shop; tabs that need an account lead to the log-in', async () => {
  const phone = await world.openPhone(
    {},
    {
      flags: {
        'browse-for-guest': on,
        'lumora-card': on,
        'loyalty-program-v2': on,
        'my-lumora-tab': on,
      },
    },
  );
  const { page } = phone;
  await page.getByRole('tab', { name: 'Shop', selected: true }).waitFor();
  for (const tab of ['In-Store', 'Rewards', 'My Lumora']) {
    await page.getByRole('tab', { name: tab }).click();
    await page.getByRole('tab', { name: tab, selected: true }).waitFor();
    await page.getByRole('button', { name: 'login' }).waitFor();
    await phone.picture(`guest-${tab}`);
  }

  await page.getByRole('button', { name: 'login' }).click();
  await page.getByLabel('email').fill('jordan@mail.test');
  await page.getByLabel('password').fill(SEED_PASSWORD);
  await page.getByTestId('loginButton').click();
  await declinePrompts(phone);
  await page.getByRole('tab', { name: 'Shop', selected: true }).waitFor();
  await page.getByRole('tab', { name: 'My Lumora' }).click();
  await page.getByRole('tab', { name: 'My Lumora', selected: true }).waitFor();
  assert.equal(await page.getByRole('button', { name: 'login' }).count(), 0);
});
