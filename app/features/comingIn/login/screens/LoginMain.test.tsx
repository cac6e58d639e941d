import { act, fireEvent, screen } from '@testing-library/react-native';

import { setLocale } from '#/core/i18n/locale';
import { LOGIN_ERROR, LOGIN_REQUEST } from '#/features/comingIn/auth/actions';
import { showScreen } from '#/test/showScreen';
import { LoginMain } from './LoginMain';

const PHONE = 'login-with-phone-number';
const INVALID_EMAIL = 'Please enter a valid email address';

beforeEach(async () => {
  jest.useFakeTimers();
  await setLocale('en-US');
});
afterEach(() => jest.useRealTimers());

const show = (flags: string[]) =>
  showScreen(<LoginMain />, { flags, before: [{ type: 'auth/NO_STORED_CREDENTIAL' }] });

const type = (identifier: string, password: string) => {
  fireEvent.changeText(screen.getByTestId('loginEmail'), identifier);
  fireEvent.changeText(screen.getByTestId('loginPassword'), password);
};
const submit = async () => {
  fireEvent(screen.getByTestId('loginPassword'), 'submitEditing');
  await act(async () => jest.advanceTimersByTime(0));
};

const login = { email: '', mobile: '', password: 'secret', countryCode: undefined };

test.each([
  { flags: [], typed: ' jane@mail.test ', sent: { ...login, email: 'jane@mail.test' } },
  { flags: [], typed: 'jane@mail', sent: undefined },
  {
    flags: [PHONE],
    typed: 'jane@mail.test',
    sent: { ...login, email: 'jane@mail.test', countryCode: 'US' },
  },
  { flags: [PHONE], typed: '41555501 ', sent: { ...login, mobile: '41555501', countryCode: 'US' } },
  { flags: [PHONE], typed: '4155550', sent: undefined },
  { flags: [PHONE], typed: '+141555501', sent: undefined },
])('$typed with the flags $flags sends $sent', async ({ flags, typed, sent }) => {
  const { find } = show(flags);
  type(typed, '');
  await submit();
  expect(find(LOGIN_REQUEST)).toBeUndefined();
  type(typed, 'secret');
  await submit();
  expect(find(LOGIN_REQUEST)).toEqual(sent && { type: LOGIN_REQUEST, ...sent });
});

test('a refused login can be sent again', async () => {
  const { dispatch, actions } = show([]);
  type('jane@mail.test', 'wrong');
  await submit();
  expect(screen.queryByTestId('loginButton')).toBeNull();
  act(() => {
    dispatch({ type: LOGIN_ERROR, error: { json: { errorCode: 'authentication_failure' } } });
  });
  screen.getByText(/didn't match our records/);
  fireEvent.press(screen.getByTestId('loginButton'));
  expect(actions.filter(action => action.type === LOGIN_REQUEST)).toHaveLength(2);
});

test('the message about an e-mail address goes once a number is typed', () => {
  show([PHONE]);
  type('jane@', '');
  fireEvent(screen.getByTestId('loginEmail'), 'blur');
  screen.getByText(INVALID_EMAIL);
  type('0412', '');
  act(() => jest.advanceTimersByTime(500));
  expect(screen.queryByText(INVALID_EMAIL)).toBeNull();
});
