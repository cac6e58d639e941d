import { fireEvent, screen } from '@testing-library/react-native';

import { NavigationService } from '#/core/navigation/NavigationService';
import { fetchConsumer } from '#/features/account/consumer/actions';
import { type RunningApp, startApp } from '#/test/startApp';
import { UpdateAddressContainer } from './UpdateAddressContainer';

const UPDATE = 'PUT consumers/profile/address';

const button = () => screen.getByTestId('confirmAddress');

const pick = async (app: RunningApp, text: string) => {
  fireEvent(screen.getByTestId('addressSearch'), 'focus');
  fireEvent.changeText(screen.getByTestId('addressSearch'), text);
  await app.pass(500);
  fireEvent.press(screen.getByTestId('address:0'));
  await app.settle();
};

test.each([
  ['idvConfirmInfo', 'idvConfirmInfo'],
  ['addCard3DSWebView', 'tabRoot'],
])('only another address is sent; asked to go on to %s, it ends on %s', async (asked, last) => {
  const app = await startApp('olivia');
  NavigationService.navigate('updateAddressV2');
  await app.show(<UpdateAddressContainer navigationScreen={asked as 'idvConfirmInfo'} />);
  await pick(app, '12 Harbour');
  expect(button()).toBeDisabled();
  await pick(app, '7 Banksia');
  fireEvent.press(button());
  await app.settle();
  expect(app.backEnd.callsOf(UPDATE)[0].body).toMatchObject({ line1: '7 Banksia Road' });
  expect(app.navigator.current()).toBe(last);
});

test('the form starts with the present address, and tells of a failure that no field has', async () => {
  const app = await startApp('olivia');
  await app.show(<UpdateAddressContainer />);
  fireEvent.press(screen.getByText('Enter manually instead'));
  fireEvent.changeText(screen.getByTestId('suburb'), 'Sydneyy');
  fireEvent.changeText(screen.getByTestId('suburb'), 'Sydney');
  expect(button()).toBeDisabled();

  app.backEnd.fail(UPDATE, '500');
  fireEvent.changeText(screen.getByTestId('line1'), '14 Harbour Street');
  fireEvent.press(button());
  await app.settle();
  expect(screen.getByRole('alert')).toHaveTextContent(/\w/);
  expect(button()).toBeEnabled();
});

test('what is typed outlives a fetch of the consumer', async () => {
  const app = await startApp('olivia');
  await app.show(<UpdateAddressContainer />);
  fireEvent.press(screen.getByText('Enter manually instead'));
  fireEvent.changeText(screen.getByTestId('line1'), '99 New Street');
  const release = app.backEnd.hold('GET consumers');
  await app.send(fetchConsumer());
  release();
  await app.settle();
  expect(screen.getByTestId('line1')).toHaveProp('value', '99 New Street');
});
