import assert from 'node:assert/strict';

import { findByEmail } from '#/backend/state/consumers';
import {
  logInToCheck,
  loseNextCall,
  pressClose,
  seeTabs,
  signUpToCheck,
  tap,
  type,
} from '../support/documentChecks';
import { journey } from '../support/journey';
import { watchSecret } from '../support/secrets';
import { createAccount, completeProfile, finishSignUp } from '../support/signUp';

const NUMBERS = /AB12\d{4}|LA123456/;
const DOCUMENT_CHECKS = /\/consumers\/identities\/(drivers-licence|passport)$/;

journey(
  'under the second policy a refused licence is followed by a passport, and their numbers reach the back-end alone',
  async world => {
    const phone = await world.openPhone({ country: 'NZ' });
    const { page } = phone;
    await logInToCheck(phone, 'check-nz', 'New Zealand passport');
    const checkToldBackEndAlone = await watchSecret(phone, NUMBERS, DOCUMENT_CHECKS);
    await phone.picture('nz2-preview');
    await tap(phone, 'Continue');
    await type(phone, 'Version (5b on older licences)', '001');
    await loseNextCall(phone, 'drivers-licence');
    for (const [number, message] of [
      ['AB123456', 'Whoops!'],
      ['AB129999', 'already used by another profile'],
      ['AB125555', 'Whoops!'],
      ['AB120000', 'We are unable to verify your identity'],
    ]) {
      await type(phone, 'Licence number', number);
      await tap(phone, 'Verify');
      await phone.see(message);
    }
    await phone.picture('nz2-licence');

    await page.getByRole('button', { name: 'Drivers Licence' }).click();
    await tap(phone, 'Passport');
    await page.getByRole('radio').first().waitFor({ state: 'detached' });
    await page.getByTestId('countryOfIssue').click();
    await type(phone, 'Search Country', 'zeal');
    await tap(phone, 'New Zealand');
    await page.getByTestId('countryList').waitFor({ state: 'detached' });
    await type(phone, 'Passport number', 'LA123456');
    await tap(phone, 'Verify');
    await phone.picture('nz2-passport');
    const expiry = page.getByTestId('expiryInput').getByRole('textbox');
    for (const [index, piece] of ['01', '02', '2045'].entries())
      await expiry.nth(index).fill(piece);
    await type(phone, 'Last name', 'Rewiti');
    await tap(phone, 'Verify');
    await phone.see('Tama Rewiti');
    await tap(phone, 'Verify using passport details');
    await phone.see('Congratulations!');
    await phone.picture('nz2-success');
    await tap(phone, 'Continue');
    await seeTabs(phone);
    assert.equal(findByEmail('check-nz@mail.test')?.surname, 'Rewiti');
    assert.match(JSON.stringify(await phone.calls()), /request_failure/);
    await checkToldBackEndAlone(5);
  },
);

journey('under the first policy a licence that is taken is typed again', async world => {
  const phone = await world.openPhone({ country: 'NZ' });
  await logInToCheck(phone, 'policy1-nz', 'recently introduced ID verification');
  await phone.picture('nz1-preview');
  await tap(phone, 'Continue');
  await type(phone, 'Licence number', 'AB129999');
  await type(phone, 'Version (5b on older licences)', '001');
  await tap(phone, 'Verify');
  await phone.see('already used by another profile');
  await phone.picture('nz1-licence');
  await type(phone, 'Licence number', 'AB123456');
  await tap(phone, 'Verify');
  await phone.see('Your profile is now verified.');
  await phone.picture('nz1-success');
  await tap(phone, 'Continue');
  await seeTabs(phone);
});

journey('an address that is unknown is corrected, and the profile passes', async world => {
  const phone = await world.openPhone({ country: 'NZ' });
  await logInToCheck(phone, 'address-nz', "We're unable to verify your address");
  await phone.picture('nz-address');
  await phone.page.getByTestId('line1').fill('12 Cuba Street');
  await tap(phone, 'Verify');
  await phone.see('Congratulations!');
  await tap(phone, 'Continue');
  await seeTabs(phone);
});

journey('a sign-up goes on after a check that failed for good', async world => {
  const phone = await signUpToCheck(world, 'NZ', 'Papers');
  await phone.see('New Zealand passport');
  await tap(phone, 'Continue');
  await type(phone, 'Licence number', 'AB120000');
  await type(phone, 'Version (5b on older licences)', '001');
  for (let tries = 0; tries < 3; tries += 1) {
    await tap(phone, 'Verify');
    await phone.settle();
  }
  await phone.see('Submit document');
  await phone.picture('nz2-failed');
  await tap(phone, /^Skip this/);
  await finishSignUp(phone);
});

journey('on an iPhone the close buttons end a sign-up and a later check', async world => {
  const phone = await world.openPhone({ country: 'NZ', system: 'ios', small: true });
  await phone.page.route(
    '**/identities/profile',
    route =>
      route.fulfill({
        status: 422,
        headers: { 'access-control-allow-origin': '*' },
        json: { errorCode: 'invalid_address' },
      }),
    { times: 1 },
  );
  await createAccount(phone);
  await completeProfile(phone, 'NZ', { surname: 'Papers' });
  await phone.see("We're unable to verify your address");
  await phone.picture('nz-address-small');
  await pressClose(phone);
  await finishSignUp(phone);

  await phone.openApp();
  await phone.see('New Zealand passport');
  await phone.picture('nz2-preview-small');
  await pressClose(phone);
  await seeTabs(phone);
});

journey('a sign-up goes on after the back button', async world => {
  const phone = await signUpToCheck(world, 'NZ', 'Papers');
  await phone.see('New Zealand passport');
  await tap(phone, 'Continue');
  await phone.see('Choose one of the documents');
  await phone.pressBack();
  await finishSignUp(phone);
});
