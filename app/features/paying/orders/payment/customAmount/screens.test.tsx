import { fireEvent, screen, userEvent } from '@testing-library/react-native';

import { triggerHapticFeedback } from '#/core/helpers/haptics';
import { NavigationService } from '#/core/navigation/NavigationService';
import { anOrder } from '#/test/orderFixtures';
import { eventsNamed } from '#/test/orderPayments';
import { startApp } from '#/test/startApp';
import { CustomPaymentsScreen } from './CustomPaymentsScreen';
import { type PartialPaymentProps, PartialPaymentV1 } from './PartialPaymentV1';

jest.mock('#/core/helpers/haptics');

/** In binary, 120.30 less 20.10 is short of 100.20. */
const orderIn = (currency: string) => {
  const money = (amount: string) => ({ amount, currency });
  return anOrder({
    orderSummary: { owed: money('120.30'), pending: money('20.10'), paid: money('0') },
  });
};

const pressKeys = (keys: string) =>
  keys.split('').forEach(key => fireEvent.press(screen.getByText(key)));
const button = () => screen.getByTestId('confirmAmountButton');

const openSheet = async (consumer: string, currency: string) => {
  const app = await startApp(consumer);
  const order = orderIn(currency);
  NavigationService.navigate('orderInstallmentPayment', { order, paymentSchedule: [] });
  NavigationService.navigate('customPaymentBottomSheet', { order });
  const navigation = {
    isFocused: () => app.navigator.current() === 'customPaymentBottomSheet',
    goBack: () => NavigationService.goBack(),
  } as PartialPaymentProps['navigation'];
  await app.show(<PartialPaymentV1 order={order} navigation={navigation} />);
  return app;
};

describe.each([
  ['olivia', 'AUD', '100.2', '$100.20'],
  ['aroha', 'NZD', '100.2', '$100.20'],
  ['jordan', 'USD', '100.2', '$100.20'],
  ['emma', 'GBP', '100.2', '£100.20'],
  ['margot', 'CAD', '100,2', '100,20 $'],
  ['camille', 'EUR', '100,2', '100,20 €'],
  ['giulia', 'EUR', '100,2', '100,20 €'],
  ['lucia', 'EUR', '100,2', '100,20 €'],
])('%s pays all that is left in %s', (consumer, currency, typed, shown) => {
  const handedOn = { paymentType: 'PARTIAL', paymentSchedule: { amount: 100.2, currency } };

  test('on the keypad', async () => {
    const app = await startApp(consumer);
    await app.show(<CustomPaymentsScreen order={orderIn(currency)} />);
    pressKeys(typed);
    expect(screen.getByTestId('typedAmount')).toHaveTextContent(shown);
    expect(button()).toHaveTextContent(shown, { exact: false });
    await userEvent.press(button());
    expect(app.navigator.params()).toMatchObject(handedOn);
  });

  test('in the sheet', async () => {
    const app = await openSheet(consumer, currency);
    fireEvent.changeText(screen.getByTestId('customAmountInput'), typed);
    await userEvent.press(screen.getByTestId('confirmCustomAmountButton'));
    expect(app.navigator.params()).toMatchObject(handedOn);
  });
});

test('too much shakes once, names the bounds, and takes no further digit', async () => {
  const app = await startApp('jordan');
  await app.show(<CustomPaymentsScreen order={orderIn('USD')} />);
  const shakes = () =>
    jest.mocked(triggerHapticFeedback).mock.calls.filter(([kind]) => kind === 'notificationError');
  expect(button()).toBeDisabled();
  pressKeys('999');
  expect(screen.getByText('Your amount should be between $0.01 and $100.20')).toBeOnTheScreen();
  expect(button()).toBeDisabled();
  expect(shakes()).toHaveLength(1);
  pressKeys('9<');
  expect(shakes()).toHaveLength(2);
  expect(button()).toHaveTextContent('Confirm amount $99.00');
});

test('the sheet complains only after a keystroke, and a double tap closes nothing under it', async () => {
  const app = await openSheet('jordan', 'USD');
  const input = screen.getByTestId('customAmountInput');
  expect(screen.queryByRole('alert')).toBeNull();
  fireEvent.changeText(input, '1,000');
  expect(screen.getByText(/^Your amount should be between/)).toBeOnTheScreen();

  fireEvent.changeText(input, '12.5');
  const confirm = screen.getByRole('button', { name: 'Confirm amount $12.50' });
  fireEvent.press(confirm);
  fireEvent.press(confirm);
  expect(app.navigator.stack().slice(-2)).toEqual(['orderInstallmentPayment', 'orderPaymentMain']);
  expect(eventsNamed('Custom Payment Drawer - Confirm Amount Clicked')).toEqual([
    { customAmount: '12.5', orderId: 1001 },
  ]);
});
