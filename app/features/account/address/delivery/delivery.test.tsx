import { fireEvent, screen } from '@testing-library/react-native';

import { NavigationService } from '#/core/navigation/NavigationService';
import { getPreferredDeliveryAddress } from '#/features/account/consumer/selectors';
import { startApp } from '#/test/startApp';
import { AddDeliveryAddressManualForm } from './AddDeliveryAddressManualForm';

const CREATE = 'POST consumers/shipping-addresses';

test('an address is saved once, when its phone number is all digits', async () => {
  const app = await startApp('emma');
  NavigationService.navigate('addDeliveryAddressForm');
  await app.show(
    <AddDeliveryAddressManualForm deliveryName="Nan" navigation={{ setParams: jest.fn() }} />,
  );
  fireEvent.changeText(screen.getByTestId('line1'), '1 Weir Road');
  fireEvent.changeText(screen.getByTestId('postcode'), 'sw1a 1aa');
  fireEvent(screen.getByLabelText('Set as preferred address'), 'valueChange', true);
  fireEvent.changeText(screen.getByTestId('deliveryPhone'), '04 1234');
  expect(screen.getByText(/check your mobile number/)).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('confirmAddress'));
  await app.settle();
  expect(screen.getByText('Please enter name, phone and address')).toBeOnTheScreen();

  fireEvent.changeText(screen.getByTestId('deliveryPhone'), '041234');
  fireEvent.press(screen.getByTestId('confirmAddress'));
  fireEvent.press(screen.getByTestId('confirmAddress'));
  await app.settle();
  expect(app.backEnd.callsOf(CREATE)).toHaveLength(1);
  expect(getPreferredDeliveryAddress(app.getState())).toMatchObject({
    name: 'Nan',
    address1: '1 Weir Road',
    postcode: 'SW1A 1AA',
    countryCode: 'GB',
  });
  expect(app.navigator.current()).toBe('updateDeliveryAddress');
});
