import { fireEvent, screen } from '@testing-library/react-native';

import { walletOf } from '#/backend/state/paying/wallet';
import { NavigationService } from '#/core/navigation/NavigationService';
import { listCards } from '#/features/paying/cards/actions';
import { eventsNamed } from '#/test/paymentMethods';
import { startApp } from '#/test/startApp';
import { PaymentListContainer } from './PaymentListContainer';

const ROUTE = 'lumoraCardPaymentList';

const start = async (flags: Record<string, boolean> = {}, saveOnSelect = false) => {
  const app = await startApp('ontime', { flags });
  NavigationService.navigate(ROUTE);
  await app.show(<PaymentListContainer showDoneButton saveOnSelect={saveOnSelect} />);
  const press = async (element: Parameters<typeof fireEvent.press>[0]) => {
    fireEvent.press(element);
    await app.settle();
  };
  return { app, press };
};
const radio = (name: RegExp) => screen.getByRole('radio', { name });
const done = () => screen.getByRole('button', { name: 'Continue' });

test('a pick lets the consumer go on, and only a change of kind is logged', async () => {
  const { app, press } = await start();
  expect(done()).toBeDisabled();
  await press(radio(/0008/));
  expect(radio(/0008/)).toBeChecked();
  expect(eventsNamed('Change Payment Method')).toEqual([]);
  expect(done()).toBeEnabled();

  await press(radio(/Tindle/));
  expect(walletOf(app.consumer).preferredMethod).toBe('TINDLE_PAY');
  expect(radio(/0008/)).not.toBeChecked();
  expect(eventsNamed('Change Payment Method')).toMatchObject([
    { paymentMethod: 'TindlePay', context: 'lumoraCardPaymentMethods' },
  ]);
  expect(app.navigator.current()).toBe(ROUTE);
});

test('a list that was asked for before a pick, and comes before its answer, undoes no pick', async () => {
  const { app, press } = await start();
  const answerList = app.backEnd.delay('GET consumers/cards');
  await app.send(listCards());
  const answerPick = app.backEnd.hold('POST cards/*/preferred');
  await press(radio(/0008/));
  answerList();
  await app.settle();
  answerPick();
  await app.settle();
  expect(radio(/0008/)).toBeChecked();
});

test('opened to save on a pick, it closes by itself', async () => {
  const { app, press } = await start({}, true);
  await press(radio(/0008/));
  expect(app.navigator.stack()).not.toContain(ROUTE);
});

test('a bank account can never be picked, Tindle Pay only with its flag', async () => {
  await start({ 'allow-tin-dle-in-store': false });
  expect(radio(/6789/)).toBeDisabled();
  expect(radio(/Tindle/)).toBeDisabled();
});

test('with direct-to-wallet, a wallet that is preferred stays so and cannot be picked', async () => {
  const { app } = await start({ 'direct-to-wallet': true, 'ach-eligibility-enabled': false });
  await app.send(
    { type: 'SET_APPLE_PAY_AVAILABILITY', applePayAvailability: 'available' } as never,
    { type: 'CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_SUCCESS' },
  );
  expect(radio(/Apple/)).toBeDisabled();
  expect(screen.getByText(/cannot be the linked payment method/)).toBeVisible();
  expect(done()).toBeEnabled();
});

test('the selected card has no delete button, and a card that pays orders stays', async () => {
  const { press } = await start();
  await press(radio(/0008/));
  await press(screen.getByText('EDIT'));
  await press(screen.getByRole('button', { name: 'Delete' }));
  expect(screen.getByText(/linked to outstanding orders/)).toBeVisible();
  expect(radio(/4242/)).toBeVisible();
  expect(screen.getByText('EDIT')).toBeVisible();
});
