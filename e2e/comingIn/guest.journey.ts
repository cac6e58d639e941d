import assert from 'node:assert/strict';

import { SEED_PASSWORD } from '#/backend/state/consumers';
import { journey } from '../support/journey';
import { declinePrompts } from '../support/logIn';

const on = { enabled: true };

journey('a guest lands in the shop; tabs that need an account lead to the log-in', async world => {
  const phone = await world.openPhone(
    { guest: true },
    {
      flags: {
        'lumora-card': on,
        'loyalty-program-v2': on,
        'my-lumora-tab': on,
      },
    },
  );
  const { page } = phone;
  const signIn = page.getByRole('button', { name: 'Sign in' });
  await page.getByRole('tab', { name: 'Shop', selected: true }).waitFor();
  for (const tab of ['In-Store', 'Rewards', 'My Lumora']) {
    await page.getByRole('tab', { name: tab }).click();
    await page.getByRole('tab', { name: tab, selected: true }).waitFor();
    await signIn.waitFor();
    if (tab === 'In-Store') await phone.see('Shop in-store');
    if (tab === 'Rewards') await phone.see('Join Nuvra Rewards for FREE');
    await phone.picture(`guest-${tab}`);
  }

  await signIn.click();
  await page.getByTestId('loginEmail').fill('jordan@mail.test');
  await page.getByTestId('loginPassword').fill(SEED_PASSWORD);
  await page.getByTestId('loginButton').click();
  await declinePrompts(phone);
  await page.getByRole('tab', { name: 'Shop', selected: true }).waitFor();
  await page.getByRole('tab', { name: 'My Lumora' }).click();
  await page.getByRole('tab', { name: 'My Lumora', selected: true }).waitFor();
  assert.equal(await signIn.count(), 0);
});
