import type { Phone } from './phone';
import { openRoute } from './routes';

/** The pre-orders and the recurring payments stand under the active orders. */
export const showAgreements = async (phone: Phone) => {
  const { page } = phone;
  await page.getByRole('tab', { name: 'Active orders' }).last().click();
  await page.getByTestId('subscriptionsCard').last().scrollIntoViewIfNeeded();
  await phone.settle();
};

export const openAgreementList = async (phone: Phone) => {
  await openRoute(phone, 'ordersManagement');
  await showAgreements(phone);
  await phone.page.getByTestId('subscriptionsCard').last().click();
};

export const openMethodChange = async (phone: Phone) => {
  await phone.page.getByTestId('agreementPaymentMethod').last().click();
  await phone.settle();
};
