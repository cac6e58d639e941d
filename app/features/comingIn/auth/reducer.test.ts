import { HELP_SITE_BY_COUNTRY_CODE } from '#/core/errors/errorMessages';
import { setFlags } from '#/core/featureFlags/actions';
import { setLocale } from '#/core/i18n/locale';
import { setRegionData } from '#/features/account/consumer/actions';
import { startSagas } from '#/test/sagaStore';
import {
  DEVICE_LOGIN_ERROR,
  LOGIN_ERROR,
  REQUEST_2FA_VERIFICATION_CHECK_FAILURE,
  RESET_AUTH_INACTIVE_TIMEOUT,
  PIN_CODE_SET,
  SIGN_OUT_SUCCESS,
  USER_EMAIL_SET,
  deviceLoginSuccess,
  resetAuthInactiveTimeout,
} from './actions';
import { getIsGuestModeActive, getShowPinOnLaunch } from './selectors';

const TOKEN = { accessToken: 'token', expiresInSeconds: 3600 };

const start = () => {
  const store = startSagas();
  return { store, auth: () => store.getState().auth };
};

beforeAll(() => setLocale('en-US'));

test('a failure of the log-in names the help site of the account, one of the code check the default one', () => {
  const { store, auth } = start();
  const error = { json: { errorCode: 'account_closed' } };
  store.dispatch(setRegionData('EUROPE', 'GB'));
  store.dispatch({ type: LOGIN_ERROR, error });
  expect(auth().errorMessage).toContain(HELP_SITE_BY_COUNTRY_CODE.GB);

  store.dispatch({
    type: REQUEST_2FA_VERIFICATION_CHECK_FAILURE,
    error: { key: 'sms_code_not_found' },
  });
  expect(auth()).toMatchObject({
    errorKey: 'sms_code_not_found',
    errorMessage: 'Unable to verify. Please try again shortly.',
  });
});

test('the PIN is offered until a device login fails, and again after the next one', () => {
  const { store } = start();
  const isOffered = () => getShowPinOnLaunch(store.getState());
  store.dispatch({ type: PIN_CODE_SET, pinCodeEnabledFor: 'jane@example.com' });
  expect(isOffered()).toBe(true);
  store.dispatch({ type: DEVICE_LOGIN_ERROR });
  store.dispatch({ type: SIGN_OUT_SUCCESS });
  expect(isOffered()).toBe(false);
  store.dispatch(deviceLoginSuccess(TOKEN));
  expect(isOffered()).toBe(true);
});

test('only a consumer who is signed in has a session to keep alive', () => {
  const { store } = start();
  store.dispatch(setFlags({ 'browse-for-guest': { enabled: true } }));
  expect(resetAuthInactiveTimeout().type).toBe('');
  expect(getIsGuestModeActive(store.getState())).toBe(true);
  store.dispatch(deviceLoginSuccess(TOKEN));
  store.dispatch({ type: USER_EMAIL_SET, userEmail: 'jane@example.com' });
  expect(resetAuthInactiveTimeout().type).toBe(RESET_AUTH_INACTIVE_TIMEOUT);
  expect(getIsGuestModeActive(store.getState())).toBe(false);
});
