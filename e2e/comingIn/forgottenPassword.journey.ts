import { RIGHT_CODE, SEED_PASSWORD } from '#/backend/state/consumers';
import { journey } from '../support/journey';
import { declinePrompts, enterPassword } from '../support/logIn';
import type { Phone } from '../support/phone';

const NEW_PASSWORD = 'Rainy-Night-43';

const askForCode = async ({ page }: Phone, email: string, way: 'SMS' | 'Email') => {
  await page.getByTestId('logIn').click();
  await page.getByTestId('loginEmail').fill(email);
  await page.getByText("I don't know my password").click();
  await page.getByTestId('nextButton').click();
  await page.getByTestId(`RestPassword${way}Button`).click();
};

const setPassword = async ({ page }: Phone, password: string) => {
  await page.getByTestId('newPassword').fill(password);
  await page.getByTestId('resetPassword').click();
};

journey('a code sent by SMS allows a new password, which logs in from then on', async world => {
  const phone = await world.openPhone();
  const { page } = phone;
  await askForCode(phone, 'jordan@mail.test', 'SMS');
  await page.getByTestId('verifyCode').fill('000000');
  await phone.see("you've entered an incorrect code");
  await page.getByTestId('verifyCode').fill(RIGHT_CODE);
  await setPassword(phone, SEED_PASSWORD);
  await phone.see("can't use your most recent password");
  await phone.picture('password-old');
  await setPassword(phone, NEW_PASSWORD);
  await declinePrompts(phone);
  await page.getByRole('tab').first().waitFor();

  const other = await world.openPhone();
  await enterPassword(other, 'jordan@mail.test');
  await other.see("didn't match our records");
  await other.page.getByTestId('loginPassword').fill(NEW_PASSWORD);
  await other.page.getByTestId('loginButton').click();
  await declinePrompts(other);
});

journey('an account at risk needs more proof than the code', async world => {
  const phone = await world.openPhone();
  const { page } = phone;
  await askForCode(phone, 'challenge@mail.test', 'Email');
  await page.getByTestId('verifyCode').fill(RIGHT_CODE);
  await page.getByTestId('mobile').fill('4155550111');
  await page.getByPlaceholder('MM').fill('04');
  await page.getByPlaceholder('DD').fill('12');
  await page.getByPlaceholder('YYYY').fill('1990');
  await page.getByTestId('cardNumber').fill('411111');
  await page.getByTestId('emailRecoveryButton').click();
  await phone.see('you entered the wrong information');
  await phone.picture('password-more-proof');
  await page.getByTestId('cardNumber').fill('424242');
  await page.getByTestId('emailRecoveryButton').click();
  await setPassword(phone, NEW_PASSWORD);
  await declinePrompts(phone);
  await page.getByRole('tab').first().waitFor();
});

journey('a log-in that fails after the reset says so and can be tried again', async world => {
  const phone = await world.openPhone();
  const { page } = phone;
  await askForCode(phone, 'short@mail.test', 'SMS');
  await page.getByTestId('verifyCode').fill(RIGHT_CODE);
  await page.getByTestId('newPassword').waitFor();
  await page.route('**/login/basic', route => route.abort());
  await setPassword(phone, NEW_PASSWORD);
  await phone.see('trouble signing in');
  await phone.picture('password-log-in-failed');

  await page.unroute('**/login/basic');
  await page.getByTestId('loginPassword').fill(NEW_PASSWORD);
  await page.getByTestId('loginButton').click();
  await declinePrompts(phone);
});
