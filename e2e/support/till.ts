import { waitForCardTab } from './cardTab';
import type { Phone } from './phone';
import { waitForRoute } from './routes';

/** In the card tab's header. */
export const seeAmountToSpend = async (phone: Phone, amount: string) => {
  await waitForCardTab(phone);
  await phone.page
    .getByTestId('inStoreHome')
    .getByTestId('amount')
    .filter({ hasText: amount })
    .waitFor();
};

/** From the card tab. */
export const openCheckout = async (phone: Phone) => {
  await phone.page.getByTestId('inStoreHome').getByTestId('primaryBtn').click();
  await phone.see('Pay at the Checkout');
  await phone.settle();
};

/** The button is disabled until the checkout has loaded. */
export const pressPay = async (phone: Phone) => {
  await waitForRoute(phone, 'lumoraCardInStoreCheckout');
  await phone.settle();
  await phone.page.getByTestId('inStorePayButton').click();
};

export const closeWallet = async ({ page }: Phone) => {
  const wallet = page.getByRole('dialog').filter({ hasText: 'Hold near the reader' });
  await wallet.getByRole('button', { name: 'Cancel' }).click();
};

/** From the wallet's sheet to the till's. */
export const holdNearReader = async ({ page }: Phone) => {
  await page.getByRole('button', { name: 'Hold near the reader' }).click();
  return page.getByRole('dialog', { name: 'At the till' });
};

export const payAtTill = async (phone: Phone, amount: string) => {
  const till = await holdNearReader(phone);
  await till.getByLabel('Amount').fill(amount);
  await till.getByRole('button', { name: 'Charge' }).click();
};
