import type { Phone } from './phone';

/** From the wallet's sheet to the till's. */
export const holdNearReader = async ({ page }: Phone) => {
  await page.getByRole('button', { name: 'Hold near the reader' }).click();
  return page.getByRole('dialog', { name: 'At the till' });
};

/** `decline` is a reason that the till offers. */
export const payAtTill = async (phone: Phone, amount: string, decline?: string) => {
  const till = await holdNearReader(phone);
  await till.getByLabel('Amount').fill(amount);
  if (decline) await till.getByLabel('Outcome').selectOption(decline);
  await till.getByRole('button', { name: 'Charge' }).click();
};
