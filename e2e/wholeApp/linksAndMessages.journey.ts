import assert from 'node:assert/strict';

import { APP_SERVER } from '../support/developmentApp';
import { journey } from '../support/journey';
import { declinePrompts, enterPassword, logIn } from '../support/logIn';
import type { Phone } from '../support/phone';

const INBOX = 'https://lumora.example/en-US/inbox';

const countViews = async (phone: Phone, screen: string) =>
  (await phone.calls('appAnalytics')).filter(
    ({ operation, details }) =>
      operation === 'logScreenView' && JSON.stringify(details).includes(screen),
  ).length;

journey('a link waits for the log-in, then opens its screen', async world => {
  const phone = await world.openPhone();
  await phone.page.getByLabel('existing account').waitFor();
  await phone.send('link', INBOX);
  await enterPassword(phone, 'jordan@mail.test');
  await declinePrompts(phone);
  await phone.see('Notifications');
  await phone.picture('inbox');
  await phone.page.getByRole('button', { name: 'Shop', exact: true }).click();
  await phone.page.getByRole('tab', { name: 'Shop', selected: true }).waitFor();
});

journey(
  'links and messages from strangers can neither open what is closed nor act',
  async world => {
    // A link that names no screen is a web page: opened outside, it leaves the app where it is.
    const phone = await world.openPhone({}, { flags: { 'in-app-browser': false } });
    const { page } = phone;
    await logIn(phone, 'jordan@mail.test');
    const inAppPath = (path: string, actions = '') =>
      `https://lumora.page.link.example/?link=${encodeURIComponent(
        `https://elsewhere.example/?route=${path}&actions=${encodeURIComponent(actions)}`,
      )}`;
    const signOut = JSON.stringify([{ type: 'auth/SIGN_OUT_REQUEST' }]);
    for (const link of [
      'https://lumora.example/en-US/nowhere',
      'https://lumora.example.evil.example/en-US/inbox',
      inAppPath('login', signOut),
      // A development build opens its menus to links.
      ...(APP_SERVER ? [] : [inAppPath('debugFeatureFlags')]),
    ]) {
      await phone.send('link', link);
    }
    await phone.send('push', { data: { type: 'auth/SIGN_OUT_REQUEST' } });
    await phone.send('openedPush', { data: { type: 'auth/SIGN_OUT_REQUEST' } });
    // By the time that this one is through, the others are too.
    await phone.send('openedPush', {
      data: { type: 'SHIPMENT_UPDATE', payload: JSON.stringify({ url: INBOX }) },
    });
    await phone.see('Notifications');
    await page.getByRole('button', { name: 'Shop', exact: true }).click();
    await page.getByRole('tab', { name: 'Shop', selected: true }).waitFor();
  },
);

journey('a message opens its screen once, and only when it is tapped', async world => {
  const phone = await world.openPhone();
  const { page } = phone;
  await logIn(phone, 'jordan@mail.test');
  const message = { data: { type: 'SHIPMENT_UPDATE', payload: JSON.stringify({ url: INBOX }) } };
  await phone.send('push', message);
  await page.getByRole('tab', { name: 'My Lumora' }).click();
  await page.getByRole('tab', { name: 'My Lumora', selected: true }).waitFor();
  assert.equal(await countViews(phone, 'inboxNotifications'), 0);

  await phone.send('openedPush', message);
  await phone.see('Notifications');
  assert.equal(await countViews(phone, 'inboxNotifications'), 1);
});

journey('a second press on a tab leads back to its first screen', async world => {
  const phone = await world.openPhone();
  const { page } = phone;
  await logIn(phone, 'jordan@mail.test');
  const shop = page.getByRole('tab', { name: 'Shop' });
  await phone.send('link', 'https://lumora.example/en-US/collections/summer-edit');
  await phone.see(/^\d+ Products$/);
  await shop.click();
  await phone.see('All Categories');
});
