import { SEED_PASSWORD } from '../../backend/state/consumers';
import type { Phone } from './phone';

/** From the launch screen to the end of the password form. */
export const enterPassword = async ({ page }: Phone, account: string, password = SEED_PASSWORD) => {
  await page.getByLabel('existing account').click();
  await page.getByLabel('Email').fill(account);
  await page.getByLabel('Password').fill(password);
  await page.getByRole('button', { name: 'Log In' }).click();
};

/** Logs in and answers the prompts that follow, up to the tabs. */
export const logIn = async (phone: Phone, account: string) => {
  await enterPassword(phone, account);
  await phone.page.getByRole('tab').first().waitFor();
};
