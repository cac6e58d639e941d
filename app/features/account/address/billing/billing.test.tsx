import { fireEvent, screen } from '@testing-library/react-native';
import { TextInput } from 'react-native';

import { NavigationService } from '#/core/navigation/NavigationService';
import { addCardError } from '#/features/paying/cards/actions';
import { getBillingAddress, getErrorMessage } from '#/features/paying/cards/selectors';
import { startApp } from '#/test/startApp';
import { BillingAddressManualContainer } from './BillingAddressManualContainer';
import { BillingAddressSearchContainer } from './BillingAddressSearchContainer';

test("a searched address becomes the card's on confirmation, and leaves no error behind", async () => {
  const app = await startApp('jordan');
  NavigationService.navigate('addCardAddressSearch');
  await app.show(<BillingAddressSearchContainer />);
  fireEvent.changeText(screen.getByTestId('addressSearch'), '7 Mockingbird');
  await app.pass(500);
  expect(screen.queryByText('Continue')).toBeNull();
  fireEvent.press(screen.getByTestId('address:0'));
  await app.settle();
  expect(getBillingAddress(app.getState())?.city).toBe('San Francisco');
  fireEvent(screen.getByTestId('addressSearch'), 'focus');
  expect(screen.queryByText('Continue')).toBeNull();

  fireEvent.press(screen.getByTestId('address:0'));
  await app.settle();
  fireEvent.press(screen.getByText('Continue'));
  expect(getBillingAddress(app.getState())).toMatchObject({
    street1: '7 Mockingbird Lane',
    city: 'Austin',
    state: 'TX',
  });
  expect(getErrorMessage(app.getState())).toBeUndefined();
  expect(app.navigator.stack()).toEqual(['tabRoot']);
});

test('a typed address stays on its screen until it is complete', async () => {
  const app = await startApp('emma');
  const pop = jest.fn();
  await app.send(addCardError('The card was refused'));
  await app.show(<BillingAddressManualContainer navigation={{ pop, isFocused: () => true }} />);
  expect(screen.queryByTestId('statePicker')).toBeNull();
  expect(screen.queryByText('The card was refused')).toBeNull();

  fireEvent.changeText(screen.getByTestId('state'), '');
  fireEvent.press(screen.getByTestId('updateBtn'));
  expect(screen.getByText('County is required')).toBeOnTheScreen();
  expect(pop).not.toHaveBeenCalled();

  fireEvent.changeText(screen.getByTestId('state'), 'Kent');
  fireEvent(screen.getByTestId('postcode'), 'submitEditing');
  expect(getBillingAddress(app.getState())).toMatchObject({
    street1: '3 Mill Lane',
    state: 'Kent',
  });
  expect(pop.mock.calls).toEqual([[2]]);
});

test('the street takes the focus, but not from another field', async () => {
  const focus = jest.spyOn(TextInput.prototype, 'focus');
  const app = await startApp('emma');
  const screenProps = { navigation: { pop: jest.fn(), isFocused: () => true } };
  await app.show(<BillingAddressManualContainer {...screenProps} />);
  fireEvent(screen.getByTestId('city'), 'focus');
  await app.pass(1000);
  expect(focus).not.toHaveBeenCalled();

  screen.unmount();
  await app.show(<BillingAddressManualContainer {...screenProps} />);
  await app.pass(1000);
  expect(focus).toHaveBeenCalledTimes(1);
});
