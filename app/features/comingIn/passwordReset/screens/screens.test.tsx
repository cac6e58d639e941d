import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import type { ContextType } from 'react';

import { RIGHT_CODE } from '#/backend/state/consumers';
import { setLocale } from '#/core/i18n/locale';
import { setRegionData } from '#/features/account/consumer/actions';
import { LoginDeclineContainer } from '#/features/comingIn/login/screens/LoginDeclineContainer';
import { SMS_STATUS_SUCCESS } from '#/features/comingIn/smsAvailability/actions';
import { showScreen } from '#/test/showScreen';
import { startApp } from '#/test/startApp';
import {
  EMAIL_INFORMATION_SUCCESS,
  EMAIL_RECOVERY_CHALLENGE_CHECK_REQUEST,
  passwordResetTokenCheck,
  REQUEST_RESET_PASSWORD_SUCCESS,
  REQUEST_RESET_PASSWORD_TOKEN_CHECK_FAILURE,
  REQUEST_RESET_PASSWORD_TOKEN_CHECK_REQUEST,
  REQUEST_RESET_PASSWORD_TOKEN_CHECK_SUCCESS,
  requestPasswordReset,
  RESET_PASSWORD_SUCCESS,
  START_EMAIL_RECOVERY_FLOW,
} from '../actions';
import { EmailRecoveryContainer } from './EmailRecoveryContainer';
import { PasswordResetCheckContainer } from './PasswordResetCheckContainer';
import { PasswordResetContainer } from './PasswordResetContainer';
import { PasswordResetEmailEntry } from './PasswordResetEmailEntry';
import { RequestPasswordResetContainer } from './RequestPasswordResetContainer';

beforeAll(() => setLocale('en-US'));

const EMAIL = 'jane@mail.test';

test.each([
  [EMAIL, EMAIL],
  ['0412345678', ''],
])('what was typed at the login, %s, starts the reset with "%s"', (resetEmail, value) => {
  showScreen(<PasswordResetEmailEntry resetEmail={resetEmail} />);
  expect(screen.getByTestId('resetEmailInput').props.value).toBe(value);
});

test.each([
  [true, false, ['SMS ***0132', `EMAIL ${EMAIL}`]],
  [true, true, ['SMS ***0132']],
  [false, false, [`EMAIL ${EMAIL}`]],
  [false, true, [`EMAIL ${EMAIL}`]],
])('SMS %s and no e-mail %s offer %j', (smsEnabled, shouldDisableEmailVerification, choices) => {
  showScreen(<RequestPasswordResetContainer resetEmail={EMAIL} />, {
    before: [
      { type: SMS_STATUS_SUCCESS, data: { smsEnabled } },
      {
        type: EMAIL_INFORMATION_SUCCESS,
        data: { mobile: '***0132', shouldDisableEmailVerification },
      },
    ],
  });
  expect(screen.getAllByText(/^(SMS|EMAIL) /).map(text => text.props.children[0])).toEqual(choices);
  expect(screen.queryByText(/How would you like/) !== null).toBe(choices.length === 2);
});

test.each([
  ['that was refused', false],
  ['from before the SMS', true],
])('a code %s makes room for the next one', (_, clearResetToken) => {
  const store = showScreen(
    <PasswordResetCheckContainer sendBy="SMS" clearResetToken={clearResetToken} />,
    { before: [{ type: REQUEST_RESET_PASSWORD_SUCCESS, resetEmail: EMAIL }] },
  );
  fireEvent.changeText(screen.getByTestId('verifyCode'), '111111');
  expect(store.find(REQUEST_RESET_PASSWORD_TOKEN_CHECK_REQUEST)).toMatchObject({
    resetEmail: EMAIL,
    resetToken: '111111',
  });
  act(() => {
    store.dispatch({ type: REQUEST_RESET_PASSWORD_TOKEN_CHECK_FAILURE, error: {} });
  });
  expect(screen.getByTestId('verifyCode').props.value).toBe('');
});

test('a code that was right is gone for who comes back from the next screen', () => {
  let isFocused = true;
  const navigation: unknown = { isFocused: () => isFocused, addListener: () => () => {} };
  const store = showScreen(
    <NavigationContext value={navigation as ContextType<typeof NavigationContext>}>
      <PasswordResetCheckContainer sendBy="SMS" />
    </NavigationContext>,
  );
  fireEvent.changeText(screen.getByTestId('verifyCode'), '123456');
  isFocused = false;
  act(() => {
    store.dispatch({ type: REQUEST_RESET_PASSWORD_TOKEN_CHECK_SUCCESS });
  });
  expect(screen.getByTestId('verifyCode').props.value).toBe('');
});

test('half a date of birth is no answer, one whose day has one digit is', () => {
  const store = showScreen(<EmailRecoveryContainer email={EMAIL} resetToken="123456" />, {
    before: [
      {
        type: START_EMAIL_RECOVERY_FLOW,
        challenges: [{ type: 'DATE_OF_BIRTH' }, { type: 'CREDIT_CARD', hint: '4242' }],
      },
    ],
  });
  const getAnswers = () => {
    fireEvent.press(screen.getByTestId('emailRecoveryButton'));
    const { twoFactorChallenges } = store.find(EMAIL_RECOVERY_CHALLENGE_CHECK_REQUEST)!;
    act(() => {
      store.dispatch({ type: 'EMAIL_RECOVERY_CHALLENGE_CHECK_FAILURE', error: {} });
    });
    return twoFactorChallenges;
  };
  const enterDate = (...pieces: string[]) =>
    pieces.forEach((piece, index) =>
      fireEvent.changeText(screen.getAllByLabelText(/^Date of birth, /)[index], piece),
    );

  expect(getAnswers()).toEqual({});
  enterDate('12', '04');
  fireEvent.changeText(screen.getByTestId('cardNumber'), '424242');
  expect(getAnswers()).toEqual({ CREDIT_CARD: '424242' });
  enterDate('12', '04', '1990');
  expect(getAnswers()).toEqual({ CREDIT_CARD: '424242', DATE_OF_BIRTH: '1990-04-12' });
  enterDate('1');
  expect(getAnswers()).toMatchObject({ DATE_OF_BIRTH: '1990-04-01' });
});

test('a new password is not asked for again while it logs in', async () => {
  const app = await startApp('jordan', { signedOut: true });
  const resetEmail = app.consumer.email;
  await app.send(requestPasswordReset({ resetEmail, sendBy: 'SMS' }));
  await app.send(passwordResetTokenCheck({ resetEmail, resetToken: RIGHT_CODE }));
  await app.show(<PasswordResetContainer />);
  app.backEnd.hold('POST login/basic');
  fireEvent.changeText(screen.getByTestId('newPassword'), 'Rainy-Night-43');
  fireEvent.press(screen.getByTestId('resetPassword'));
  await app.settle();
  expect(app.find(RESET_PASSWORD_SUCCESS)).toBeDefined();
  expect(screen.queryByTestId('resetPassword')).toBeNull();
});

test.each([
  ['EUROPE', 'GB', '07700900123'],
  ['OCEANIA', 'NZ', '02108123456'],
] as const)('in %s, a mobile of %s is taken whole', async (region, country, mobile) => {
  showScreen(<EmailRecoveryContainer email={EMAIL} resetToken="123456" />, {
    before: [
      setRegionData(region, country),
      { type: START_EMAIL_RECOVERY_FLOW, challenges: [{ type: 'PHONE_NUMBER' }] },
    ],
  });
  await userEvent.type(screen.getByTestId('mobile'), mobile);
  expect(screen.getByTestId('mobile').props.value).toBe(mobile);
});

test.each([
  ['a guest', true, 'stores'],
  ['somebody else', false, 'launch'],
])('a refused reset leads %s back to the beginning', async (_, isGuest, route) => {
  const app = await startApp('jordan', { signedOut: true, flags: { 'browse-for-guest': isGuest } });
  await app.show(<LoginDeclineContainer isResetPassword />);
  fireEvent.press(screen.getByText('Back to store'));
  expect(app.navigator.current()).toBe(route);
});
