import { act, fireEvent, screen } from '@testing-library/react-native';
import { startTransition } from 'react';

import { setLocale } from '#/core/i18n/locale';
import { SET_PIN_CODE } from '#/features/comingIn/auth/actions';
import { ENABLE_BIOMETRICS, getBiometricsStatus } from '#/features/comingIn/biometrics/actions';
import { POST_AUTH_NEXT } from '#/features/comingIn/launch/actions';
import { showScreen } from '#/test/showScreen';
import { BiometricsSetupPromptScreen } from './BiometricsSetupPromptScreen';
import { PinCodeRegistrationContainer } from './PinCodeRegistrationContainer';
import { QuickLoginOptionsContainer } from './QuickLoginOptionsContainer';

beforeAll(() => setLocale('en-US'));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const enterPin = (pin: string) => {
  for (const digit of pin) fireEvent.press(screen.getByText(digit));
  act(() => jest.advanceTimersByTime(600));
};

test('a PIN is set once both entries match', () => {
  const { find } = showScreen(<PinCodeRegistrationContainer />);
  enterPin('1234');
  screen.getByText('Re-enter your pincode');
  enterPin('1235');
  screen.getByText('Confirmation failed');
  expect(find(SET_PIN_CODE)).toBeUndefined();

  enterPin('5678');
  expect(screen.queryByText('Confirmation failed')).toBeNull();
  enterPin('5678');
  expect(find(SET_PIN_CODE)).toEqual({ type: SET_PIN_CODE, pinCode: '5678' });
});

test('a PIN with keys too many leaves nothing behind for the next entry', () => {
  const { find } = showScreen(<PinCodeRegistrationContainer />);
  enterPin('1234');
  for (const digit of '123555') fireEvent.press(screen.getByText(digit));
  // On devices too, what a timer changes is less urgent than a press.
  act(() => startTransition(() => jest.advanceTimersByTime(600)));
  screen.getByText('Confirmation failed');

  enterPin('5678');
  enterPin('5678');
  expect(find(SET_PIN_CODE)).toEqual({ type: SET_PIN_CODE, pinCode: '5678' });
});

test('a half-entered PIN is forgotten with its screen', () => {
  const { find } = showScreen(<PinCodeRegistrationContainer hideCancel />);
  enterPin('1234');
  for (const digit of '1234') fireEvent.press(screen.getByText(digit));
  screen.unmount();
  jest.advanceTimersByTime(600);
  expect(find(SET_PIN_CODE)).toBeUndefined();
});

const hasFaceID = getBiometricsStatus.succeeded(false, 'FaceID', false);

test('a second tap on skip is not an answer to the next prompt', () => {
  const { actions } = showScreen(<BiometricsSetupPromptScreen />, { before: [hasFaceID] });
  fireEvent.press(screen.getByText(/No thanks/));
  fireEvent.press(screen.getByTestId('closeTouchIDButton'));
  expect(actions.filter(({ type }) => type === POST_AUTH_NEXT)).toHaveLength(1);
});

test('the quick logins wait while biometrics are being set up', () => {
  const { dispatch } = showScreen(
    <QuickLoginOptionsContainer shouldPromptForTouchId shouldPromptForPinLogin />,
    { before: [hasFaceID] },
  );
  screen.getByText('Enable Face ID');
  expect(screen.getByTestId('allow-pin-code')).toBeEnabled();
  act(() => {
    dispatch({ type: ENABLE_BIOMETRICS.REQUEST });
  });
  expect(screen.getByTestId('allow-pin-code')).toBeDisabled();
  expect(screen.getByTestId('allow-touch-id')).toBeDisabled();
});
