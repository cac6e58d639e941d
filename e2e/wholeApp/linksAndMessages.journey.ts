import assert from 'node:assert/strict';

import { APP_SERVER } from '../support/developmentApp';
import { journey } from '../support/journey';
import { declinePrompts, enterPassword } from '../support/logIn';
import type { Phone } from '../support/phone';

const INBOX = 'https://lumora.example/en-US/inbox';
const MESSAGE = { data: { type: 'SHIPMENT_UPDATE', payload: JSON.stringify({ url: INBOX }) } };

const inAppPath = (path: string, actions = '') =>
  `https://lumora.page.link.example/?link=${encodeURIComponent(
    `https://elsewhere.example/?route=${path}&actions=${encodeURIComponent(actions)}`,
  )}`;

/** They can neither open what is closed nor act. */
const sendStrangers = async (phone: Phone) => {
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
};

const countInboxViews = async (phone: Phone) =>
  (await phone.calls('appAnalytics')).filter(
    ({ operation, details }) =>
      operation === 'logScreenView' && JSON.stringify(details).includes('inboxNotifications'),
  ).length;

journey('links and messages open their screens, and nothing else', async world => {
  // A link that names no screen is a web page: opened outside, it leaves the app where it is.
  const phone = await world.openPhone({}, { flags: { 'in-app-browser': false } });
  const { page } = phone;
  const shop = page.getByRole('tab', { name: 'Shop' });
  const goBackToShop = async () => {
    await page.getByRole('button', { name: 'Shop', exact: true }).click();
    await page.getByRole('tab', { name: 'Shop', selected: true }).waitFor();
  };

  await page.getByTestId('logIn').waitFor();
  await phone.send('link', INBOX);
  await enterPassword(phone, 'jordan@mail.test');
  await declinePrompts(phone);
  await phone.see('Notifications');
  await phone.picture('inbox');
  await goBackToShop();

  await sendStrangers(phone);
  // A message that only arrives opens nothing.
  await phone.send('push', MESSAGE);
  // By the time that this one is through, the others are too.
  await phone.send('openedPush', MESSAGE);
  await phone.see('Notifications');
  assert.equal(await countInboxViews(phone), 2);
  await goBackToShop();

  await phone.send('link', 'https://lumora.example/en-US/collections/summer-edit');
  await phone.see(/^\d+ Products$/);
  await shop.click();
  await phone.see('All Categories');
});
