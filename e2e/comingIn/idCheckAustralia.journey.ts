import assert from 'node:assert/strict';

import { addressesOf } from '#/backend/state/account/addresses';
import { identitiesRecord } from '#/backend/state/account/identities';
import { addConsumer } from '#/backend/state/consumers';
import { logInToCheck, pressClose, seeTabs, tap, type } from '../support/documentChecks';
import { journey } from '../support/journey';
import { enterPassword } from '../support/logIn';
import type { Phone } from '../support/phone';
import { openRoute, shownRoutes } from '../support/routes';
import { watchSecret } from '../support/secrets';
import {
  completeOlderProfile,
  completeProfile,
  createAccount,
  finishSignUp,
  searchAddress,
  streetIn,
} from '../support/signUp';
import type { World } from '../support/world';

const SKIP = "Skip this, I'll do it when I'm ready to purchase";
const REJECTED = 'We are unable to verify your identity with the information provided';

const choose = async ({ page }: Phone, field: string, choice: string) => {
  await page.getByRole('button', { name: new RegExp(`^${field}`) }).click();
  await page.getByRole('radio', { name: choice, exact: true }).click();
  await page.getByRole('radio').first().waitFor({ state: 'detached' });
};

const typeDate = async ({ page }: Phone, name: string, pieces: string[]) => {
  const inputs = page.getByRole('textbox', { name });
  for (const [place, piece] of pieces.entries()) await inputs.nth(place).fill(piece);
};

let strangers = 0;

/** Joins the sign-up at its profile, by a log-in: quicker than the account's steps. */
const signUp = async (world: World, surname: string, flagSet?: 'older') => {
  strangers += 1;
  const consumer = addConsumer({
    email: `unconfirmed${strangers}@mail.test`,
    mobile: String(455_600_000 + strangers),
    countryCode: 'AU',
    givenNames: '',
    surname: '',
    profileConfirmed: false,
  });
  const phone = await world.openPhone({ country: 'AU', small: true, ...(flagSet && { flagSet }) });
  await enterPassword(phone, consumer.email);
  await (flagSet ? completeOlderProfile : completeProfile)(phone, 'AU', { surname });
  return { ...phone, consumer };
};

/** From the tabs, for a consumer who has put the check off. */
const reopenDocuments = (phone: Phone) => openRoute(phone, 'auIdCheck', { toHard: true });

const seeGone = (phone: Phone, words: string) =>
  phone.page.getByText(words, { exact: true }).waitFor({ state: 'detached' });

journey('the credit header passes a sign-up, which the back button does not leave', async world => {
  const phone = await world.openPhone({ country: 'AU', small: true });
  await createAccount(phone);
  await completeProfile(phone, 'AU', { surname: 'Reject' });
  await phone.see("You're almost there");
  await phone.picture('au-header');
  await tap(phone, SKIP);
  await phone.see('Are you sure you want to skip?');
  await phone.picture('au-skip');
  await phone.pressBack();
  await seeGone(phone, 'Are you sure you want to skip?');
  await phone.pressBack();
  await phone.settle();
  assert.equal((await shownRoutes(phone)).at(-1), 'auIdCheck');

  await tap(phone, 'Continue');
  await phone.see('Congratulations!');
  await phone.picture('au-success');
  await tap(phone, 'Continue');
  await finishSignUp(phone);
});

journey('a sign-up ends when the check is skipped, and a passport passes it later', async world => {
  const phone = await signUp(world, 'Unlisted');
  await phone.see("You're almost there");
  const checkSecret = await watchSecret(phone, /1230000|1231111|L12345|PA12345/, /identities\//);
  await tap(phone, 'Continue');
  await phone.see(/provided by Equifax, Illion\. We can still/);
  await phone.picture('au-documents');

  await choose(phone, 'State of issue', 'WA');
  await tap(phone, 'Where do I find this information?');
  await phone.page.getByRole('img', { name: /Back of a specimen licence/ }).waitFor();
  await phone.picture('au-licence-help');
  await phone.pressBack();
  await type(phone, 'Licence number', '1230000');
  await type(phone, "Driver's licence card number", 'L123456789');
  await tap(phone, 'Agree and Continue');
  await phone.see(REJECTED);
  await phone.picture('au-licence-rejected');
  // Good, but not enough alone.
  await type(phone, 'Licence number', '1231111');
  await tap(phone, 'Agree and Continue');
  await phone.page.getByRole('button', { name: 'Card colour' }).waitFor();
  await tap(phone, SKIP);
  await tap(phone, 'Yes, I want to skip');
  await finishSignUp(phone);

  await reopenDocuments(phone);
  await choose(phone, 'Select your identification method', 'Passport');
  await phone.page.getByRole('button', { name: 'Country of issue' }).click();
  await type(phone, 'Search Country', 'LAND ');
  await phone.picture('au-countries');
  await tap(phone, 'Ireland');
  await phone.page.getByTestId('countryList').waitFor({ state: 'detached' });
  await type(phone, 'Passport number', 'PA1234567');
  await typeDate(phone, 'Passport expiry date', ['06', '2045']);
  await phone.picture('au-passport');
  await tap(phone, 'Agree and Continue');
  await phone.see('Congratulations!');
  await checkSecret(3);
});

journey('corrected details pass a sign-up', async world => {
  const phone = await signUp(world, 'Papers');
  await phone.see("We weren't able to verify your identity");
  await phone.picture('au-review');
  await tap(phone, 'Edit details');
  await phone.page.getByTestId('lastNameInput').fill('Peppers');
  await phone.page.getByTestId('addressRow').filter({ visible: true }).last().click();
  await searchAddress(phone, streetIn('AU').replace(/^\d+/, '7'));
  await phone.page.getByTestId('addressSearch').waitFor({ state: 'detached' });
  await phone.picture('au-edit');
  await tap(phone, 'Continue');
  await finishSignUp(phone);
  assert.match(addressesOf(phone.consumer).home.line1 ?? '', /^7 /);
  assert.equal(identitiesRecord(phone.consumer).identityCheckStatus, 'VERIFIED');
});

journey('after a log-in, a licence in another name passes', async world => {
  const phone = await world.openPhone({ country: 'AU', system: 'ios' });
  await logInToCheck(phone, 'check-au', "You're almost there");
  await phone.page.getByRole('link', { name: 'here', exact: true }).click();
  await choose(phone, 'State of issue', 'VIC');
  await type(phone, 'Licence number', '123456789');
  await type(phone, 'Legal last name', 'Rejeckt');
  await phone.page.keyboard.press('Enter');
  await phone.see('Your profile will be updated to match your government ID.');
  await phone.picture('au-licence');
  await tap(phone, 'Agree and Continue');
  await phone.see('Congratulations!');
  await tap(phone, 'Continue');
  await seeTabs(phone);
});

journey('three refused licences fail the check, and the sign-up still ends', async world => {
  const phone = await signUp(world, 'Reject');
  await phone.page.getByRole('link', { name: 'here', exact: true }).click();
  await choose(phone, 'State of issue', 'VIC');
  await type(phone, 'Licence number', '12340000');
  for (let tries = 0; tries < 3; tries += 1) {
    await Promise.all([
      phone.page.waitForRequest(/drivers-licence$/),
      tap(phone, 'Agree and Continue'),
    ]);
  }
  await phone.see('Submit a photo of your ID');
  await phone.picture('au-failed');
  await tap(phone, 'Submit document');
  await phone.page.frameLocator('iframe').getByText('How can I verify my account').waitFor();
  await phone.picture('au-article');
  await phone.pressBack();
  await phone.page.locator('iframe').waitFor({ state: 'detached' });
  await tap(phone, SKIP);
  await finishSignUp(phone);

  await reopenDocuments(phone);
  await phone.see('Submit a photo of your ID');
  await pressClose(phone);
  await seeGone(phone, 'Submit a photo of your ID');
});

journey('the older check is left by back and by Skip; a Medicare card passes', async world => {
  const phone = await signUp(world, 'Papers', 'older');
  await phone.see('Are these details correct?');
  await phone.picture('au-older-review');
  await tap(phone, 'Edit details');
  await phone.see('Edit your details');
  await phone.picture('au-older-edit');
  await phone.pressBack();
  await finishSignUp(phone);

  await reopenDocuments(phone);
  await tap(phone, 'SKIP');
  await phone.see('Are you sure you want to skip?');
  await phone.page.getByRole('button', { name: 'Skip', exact: true }).click();
  await seeGone(phone, 'ID verification');

  await reopenDocuments(phone);
  await choose(phone, 'State', 'VIC');
  await phone.picture('au-older-licence');
  await phone.page.getByRole('tab', { name: 'MEDICARE' }).click();
  await choose(phone, 'Card colour', 'Green');
  await type(phone, 'Full name on card (must be exact)', 'Sam Papers');
  await type(phone, 'Medicare number', '2123456701');
  await type(phone, 'Reference number', '1');
  await typeDate(phone, 'Valid to', ['08', '2045']);
  await phone.picture('au-older-medicare');
  await tap(phone, 'Agree and continue');
  await phone.see('Congratulations!');
  await tap(phone, 'Continue');
  await seeGone(phone, 'Congratulations!');
});
