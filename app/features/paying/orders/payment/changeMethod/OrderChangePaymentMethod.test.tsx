import { fireEvent, screen } from '@testing-library/react-native';

import { DEFAULT_ERROR, openOrder } from '#/test/orderPayments';
import { OrderChangePaymentMethod } from './OrderChangePaymentMethod';

const CHANGE = 'POST orders/*/payment-method/*';

test('a failed change is told, keeps the choice, and can be sent again', async () => {
  const app = await openOrder('plain', 'orderChangePaymentMethod');
  await app.show(<OrderChangePaymentMethod orderNumber={app.order.id} />);
  const press = async (role: string, name: string | RegExp) => {
    fireEvent.press(screen.getByRole(role, { name }));
    await app.settle();
  };

  app.backEnd.fail(CHANGE, 'no answer');
  await press('radio', /0008/);
  await press('button', 'Confirm');
  expect(screen.queryByRole('button')).toBeNull();
  await app.waitOut();
  expect(screen.getByText(DEFAULT_ERROR)).toBeOnTheScreen();

  app.backEnd.mend();
  await press('button', 'Close');
  expect(screen.queryByText('Whoops!')).toBeNull();
  await press('button', 'Confirm');
  expect(app.books.payment.truncatedNumber).toBe('0008');
  expect(app.navigator.current()).toBe('orderMain');
});
