import assert from 'node:assert/strict';

import { RIGHT_CODE, SEED_PASSWORD } from '#/backend/state/consumers';
import { journey } from '../support/journey';
import { declinePrompts, enterPassword, SEPARATE_PROMPTS } from '../support/logIn';

journey(
  'the prompts after the first log-in come once, in their order, and lead to the tabs',
  async world => {
    const phone = await world.openPhone({}, { flags: SEPARATE_PROMPTS });
    const { page } = phone;
    await enterPassword(phone, 'jordan@mail.test');
    await phone.see('Fingerprint recognition login');
    await phone.picture('prompt-fingerprint');
    await page.getByText("No thanks, I'll set this up later").click();
    await phone.see('Set up a PIN');
    await phone.picture('prompt-pin');
    await page.getByText('No thanks', { exact: true }).click();

    await page.getByRole('tab', { name: 'Shop', selected: true }).waitFor();
    await page.getByRole('tab', { name: 'My Lumora' }).waitFor();
    await phone.picture('tabs');
    const failures = (await phone.calls('crashLog')).filter(
      call => call.operation === 'recordError',
    );
    assert.deepEqual(failures, []);

    await phone.openApp();
    await page.getByRole('tab', { name: 'Shop', selected: true }).waitFor();
  },
);

journey('in Europe the use of data is asked for last, and once', async world => {
  const phone = await world.openPhone(
    { region: 'EUROPE', languages: ['en-GB'] },
    { flags: { 'privacy-cookies-screen': { enabled: true } } },
  );
  const { page } = phone;
  await enterPassword(phone, 'emma@mail.test');
  await declinePrompts(phone);
  await phone.see('we use data from your device');
  await phone.picture('prompt-privacy');
  await page.getByText('Allow all', { exact: true }).click();
  await page.getByRole('tab').first().waitFor();

  await phone.openApp();
  await page.getByRole('tab').first().waitFor();
});

journey('a mobile number with its country code logs in too', async world => {
  const phone = await world.openPhone(
    {},
    { flags: { 'login-with-phone-number': { enabled: true } } },
  );
  const { page } = phone;
  await page.getByTestId('logIn').click();
  await page.getByTestId('loginEmail').fill('5145550148');
  await page.getByTestId('loginPassword').fill(SEED_PASSWORD);
  // The number is a Canadian one.
  await page.getByTestId('loginButton').click();
  await phone.see("didn't match our records");
  await phone.picture('log-in-mobile');

  await page.getByLabel('United States (+1)').click();
  await page.getByText('Canada').click();
  await page.getByTestId('loginButton').click();
  await declinePrompts(phone);
  await page.getByRole('tab').first().waitFor();
});

journey('whoever is turned away learns why, and can go on', async world => {
  const phone = await world.openPhone();
  const { page } = phone;
  // A form that slides in lies over the one that it replaces.
  const getTop = (testID: string) => page.getByTestId(testID).last();
  const submit = async (email: string, password = SEED_PASSWORD) => {
    await phone.settle();
    await getTop('loginEmail').fill(email);
    await getTop('loginPassword').fill(password);
    await getTop('loginButton').click();
  };
  await page.getByTestId('logIn').click();

  await submit('jordan@mail.test', 'Rainy-Day-42');
  await phone.see("didn't match our records");

  await submit('locked@mail.test');
  await phone.see('temporarily disabled');

  await submit('declined@mail.test');
  await phone.see('cannot be accessed right now');
  await page.getByText('Back to store').click();

  await submit('reset@mail.test');
  await page.getByText('Email me a reset link').click();
  await page.getByRole('alertdialog', { name: 'Sent successfully!' }).getByText('OK').click();
  await phone.see('Check your email');
  await phone.picture('log-in-reset-sent');
  await page.getByText('Back to login').click();

  // The account's own record doesn't load.
  await submit('broken@mail.test');
  await phone.see('Something went wrong. Please try again.');

  await submit('jordan@mail.test');
  await declinePrompts(phone);
  await page.getByRole('tab').first().waitFor();
});

journey('a second step by SMS or e-mail lets in only the right code', async world => {
  const phone = await world.openPhone();
  const { page } = phone;
  const code = page.getByTestId('verifyCode');
  const enterCode = async (text: string) => {
    const answer = page.waitForResponse(/two-factor-authentication\/check/);
    await code.fill(text);
    await answer;
  };
  await enterPassword(phone, 'code@mail.test');
  await page.getByTestId('twofaSmsButton').click();
  await enterCode('000000');
  await phone.see('That code is incorrect');
  await phone.picture('second-step-wrong');
  for (const wrong of ['000001', '000002', '000003', '000004']) await enterCode(wrong);
  await phone.see('incorrectly too many times');

  await page.getByTestId('twofaEmailButton').click();
  await enterCode(RIGHT_CODE);
  await declinePrompts(phone);
  await page.getByRole('tab').first().waitFor();

  const other = await world.openPhone();
  await enterPassword(other, 'sms-only@mail.test');
  await other.page.getByTestId('twofaSmsButton').waitFor();
  assert.equal(await other.page.getByTestId('twofaEmailButton').count(), 0);
});

journey('no outside service hears a password, code, token or credential', async world => {
  const phone = await world.openPhone();
  const { page } = phone;
  const credential = page.waitForResponse(/device-credentials/);
  await enterPassword(phone, 'code@mail.test', 'Rainy-Day-42');
  await phone.see("didn't match our records");
  await page.getByTestId('loginPassword').fill(SEED_PASSWORD);
  await page.getByTestId('loginButton').click();
  await page.getByTestId('twofaSmsButton').click();
  await page.getByTestId('verifyCode').fill(RIGHT_CODE);
  await declinePrompts(phone);
  await page.getByRole('tab').first().waitFor();

  const { deviceCredential } = await (await credential).json();
  const tokens = phone.requests.flatMap(({ token }) => token ?? []);
  assert.ok(deviceCredential && tokens.length);
  const told = JSON.stringify(await phone.calls());
  const stored = await page.evaluate(() => JSON.stringify(localStorage));
  const secrets = [SEED_PASSWORD, 'Rainy-Day-42', RIGHT_CODE, deviceCredential, ...tokens];
  for (const secret of new Set(secrets)) {
    assert.ok(!told.includes(secret), `${secret} was told`);
    assert.ok(!stored.includes(secret), `${secret} is in plain storage`);
    assert.ok(!page.url().includes(secret));
  }
});
