import assert from 'node:assert/strict';

import { isPinOf } from '../../backend/state/cardPins';
import { findByEmail } from '../../backend/state/consumers';
import { inStoreOf } from '../../backend/state/preApprovals';
import { walletOf } from '../../backend/state/wallet';
import { tap } from '../support/documentChecks';
import { journey } from '../support/journey';
import { logIn, openSettings } from '../support/logIn';
import { watchSecret } from '../support/secrets';

journey("the PIN is set on the app's own screen and in the issuer's page", async world => {
  const consumer = findByEmail('ontime@mail.test')!;
  const phone = await world.openPhone();
  const { page } = phone;
  await logIn(phone, consumer.email);
  const checkSentInClear = await watchSecret(phone, /["=]7391(?![\w.-])/, /\/set-pin$/);
  // Until the phone's key has reached the back-end, the row leads to the issuer's page.
  await page.waitForFunction(() =>
    Object.keys(localStorage).join().includes('SyncedMobilePublicKey'),
  );
  await openSettings(phone);
  await tap(phone, 'Set or update Lumora Card PIN');
  await page.getByLabel('Choose a 4-digit PIN').fill('1234');
  await phone.see('PIN is invalid');
  await phone.picture('weak-pin');
  await page.getByLabel('Choose a 4-digit PIN').fill('7391');
  await page.getByLabel('Confirm the PIN for your card').fill('7391');
  await phone.see('Your PIN has been changed successfully');
  assert.ok(isPinOf(consumer, '7391'));
  await checkSentInClear(0);

  // The second visit must not show the first one's token.
  for (const pin of ['5082', '6407']) {
    await phone.settle();
    await phone.send('link', 'https://lumora.example/en-US/card/set-pin');
    const issuer = page.frameLocator('iframe[name="web-view"]');
    await issuer.getByLabel('New PIN').fill(pin);
    await issuer.getByLabel('Confirm PIN').fill(pin);
    await issuer.getByRole('button', { name: 'Set PIN' }).click();
    await page.locator('iframe[name="web-view"]').waitFor({ state: 'detached' });
    assert.ok(isPinOf(consumer, pin));
  }
});

journey(
  'a card that needs its security code is asked for it before the wallet opens',
  async world => {
    const consumer = findByEmail('till@mail.test')!;
    for (const card of walletOf(consumer).cards) card.preferred = card.truncatedNumber === '3063';
    const phone = await world.openPhone();
    const { page } = phone;
    const pay = async () => {
      await page.getByTestId('submitCardBtn').waitFor({ state: 'detached' });
      await phone.settle();
      await page.getByTestId('inStorePayButton').click();
      await phone.see('Enter the CVV for your card');
    };
    await logIn(phone, consumer.email);
    await page.getByRole('tab', { name: 'In-Store' }).click();
    await page.getByTestId('primaryBtn').first().click();
    await phone.see('Pay at the Checkout');

    await pay();
    await phone.escape();
    await pay();
    await phone.settle();
    await phone.picture('security-code');
    await page.getByLabel('cardSecurityCode', { exact: true }).fill('482');
    await page.getByTestId('submitCardBtn').click();
    await page.getByRole('button', { name: 'Hold near the reader' }).waitFor();
    assert.equal(inStoreOf(consumer).preApproval?.status, 'ACTIVATED');
  },
);
