import { fireEvent, screen } from '@testing-library/react-native';

import { walletOf } from '#/backend/state/paying/wallet';
import { NavigationService } from '#/core/navigation/NavigationService';
import { listCards } from '#/features/paying/cards/actions';
import { navigationProp } from '#/test/paymentMethods';
import { startApp } from '#/test/startApp';
import { PaymentDetails } from '../details/PaymentDetails';
import { PreferredPaymentMethodBottomSheet } from './PreferredPaymentMethodBottomSheet';
import { RemovePaymentMethodBottomSheet } from './RemovePaymentMethodBottomSheet';

const PREFER = 'POST cards/*/preferred';

const start = async () => {
  const app = await startApp('jordan');
  await app.send(listCards());
  return { app, card: walletOf(app.consumer).cards[3] };
};

test.each([
  [PreferredPaymentMethodBottomSheet, 'Yes, make preferred', PREFER],
  [RemovePaymentMethodBottomSheet, 'Remove', 'DELETE cards/*'],
])('a double tap sends one request (%#)', async (Sheet, name, route) => {
  const { app, card } = await start();
  await app.show(<Sheet navigation={navigationProp} card={card} />);
  const button = screen.getByRole('button', { name });
  fireEvent.press(button);
  fireEvent.press(button);
  await app.settle();
  expect(app.backEnd.callsOf(route)).toHaveLength(1);
});

test('a card that was refused as the preferred one is not shown as such', async () => {
  const { app, card } = await start();
  NavigationService.navigate('preferredPaymentMethodBottomSheet');
  app.backEnd.fail(PREFER, '500');
  await app.show(
    <>
      <PaymentDetails card={card} />
      <PreferredPaymentMethodBottomSheet navigation={navigationProp} card={card} />
    </>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Yes, make preferred' }));
  await app.settle();
  expect(app.navigator.current()).toBe('preferredPaymentMethodBottomSheet');
  const hiddenToo = { includeHiddenElements: true };
  expect(screen.queryByText(/^This is your preferred/, hiddenToo)).toBeNull();
  expect(screen.getByText('Set as preferred', hiddenToo)).toBeTruthy();
});
