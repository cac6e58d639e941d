import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { consentOf } from '#/backend/families/account/consent';
import { findByEmail, SEED_PASSWORD } from '#/backend/state/consumers';
import { journey } from '../support/journey';
import { booksOf } from '../support/orderPayments';
import type { Phone } from '../support/phone';
import { openRoute } from '../support/routes';

const EMAIL = 'camille@mail.test';

/** What a screen reader can press, in its order. */
const listControls = async ({ page }: Phone) =>
  (await page.locator('body').ariaSnapshot()).match(/(?<=- (button|link|tab) ").+?(?=")/g) ?? [];

const press = async (page: Page, name: string | RegExp) => {
  const named = { name, exact: true };
  await page.getByRole('button', named).or(page.getByRole('link', named)).click();
};

journey('by what is said alone, a log-in, a consent and a payment in French', async world => {
  const consent = consentOf(findByEmail(EMAIL)!);
  consent.creditChecks = { consented: null, version: null };
  const books = booksOf(EMAIL, 'overdue');
  const owed = books.owed();
  const phone = await world.openPhone(
    { country: 'FR' },
    { flags: { 'credit-check-consent': true } },
  );
  const { page } = phone;
  await press(page, 'J’ai déjà un compte');
  await page.getByLabel(/^E-mail/).fill(EMAIL);
  await page.getByLabel('Mot de passe', { exact: true }).fill(SEED_PASSWORD);
  await press(page, 'Se connecter');
  await press(page, 'Passer cette étape, je le ferai plus tard');
  await press(page, 'Tout accepter');
  await phone.see('Votre compte évolue');
  await phone.settle();
  assert.deepEqual(await listControls(phone), [
    'Accepter la mise à niveau',
    'Conditions d’utilisation',
    'Politique de confidentialité',
    'Fermer',
  ]);
  await press(page, 'Accepter la mise à niveau');

  await page.getByRole('tab', { name: /^Mon / }).click();
  await press(page, /^Commandes/);
  await page.getByRole('button', { name: /^Payer 41,33/ }).click();
  await page.getByRole('radio', { name: /4242/, checked: true }).waitFor();
  await press(page, 'Valider le paiement');
  await page.getByRole('alert').getByText('Votre paiement a bien été effectué').waitFor();
  assert.equal(books.owed(), owed - 4133);
});

journey('an open sheet keeps its screen from screen readers and keys', async world => {
  const phone = await world.openPhone({ country: 'FR' }, { signedInAs: EMAIL });
  const { page } = phone;
  await openRoute(phone, 'shipmentTrackingScreen');
  await phone.see('Suivez vos colis');
  await phone.settle();
  const controls = ['C’est parti', 'Fermer'];
  assert.deepEqual(await listControls(phone), controls);
  for (const name of controls) {
    await page.keyboard.press('Tab');
    const focused = page.getByRole('button', { name, exact: true });
    assert.ok(await focused.evaluate(button => button === document.activeElement), name);
  }
  await press(page, 'C’est parti');
  await page.getByRole('button', { name: 'Suivre un nouveau colis' }).waitFor();
});
