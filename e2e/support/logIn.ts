import { SEED_PASSWORD } from '../../backend/state/consumers';
import type { Phone } from './phone';

/** From the first screen to the end of the password form. */
export const enterPassword = async ({ page }: Phone, email: string, password = SEED_PASSWORD) => {
  await page.getByLabel('existing account').click();
  await page.getByLabel('email').fill(email);
  await page.getByLabel('password').fill(password);
  await page.getByLabel('login').click();
};

/** Wants neither fingerprint nor PIN. */
export const declinePrompts = async ({ page }: Phone) => {
  await page.getByTestId('closeTouchIDButton').click();
  await page.getByTestId('closePinCodePromptButton').click();
};

/** Up to the tabs. */
export const logIn = async (phone: Phone, email: string) => {
  await enterPassword(phone, email);
  await declinePrompts(phone);
  await phone.page.getByRole('tab').first().waitFor();
};

/** From the tabs. */
export const openSettings = async ({ page }: Phone) => {
  await page.getByRole('tab', { name: 'My Lumora' }).click();
  await page.getByTestId('profileSettings').click();
};

export const openLoginSettings = async (phone: Phone) => {
  await openSettings(phone);
  await phone.page.getByRole('button', { name: 'Login settings' }).click();
};
