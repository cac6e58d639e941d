import type { Phone } from './phone';
import { openRoute } from './routes';

/** Presses an instalment's button in the list of upcoming payments. */
export const payUpcoming = async (phone: Phone, instalmentId: number) => {
  await openRoute(phone, 'ordersManagement');
  await phone.page.getByTestId(`instalment-${instalmentId}`).getByRole('button').last().click();
};
