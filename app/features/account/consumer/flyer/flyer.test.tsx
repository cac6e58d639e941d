import { fireEvent, screen } from '@testing-library/react-native';
import { TextInput } from 'react-native';

import { NavigationService } from '#/core/navigation/NavigationService';
import { recordedCalls } from '#/platform/measuring/calls.web';
import { startApp } from '#/test/startApp';
import { addLinkedAccountsFlyerDetails } from './actions';
import { getIsFlyerLinked } from './selectors';
import { UpdateFrequentFlyerContainer } from './UpdateFrequentFlyerContainer';

const number = () => screen.getByLabelText('Qantas Frequent Flyer Number');
const button = () => screen.getByTestId('submitFlyer');

test('a refusal is shown and counted, and goes as the consumer types', async () => {
  const app = await startApp('olivia');
  NavigationService.navigate('updateFrequentFlyer');
  await app.show(<UpdateFrequentFlyerContainer />);
  expect(button()).toBeDisabled();
  fireEvent.changeText(number(), '12');
  fireEvent.press(button());
  await app.settle();
  expect(screen.getByText('That membership number is not valid.')).toBeOnTheScreen();
  expect(JSON.stringify(recordedCalls())).toMatch(/add_flyer.{1,20}failure_invalid_object/);
  expect(app.navigator.current()).toBe('updateFrequentFlyer');

  fireEvent.changeText(number(), '1234567');
  expect(screen.queryByText(/is not valid/)).toBeNull();
  fireEvent.press(button());
  await app.settle();
  expect(getIsFlyerLinked(app.getState())).toBe(true);
  expect(app.navigator.current()).toBe('updateProfile');
});

test('the number takes the focus once, and not again when it is emptied', async () => {
  const focus = jest.spyOn(TextInput.prototype, 'focus');
  const app = await startApp('olivia');
  await app.show(<UpdateFrequentFlyerContainer />);
  await app.pass(1000);
  expect(focus).toHaveBeenCalledTimes(1);
  fireEvent.changeText(number(), '12');
  fireEvent.changeText(number(), '');
  await app.pass(1000);
  expect(focus).toHaveBeenCalledTimes(1);
});

test('a linked membership can only be removed, and stays when that fails', async () => {
  const app = await startApp('olivia');
  await app.send(addLinkedAccountsFlyerDetails({ memberId: '1234567', surname: 'Harris' }));
  await app.show(<UpdateFrequentFlyerContainer />);
  expect(number()).toHaveProp('editable', false);
  expect(screen.queryByText('Terms and conditions')).toBeNull();

  app.backEnd.fail('DELETE qantas-frequent-flyer/1234567', 'no connection');
  fireEvent.press(screen.getByText('Unlink'));
  await app.settle();
  expect(getIsFlyerLinked(app.getState())).toBe(true);

  app.backEnd.mend();
  fireEvent.press(screen.getByText('Unlink'));
  await app.settle();
  expect(getIsFlyerLinked(app.getState())).toBe(false);
});
