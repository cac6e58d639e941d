import type { Phone } from './phone';

/** From a screen or sheet that offers the linking service to the end of its dialog. */
export const playBankLink = async ({ page }: Phone, outcome: string) => {
  await page.getByRole('button', { name: 'Continue', disabled: false }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: outcome }).click();
};
