import assert from 'node:assert/strict';
import { setTimeout as sleep } from 'node:timers/promises';

import { SCAN_TIME } from '#/backend/state/account/identities';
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
import { waitForRoute } from '../support/routes';
import { watchSecret } from '../support/secrets';
import { finishSignUp, searchAddress, streetIn } from '../support/signUp';

const SCANNER_TOKEN = /capture-[\w-]+/;

journey(
  'in a sign-up a scan is left, made, and sent a second time; its token goes nowhere',
  async world => {
    const phone = await signUpToCheck(world, 'GB', 'Retry');
    await phone.see('We accept these photo IDs');
    await phone.picture('gb2-verify');
    const checkTimesSent = await watchSecret(phone, SCANNER_TOKEN, /\/biometric\//);
    const applicant = phone.page.waitForResponse('**/biometric/applicants');
    await tap(phone, 'Choose your ID');
    assert.match((await (await applicant).json()).sdkToken, SCANNER_TOKEN);
    await phone.see('not a copy');
    await phone.picture('gb2-chooser');
    await tap(phone, 'Passport');
    await tap(phone, 'Leave');
    await phone.pressBack();
    await phone.page.getByText('not a copy').waitFor({ state: 'detached' });

    await tap(phone, 'Choose your ID');
    await tap(phone, "Driver's licence");
    await tap(phone, 'Captured');
    await phone.see('Please try again');
    await phone.picture('gb2-retry');
    await tap(phone, 'Retry');
    await phone.see("We've got it!");
    await phone.picture('gb2-waiting');
    await tap(phone, 'Continue');
    await finishSignUp(phone);
    assert.match(JSON.stringify(await phone.calls()), /request_failure/);
    await checkTimesSent(0);
  },
);

journey('corrected details pass in place of a scan', async world => {
  const phone = await world.openPhone({ country: 'GB' });
  await logInToCheck(phone, 'check-gb', 'We accept these photo IDs');
  await tap(phone, 'Update details');
  await type(phone, 'Legal last name', 'Redgrave');
  await phone.page.getByTestId('addressRow').click();
  await searchAddress(phone, streetIn('GB'));
  await phone.page.getByTestId('addressSearch').waitFor({ state: 'detached' });
  await phone.picture('gb2-form');
  await tap(phone, 'Continue');
  await phone.see('Congrats!');
  await phone.picture('gb2-success');
  await tap(phone, 'Continue');
  await seeTabs(phone);
});

journey(
  'in the first generation details that fail again lead back to the scan, which is skipped and made later',
  async world => {
    const phone = await world.openPhone({ country: 'GB', flagSet: 'older', small: true });
    await logInToCheck(phone, 'retry-gb', 'recently introduced identity verification');
    await phone.picture('gb1-verify');
    await tap(phone, 'Update Details');
    await type(phone, 'Legal last name', 'Papers');
    await phone.picture('gb1-profile');
    await tap(phone, 'Continue');
    await phone.see('Resubmit your address');
    await phone.picture('gb1-address');
    await tap(phone, 'Resubmit');
    await phone.page.getByText('Resubmit your address').waitFor({ state: 'detached' });
    await phone.see('by scanning your driving licence');
    await tap(phone, 'Scan ID');
    await phone.picture('gb1-chooser');
    await loseNextCall(phone, 'biometric/checks');
    await tap(phone, 'Passport');
    await tap(phone, 'Captured');
    await phone.see("We couldn't submit verification");
    await phone.picture('gb1-retry');
    await tap(phone, 'Skip');
    await seeTabs(phone);

    await phone.openApp();
    await tap(phone, 'Scan ID');
    await tap(phone, 'Passport');
    await tap(phone, 'Captured');
    await phone.see('Almost set!');
    await phone.picture('gb1-waiting');
    await pressClose(phone);
    await seeTabs(phone);
  },
);

journey(
  'on an iPhone the scan is closed in a sign-up, and later skipped when it cannot be sent',
  async world => {
    const phone = await signUpToCheck(world, 'GB', 'Papers', 'ios');
    await tap(phone, 'Update details');
    await phone.see('Resubmit your details');
    await phone.picture('gb2-form-ios');
    await pressClose(phone);
    await phone.see('We accept these photo IDs');
    await pressClose(phone);
    await finishSignUp(phone);

    await phone.openApp();
    await phone.page.route('**/biometric/checks', route => route.abort());
    await tap(phone, 'Choose your ID');
    await tap(phone, 'Passport');
    await tap(phone, 'Captured');
    await tap(phone, 'Retry');
    await phone.see(/^Skip this/);
    await phone.picture('gb2-retry-ios');
    await tap(phone, /^Skip this/);
    await seeTabs(phone);
  },
);

journey('a sign-up goes on after the back button; a later scan fails for good', async world => {
  const phone = await signUpToCheck(world, 'GB', 'Blurry');
  await tap(phone, 'Update details');
  await phone.see('Resubmit your details');
  await phone.pressBack();
  await phone.see('Choose your ID');
  await phone.pressBack();
  await finishSignUp(phone);

  await phone.openApp();
  await tap(phone, 'Choose your ID');
  await tap(phone, 'Passport');
  await tap(phone, 'Captured');
  await phone.see("We've got it!");
  await sleep(SCAN_TIME);
  await phone.openApp();
  await phone.see('Unable to verify ID');
  await phone.picture('gb2-failed');
  await tap(phone, 'Continue');
  await waitForRoute(phone, 'idCheckVerifyAccountWebView');
  await phone.picture('gb2-how');
  await phone.pressBack();
  await tap(phone, /^Skip this/);
  await seeTabs(phone);
});
