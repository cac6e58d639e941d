import assert from 'node:assert/strict';

import { findByEmail } from '#/backend/state/consumers';
import { journey } from '../support/journey';
import { enterPassword, logIn } from '../support/logIn';
import type { Phone } from '../support/phone';
import { waitForRoute } from '../support/routes';
import {
  enterAccount,
  enterSmsCode,
  newAccount,
  openSignUp,
  seeSmsStep,
  watchSignUpSecrets,
} from '../support/signUp';

const goBack = async (phone: Phone) => {
  await phone.settle();
  await phone.page.getByRole('button', { name: /back/i }).filter({ visible: true }).last().click();
};

const seeTabs = ({ page }: Phone) => page.getByRole('tab').first().waitFor();

journey(
  'a stranger gets past refusals and a wrong code, and returns to a profile that was left',
  async world => {
    const phone = await world.openPhone();
    const { page } = phone;
    const account = newAccount();
    const checkSecrets = await watchSignUpSecrets(phone);
    await openSignUp(phone);
    await enterAccount(phone, { ...account, email: 'jordan@mail.test' });
    await phone.see('already have an Lumora account with this email');
    await phone.picture('sign-up-refused');
    await enterAccount(phone, { ...account, password: 'short' });
    await phone.see('Please choose a stronger password');
    await enterAccount(phone, account);

    await phone.see(/we sent to \+1\s\[655\]\s500-\d{3}/);
    await enterSmsCode(phone, '000000');
    await phone.see('That code is incorrect');
    await phone.picture('sign-up-wrong-code');
    await page.getByTestId('resendSms').click();
    await phone.see('A new SMS code will be sent');
    await phone.picture('sign-up-code-resent');
    await enterSmsCode(phone);
    await phone.see('Complete your profile');
    await checkSecrets(3);

    await phone.pressBack();
    await page.getByText('Yes, I want to go back').click();
    await page.getByText('Yes, I want to go back').waitFor({ state: 'detached' });
    await phone.see('Create a new account');
    await phone.pressBack();
    await page.getByTestId('registerEmail').waitFor({ state: 'detached' });
    await enterPassword(phone, account.email);
    await phone.see('Complete your profile');
  },
);

journey('closed at the SMS code or at the profile, the app goes on there', async world => {
  const phone = await world.openPhone({ country: 'GB' });
  const account = newAccount();
  await openSignUp(phone);
  await phone.page.getByLabel('United Kingdom (+44)').click();
  await phone.settle();
  await phone.page.getByText('Italy').click();
  await phone.page.getByText('Spain').waitFor({ state: 'detached' });
  await phone.page.locator('[data-testid=registerMobile]:focus').waitFor();
  await enterAccount(phone, account);
  await seeSmsStep(phone);

  await phone.openApp();
  await phone.see(/codice.*\+39\s655\s500\s\d{3}/);
  await phone.picture('sign-up-resumed');
  await enterSmsCode(phone);
  await phone.see('Completa il profilo');
  assert.equal(findByEmail(account.email)?.preferredLocale, 'it-IT');

  await phone.settle();
  await phone.openApp();
  await phone.see('Completa il profilo');
});

journey('a sign-up that was given up is forgotten once somebody logs in', async world => {
  const phone = await world.openPhone({}, { hasClock: true });
  const account = newAccount();
  await openSignUp(phone);
  await enterAccount(phone, account);
  await seeSmsStep(phone);
  await phone.pressBack();
  assert.equal(await phone.page.getByTestId('registerEmail').inputValue(), account.email);

  await phone.openApp();
  await seeSmsStep(phone);
  await goBack(phone);
  await phone.see('Create a new account');
  await goBack(phone);
  await phone.page.getByTestId('registerEmail').waitFor({ state: 'detached' });
  await logIn(phone, 'jordan@mail.test');

  await phone.settle();
  await phone.closeApp();
  await phone.page.clock.fastForward('01:01:00');
  await phone.openApp();
  await enterPassword(phone, 'jordan@mail.test');
  await seeTabs(phone);
});

journey('the first generation resumes at the code, unless it was backed out of', async world => {
  const phone = await world.openPhone({ country: 'AU', flagSet: 'older' });
  const { page } = phone;
  const account = newAccount();
  await openSignUp(phone);
  await enterAccount(phone, { ...account, mobile: '0412345678' });
  await phone.see('log in with the email address you used');
  await phone.picture('sign-up-older-refused');
  await enterAccount(phone, account);
  await seeSmsStep(phone);
  await goBack(phone);
  await page.getByTestId('smsCode').waitFor({ state: 'detached' });
  await phone.settle();
  await phone.openApp();
  await phone.see('Shop now. Pay later.');

  await openSignUp(phone);
  await enterAccount(phone, account);
  await seeSmsStep(phone);
  await phone.openApp();
  await enterSmsCode(phone, '000000');
  await phone.see('That code is incorrect');
  await phone.picture('sign-up-older-wrong-code');
  assert.equal(await page.getByTestId('smsCode').inputValue(), '');
  await page.getByTestId('resendSms').click();
  await phone.see('The code has been re-sent');
  await enterSmsCode(phone);
  await waitForRoute(phone, 'launch/registerName');
});

journey('a guest signs up from a tab that needs an account', async world => {
  const phone = await world.openPhone({ guest: true });
  await phone.page.getByRole('tab', { name: 'My Lumora' }).click();
  await openSignUp(phone);
  await enterAccount(phone, newAccount());
  await enterSmsCode(phone);
  await phone.see('Complete your profile');
});

journey('an iPhone is asked once for notifications, then for a faster log-in', async world => {
  const phone = await world.openPhone({ system: 'ios' }, { hasClock: true });
  const { page } = phone;
  await enterPassword(phone, 'jordan@mail.test');
  await page.getByRole('button', { name: 'Enable notifications' }).click();
  await page.getByTestId('allow-pin-code').click();
  const pin = page.getByTestId('pinCodeEntry');
  await pin.waitFor();
  await phone.picture('prompt-pin-redesigned');
  await pin.fill('2580');
  await phone.see('Confirm your PIN code');
  await pin.fill('2580');
  await seeTabs(phone);
  assert.match(JSON.stringify(await phone.calls()), /Registration - Notification - On/);

  await phone.settle();
  await phone.closeApp();
  await page.clock.fastForward('01:01:00');
  await phone.openApp();
  await pin.fill('2580');
  await seeTabs(phone);
});
