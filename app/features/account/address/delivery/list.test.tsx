import { fireEvent, screen } from '@testing-library/react-native';

import { startApp } from '#/test/startApp';
import { UpdateDeliveryAddressContainer } from './DeliveryAddressList';

const rows = () => screen.getAllByRole('radio');

test('addresses that failed to load can be asked for again', async () => {
  const app = await startApp('jordan');
  app.backEnd.fail('GET consumers/shipping-addresses', '500');
  await app.show(<UpdateDeliveryAddressContainer />);
  app.backEnd.mend();
  fireEvent.press(screen.getByText('Try again'));
  await app.settle();
  expect(rows()).toHaveLength(2);
});

test('the newest address stands first, and a failed choice changes nothing but says so', async () => {
  const app = await startApp('jordan');
  await app.show(<UpdateDeliveryAddressContainer />);
  expect(rows()[0]).toHaveTextContent(/58 Harbor View DriveSuite 300San Francisco, CA, 94123/);

  app.backEnd.fail('PUT preferred', '500');
  fireEvent.press(rows()[0]);
  await app.settle();
  expect(rows()[1]).toBeChecked();
  expect(JSON.stringify(app.getState().toast)).toContain("couldn't process your request");
  app.backEnd.mend();
  fireEvent.press(rows()[0]);
  await app.settle();
  expect(rows()[0]).toBeChecked();
});

test('all but the preferred address can be deleted, also by a double tap', async () => {
  const app = await startApp('jordan');
  await app.show(<UpdateDeliveryAddressContainer />);
  expect(screen.queryByText('Delete')).toBeNull();
  fireEvent.press(screen.getByText('EDIT'));
  fireEvent.press(screen.getByText('Delete'));
  fireEvent.press(screen.getByText('Delete'));
  await app.settle();
  expect(screen.getByRole('radio')).toHaveTextContent(/240 Pine Street.*Preferred/);
  expect(screen.queryByText('Delete')).toBeNull();
});
