import { openSettings } from './logIn';
import type { Phone } from './phone';
import { waitForRoute } from './routes';

export const press = ({ page }: Phone, name: string) =>
  page.getByRole('button', { name, exact: true }).last().click();

export const openPaymentSettings = async (phone: Phone) => {
  await openSettings(phone);
  await press(phone, 'Payment settings');
};

export const methodRow = ({ page }: Phone, name: RegExp) => page.getByRole('button', { name });

export const openMethod = async (phone: Phone, name: RegExp) => {
  await methodRow(phone, name).click();
  await waitForRoute(phone, 'paymentDetails');
};

export const makePreferred = async (phone: Phone, name: RegExp) => {
  await openMethod(phone, name);
  await press(phone, 'Set as preferred');
  await press(phone, 'Yes, make preferred');
  await methodRow(phone, name).getByText('Preferred').waitFor();
};
