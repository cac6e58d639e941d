import { fireEvent, screen } from '@testing-library/react-native';

import { selectNewPaymentMethodAction } from '#/features/paying/cards/actions';
import { CARDS, DEFAULT_ERROR, newCard, openOrder } from '#/test/orderPayments';
import { orderChangePreferredCard } from '../../actions';
import { OrderChangePaymentMethod } from './OrderChangePaymentMethod';

const CHANGE = 'POST orders/*/payment-method/*';

const open = async () => {
  const app = await openOrder('plain', 'orderChangePaymentMethod');
  await app.show(<OrderChangePaymentMethod orderNumber={app.order.id} />);
  const press = async (role: string, name: string | RegExp) => {
    await app.pass(500);
    fireEvent.press(screen.getByRole(role, { name }));
    await app.settle();
  };
  return { app, press };
};

test('a failed change is told, keeps the choice, and can be sent again', async () => {
  const { app, press } = await open();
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

test('a new card whose change fails can be chosen among the saved ones', async () => {
  const { app, press } = await open();
  const { cardParams } = newCard(CARDS.plain);
  await app.send(selectNewPaymentMethodAction());
  app.backEnd.fail(CHANGE, '500');
  await app.send(orderChangePreferredCard(app.order.id, cardParams, true, false, false, []));
  expect(screen.getByText(DEFAULT_ERROR)).toBeOnTheScreen();

  app.backEnd.mend();
  await press('button', 'Close');
  await press('radio', /1111/);
  await press('button', 'Confirm');
  expect(app.books.payment.truncatedNumber).toBe('1111');
});
