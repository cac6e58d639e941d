import assert from 'node:assert/strict';

import { type Consumer, findByEmail } from '#/backend/state/consumers';
import { isPinOf } from '#/backend/state/inStore/cardPins';
import { inStoreOf } from '#/backend/state/inStore/preApprovals';
import { walletOf } from '#/backend/state/paying/wallet';
import { openCardTab } from '../support/cardTab';
import { tap } from '../support/documentChecks';
import { journey } from '../support/journey';
import { openSettings, passPrompts } from '../support/logIn';
import type { Phone } from '../support/phone';
import { watchSecret } from '../support/secrets';
import { openCheckout, pressPay } from '../support/till';

/** On the app's own screen, then in the issuer's page. */
const setPins = async (phone: Phone, consumer: Consumer, inIssuersPage: string[]) => {
  const { page } = phone;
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

  for (const pin of inIssuersPage) {
    await phone.settle();
    await phone.send('link', 'https://lumora.example/en-US/card/set-pin');
    const issuer = page.frameLocator('iframe[name="web-view"]');
    await issuer.getByLabel('New PIN').fill(pin);
    await issuer.getByLabel('Confirm PIN').fill(pin);
    await issuer.getByRole('button', { name: 'Set PIN' }).click();
    await page.locator('iframe[name="web-view"]').waitFor({ state: 'detached' });
    assert.ok(isPinOf(consumer, pin));
  }
};

journey("the PIN is set on the app's own screen and in the issuer's page", async world => {
  const consumer = findByEmail('ontime@mail.test')!;
  const phone = await world.openPhone({}, { signedInAs: consumer.email });
  // The second visit must not show the first one's token.
  await setPins(phone, consumer, ['5082', '6407']);
});

journey("on an iPhone the security code's sheet is closed, and the PIN is set", async world => {
  const consumer = findByEmail('till@mail.test')!;
  for (const card of walletOf(consumer).cards) card.preferred = card.truncatedNumber === '3063';
  const phone = await world.openPhone({ system: 'ios' }, { signedInAs: consumer.email });
  await openCardTab(phone);
  await openCheckout(phone);
  // Who closed the sheet can press again.
  for (let presses = 0; presses < 2; presses++) {
    await pressPay(phone);
    await phone.see('Enter the CVV for your card');
    await phone.escape();
    await phone.page.getByTestId('submitCardBtn').waitFor({ state: 'detached' });
  }
  assert.ok(!inStoreOf(consumer).preApproval);

  await phone.openApp();
  await passPrompts(phone);
  await setPins(phone, consumer, ['5082']);
});
