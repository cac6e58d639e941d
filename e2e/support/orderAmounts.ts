import { byId } from './orderPayments';
import type { Phone } from './phone';
import { openRoute, waitForRoute } from './routes';

const pressOnOrder = (testId: string, route: string) => async (phone: Phone, orderId: number) => {
  await openRoute(phone, 'orderMain', { orderId });
  await phone.settle();
  await byId(phone, testId).click();
  await waitForRoute(phone, route);
};

export const openAmountChoice = pressOnOrder('makePaymentButton', 'orderInstallmentPayment');
export const openMethodChange = pressOnOrder('orderPaymentMethod', 'orderChangePaymentMethod');

/** From the choice of an amount. */
export const typeOnKeypad = async (phone: Phone, keys: string) => {
  await byId(phone, 'customAmount').click();
  await byId(phone, 'confirmAmountButton').click();
  for (const name of keys.split('')) {
    await phone.page.getByRole('button', { name, exact: true }).click();
  }
};
