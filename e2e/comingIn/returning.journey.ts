import assert from 'node:assert/strict';

import { SEED_PASSWORD } from '#/backend/state/consumers';
import { journey } from '../support/journey';
import { enterPassword, logIn, openLoginSettings, SEPARATE_PROMPTS } from '../support/logIn';
import type { Phone } from '../support/phone';

const closeFor = async (phone: Phone, time: string) => {
  await phone.closeApp();
  await phone.page.clock.fastForward(time);
  await phone.openApp();
};

const enterPin = async ({ page }: Phone, pin: string) => {
  for (const digit of pin) await page.getByRole('button', { name: digit, exact: true }).click();
};

const enterPinTwice = async (phone: Phone, pin: string) => {
  await enterPin(phone, pin);
  await phone.see('Re-enter');
  await enterPin(phone, pin);
};

const seeTabs = ({ page }: Phone) => page.getByRole('tab').first().waitFor();

/** At the prompts after a log-in: a PIN, no fingerprint. */
const choosePin = async (phone: Phone, pin: string) => {
  await phone.page.getByTestId('closeTouchIDButton').click();
  await phone.page.getByText('Set up code').click();
  await enterPinTwice(phone, pin);
  await seeTabs(phone);
};

/** At the prompts after a log-in: a fingerprint, no PIN. */
const chooseFingerprint = async (phone: Phone) => {
  await phone.page.getByTestId('allow-touch-id').click();
  await phone.page.getByText('Use fingerprint').click();
  await phone.page.getByTestId('closePinCodePromptButton').click();
  await seeTabs(phone);
};

journey(
  'who comes back within the hour is logged in, later the password is asked for',
  async world => {
    const phone = await world.openPhone({}, { hasClock: true });
    await logIn(phone, 'jordan@mail.test');
    await closeFor(phone, '50:00');
    await seeTabs(phone);

    await closeFor(phone, '01:01:00');
    await phone.page.getByTestId('logIn').click();
    assert.equal(await phone.page.getByTestId('loginEmail').inputValue(), 'jordan@mail.test');
    await phone.page.getByTestId('loginPassword').fill(SEED_PASSWORD);
    await phone.page.getByTestId('loginButton').click();
    // The prompts were answered the first time.
    await seeTabs(phone);
  },
);

journey('a PIN logs in, once it is typed right', async world => {
  const phone = await world.openPhone({}, { hasClock: true, flags: SEPARATE_PROMPTS });
  const { page } = phone;
  await enterPassword(phone, 'olivia@mail.test');
  await page.getByTestId('closeTouchIDButton').click();
  await page.getByText('Set up code').click();
  await enterPin(phone, '2580');
  await phone.see('Re-enter');
  await enterPin(phone, '2581');
  await phone.see('Confirmation failed');
  await enterPinTwice(phone, '2580');
  await seeTabs(phone);

  await closeFor(phone, '01:01:00');
  await enterPin(phone, '0852');
  await phone.see('Incorrect');
  await phone.picture('pin-wrong');
  await enterPin(phone, '2580');
  await seeTabs(phone);
});

journey('who guesses a PIN gets five tries, and then needs the password', async world => {
  const phone = await world.openPhone({}, { hasClock: true, flags: SEPARATE_PROMPTS });
  const { page } = phone;
  await enterPassword(phone, 'olivia@mail.test');
  await choosePin(phone, '2580');

  await closeFor(phone, '01:01:00');
  for (const guess of ['0000', '1234', '1111', '2468']) {
    await enterPin(phone, guess);
    await phone.see('Incorrect');
    await phone.openApp();
  }
  await enterPin(phone, '0852');
  await phone.see('Too many failed attempts');
  await phone.picture('pin-revoked');
  await page.getByRole('alertdialog').getByText('OK').click();
  await page.getByTestId('loginPassword').fill(SEED_PASSWORD);
  await page.getByTestId('loginButton').click();
  await page.getByTestId('closePinCodePromptButton').click();
  await seeTabs(phone);
});

journey("a right PIN that can't log in says so", async world => {
  const phone = await world.openPhone({}, { hasClock: true, flags: SEPARATE_PROMPTS });
  const { page } = phone;
  // Not even the log-out works for this one.
  await enterPassword(phone, 'stuck@mail.test');
  await choosePin(phone, '2580');

  await closeFor(phone, '01:01:00');
  const record = /v1\/consumers$/;
  await page.route(record, route => route.abort());
  await enterPin(phone, '2580');
  await phone.see('Pin login is currently unavailable');
  await phone.picture('pin-unavailable');
  await page.unroute(record);
  await page.getByTestId('logIn').click();
  await page.getByTestId('loginPassword').waitFor();
});

journey('a fingerprint logs in; without it there are other ways', async world => {
  const phone = await world.openPhone({}, { hasClock: true, flags: SEPARATE_PROMPTS });
  const { page } = phone;
  await enterPassword(phone, 'jordan@mail.test');
  await chooseFingerprint(phone);

  await closeFor(phone, '01:01:00');
  await page.getByRole('alertdialog').getByText('Cancel').click();
  await page.getByTestId('logIn').waitFor();
  await phone.picture('launch-with-fingerprint');

  await phone.openApp();
  await page.getByRole('alertdialog').getByText('Use fingerprint').click();
  await seeTabs(phone);
});

journey('a PIN can be switched off and on in the settings', async world => {
  const phone = await world.openPhone({}, { hasClock: true, flags: SEPARATE_PROMPTS });
  const { page } = phone;
  await enterPassword(phone, 'olivia@mail.test');
  await choosePin(phone, '2580');

  await openLoginSettings(phone);
  const pin = page.getByRole('switch', { name: 'Log in using a PIN' });
  await pin.uncheck();
  // The switch moves before the phone has forgotten the PIN.
  await phone.settle();
  await closeFor(phone, '01:01:00');
  // No PIN is asked for.
  await page.getByTestId('logIn').click();
  await page.getByTestId('loginPassword').fill(SEED_PASSWORD);
  await page.getByTestId('loginButton').click();
  await seeTabs(phone);

  await openLoginSettings(phone);
  await pin.click();
  await enterPinTwice(phone, '1470');
  await page.getByRole('switch', { name: 'Log in using a PIN', checked: true }).waitFor();
  await phone.picture('login-settings');
  await closeFor(phone, '01:01:00');
  await enterPin(phone, '1470');
  await seeTabs(phone);
});

journey('a fingerprint that is switched off logs nobody in', async world => {
  const phone = await world.openPhone({}, { hasClock: true, flags: SEPARATE_PROMPTS });
  const { page } = phone;
  await enterPassword(phone, 'jordan@mail.test');
  await chooseFingerprint(phone);

  await openLoginSettings(phone);
  const fingerprint = page.getByRole('switch', { name: /Fingerprint/ });
  await fingerprint.click();
  await page.getByRole('switch', { name: /Fingerprint/, checked: false }).waitFor();
  await closeFor(phone, '01:01:00');
  await page.getByTestId('logIn').waitFor();
  assert.equal(await page.getByRole('alertdialog').count(), 0);
  assert.equal(await page.getByTestId('biometricsLogin').count(), 0);
});

journey(
  'a link to the PIN set-up waits for the prompts; the set-up closes, and can be left',
  async world => {
    const phone = await world.openPhone({}, { flags: SEPARATE_PROMPTS });
    const { page } = phone;
    const target = encodeURIComponent('https://lumora.example/x?route=settings/pin');
    const openLink = () => phone.send('link', `https://lumora.page.link.example/?link=${target}`);
    const keypad = page.getByRole('button', { name: '7', exact: true });
    await enterPassword(phone, 'jordan@mail.test');
    await page.getByTestId('closeTouchIDButton').waitFor();
    await openLink();
    await page.getByTestId('closeTouchIDButton').click();
    await page.getByTestId('closePinCodePromptButton').click();
    const setUp = async () => {
      await enterPinTwice(phone, '2580');
      await keypad.waitFor({ state: 'detached' });
      await seeTabs(phone);
    };
    await setUp();

    for (const wayOut of ['Shop', 'Cancel']) {
      await openLink();
      await page.getByRole('button', { name: wayOut, exact: true }).click();
      await keypad.waitFor({ state: 'detached' });
      await seeTabs(phone);
    }

    await openLink();
    await setUp();
  },
);
