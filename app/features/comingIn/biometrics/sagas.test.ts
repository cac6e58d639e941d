import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { BASIC_LOGIN_REGION } from '#/core/constants/storageKeys';
import * as platform from '#/core/helpers/platform';
import { setLocale } from '#/core/i18n/locale';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { AppAction } from '#/core/state/actions';
import { FETCH_CONSUMER_SUCCESS, setRegionData } from '#/features/account/consumer/actions';
import { CREDENTIAL_RECEIVED, deviceLoginSuccess } from '#/features/comingIn/auth/actions';
import {
  clearAllTokens,
  getDeviceCredential,
  saveLoginCreds,
  storeDeviceCredential,
} from '#/features/comingIn/auth/credentialStorage';
import { POST_AUTH_FLOW } from '#/features/comingIn/launch/actions';
import { deviceActions } from '#/features/service/device/actions';
import * as security from '#/platform/security/biometricEntries';
import * as keychain from '#/platform/security/keychain';
import { showAlert } from '#/platform/system/alert';
import { fakeBackEnd, NOT_FOUND } from '#/test/fakeBackEnd';
import { startSagas } from '#/test/sagaStore';
import * as actions from './actions';
import { getBiometricsAPI } from './device/getBiometricsAPI';
import { biometricsSagas } from './sagas';
import { getBiometrics, getBiometricsHistory, getBiometricsLoginErrors } from './selectors';

jest.mock('#/platform/system/alert');
jest.mock('#/platform/security/keychain', () => ({
  __esModule: true,
  ...jest.requireActual('#/platform/security/keychain'),
}));

const { biometricEntries } = security;
const email = 'jo@example.com';

const cancelPrompt = () =>
  jest
    .spyOn(biometricEntries, 'read')
    .mockRejectedValue(Object.assign(new Error('Cancelled'), { code: '-128' }));

const start = () => {
  const store = startSagas(biometricsSagas);
  store.dispatch({ type: FETCH_CONSUMER_SUCCESS, data: { email, countryCode: 'US' } });
  return store;
};

beforeAll(() => setLocale('en-US'));

beforeEach(async () => {
  jest.restoreAllMocks();
  jest.mocked(showAlert).mockClear();
  fakeBackEnd(
    {
      'POST north-america/v1/login/device': { accessToken: 'a' },
      'GET north-america/v1/consumers': { id: '1', email },
    },
    NOT_FOUND,
  );
  await storeDeviceCredential('refresh');
  await (await getBiometricsAPI()).disableBiometrics();
});

test('turns biometric login on, and logs in with it later', async () => {
  const store = start();
  await store.seen(actions.GET_BIOMETRICS_STATUS.SUCCESS);
  expect(getBiometrics(store.getState())).toEqual({
    isBiometricsEnabledForAccount: false,
    supportedBiometryType: 'Fingerprint',
    isBiometricsLoginAvailable: false,
  });

  store.dispatch(actions.enableBiometrics.request());
  await store.seen(actions.ENABLE_BIOMETRICS.SUCCESS);
  await store.seen(actions.GET_BIOMETRICS_STATUS.REQUEST);
  await clearAllTokens();

  const later = startSagas(biometricsSagas);
  later.dispatch(actions.loginWithBiometrics.request('launch'));
  await later.seen(POST_AUTH_FLOW);
  expect(later.find(CREDENTIAL_RECEIVED)).toMatchObject({ deviceCredential: 'refresh' });
  expect(await getDeviceCredential()).toBe('refresh');
  expect(later.getState().device.splashScreenEnabled).toBe(true);
});

test("a fingerprint ends the session that stands, which may be another consumer's", async () => {
  await (await getBiometricsAPI()).enableBiometrics({ email, refreshToken: 'refresh' });
  const store = start();
  store.dispatch(deviceLoginSuccess({ accessToken: 'other', expiresInSeconds: 3600 }));
  store.dispatch(actions.loginWithBiometrics.request('launch'));
  await store.seen(POST_AUTH_FLOW);
  expect(store.getState().auth.token).toBeNull();
});

test.each<[string, () => AppAction]>([
  ['turned on', () => actions.enableBiometrics.request()],
  ['renewed by a password login', () => actions.updateBiometricsCredentials.request(email, 'new')],
])("an item that was %s logs in to its own region after another's login", async (_how, cause) => {
  await (await getBiometricsAPI()).enableBiometrics({ email, refreshToken: 'without a region' });
  const own = start();
  own.dispatch(setRegionData('NORTH_AMERICA', 'CA'));
  const asked = cause();
  own.dispatch(asked);
  await own.seen(asked.type.replace('REQUEST', 'SUCCESS'));
  await saveLoginCreds("another consumer's", 'kim@example.com', 'OCEANIA', 'AU');

  const later = startSagas(biometricsSagas);
  later.dispatch(setRegionData('OCEANIA', 'AU'));
  later.dispatch(actions.loginWithBiometrics.request('launch'));
  await later.seen(POST_AUTH_FLOW);
  expect(later.getState().consumer).toMatchObject({ region: 'NORTH_AMERICA', countryCode: 'CA' });
  expect(await AsyncStorage.getItem(BASIC_LOGIN_REGION)).toBe('NORTH_AMERICA');
});

test('a login that is asked for in the background waits until the app is seen', async () => {
  await (await getBiometricsAPI()).enableBiometrics({ email, refreshToken: 'refresh' });
  const { currentState } = AppState;
  AppState.currentState = 'background';
  const store = start();
  store.dispatch(actions.loginWithBiometrics.request('launch'));
  expect(store.getState().device.splashScreenEnabled).toBe(true);
  store.dispatch({ type: deviceActions.APP_DID_ENTER_FOREGROUND });
  await store.seen(POST_AUTH_FLOW);
  AppState.currentState = currentState;
});

test('says why biometric login could not be turned on', async () => {
  await clearAllTokens();
  const store = start();
  store.dispatch(actions.enableBiometrics.request());
  const { payload } = await store.seen(actions.ENABLE_BIOMETRICS.FAILURE);
  expect(payload.error.errorCode).toBe('BIOMETRICS_12');
  expect(showAlert).toHaveBeenCalledWith(
    '',
    'Could not authenticate. Please log in with your email and password and try again.',
  );
  expect(store.getState().device.splashScreenEnabled).toBe(true);
});

test.each([
  ['failed attempts', 'FaceID', 'FaceID', 'Too many failed attempts'],
  [
    'a locked finger sensor, which wants no permission',
    'TouchID',
    null,
    'Too many failed attempts',
  ],
  ['a refused permission', 'FaceID', null, 'check your device settings'],
])('explains %s while turning it on, on an iPhone', async (_, type, typeAfterwards, words) => {
  jest.replaceProperty(platform, 'isIOS', true);
  const supported = jest.spyOn(security, 'getSupportedBiometryType').mockResolvedValue(type);
  jest.spyOn(biometricEntries, 'read').mockImplementation(async () => {
    supported.mockResolvedValue(typeAfterwards);
    throw Object.assign(new Error('Wrong'), { code: '-25293' });
  });
  const store = start();
  store.dispatch(actions.enableBiometrics.request());
  await store.seen(actions.ENABLE_BIOMETRICS.FAILURE);
  expect(showAlert).toHaveBeenCalledWith('', expect.stringContaining(words));
});

test('leaves nothing behind when the prompt is cancelled while turning it on', async () => {
  cancelPrompt();
  const store = start();
  store.dispatch(actions.enableBiometrics.request());
  await store.seen(actions.ENABLE_BIOMETRICS.FAILURE);
  expect(showAlert).not.toHaveBeenCalled();
  expect(await (await getBiometricsAPI()).isBiometricsLoginAvailable()).toBe(false);
});

test('goes back to the launch screen when a login is cancelled, and keeps no secret of it', async () => {
  await (await getBiometricsAPI()).enableBiometrics({ email, refreshToken: 'secret' });
  cancelPrompt();
  const dispatch = jest.spyOn(NavigationService, 'dispatch');
  const store = start();
  store.dispatch(actions.updateBiometricsCredentials.request(email, 'secret'));
  await store.seen(actions.UPDATE_BIOMETRICS_CREDENTIALS.SUCCESS);
  store.dispatch(actions.loginWithBiometrics.request('launch'));
  await store.seen(actions.LOGIN_WITH_BIOMETRICS.FAILURE);

  await waitFor(() =>
    expect(dispatch.mock.lastCall?.[0]).toMatchObject({
      payload: { routes: [{ name: 'launch' }] },
    }),
  );
  expect(getBiometricsLoginErrors(store.getState())).toHaveLength(1);
  const history = JSON.stringify(getBiometricsHistory(store.getState()));
  expect(history).toContain('LOGIN_WITH_BIOMETRICS');
  expect(history).not.toContain('secret');
});

test("moves an older version's credential under the biometric check, once", async () => {
  await AsyncStorage.setItem('@Lumora:touchIDEnabledFor', email);
  const read = jest.spyOn(keychain, 'getInternetCredentials');
  const store = startSagas(biometricsSagas);
  store.dispatch(actions.migrateToBiometricsV2.request());
  await waitFor(() => expect(read.mock.lastCall?.[0]).toMatch(/touchid-credential-token$/));
  const server = read.mock.lastCall![0];
  await keychain.setInternetCredentials(server, server, 'older');

  store.dispatch(actions.migrateToBiometricsV2.request());
  await store.seen(actions.MIGRATE_TO_BIOMETRICS_V2.SUCCESS);
  expect(await keychain.getInternetCredentials(server)).toBe(false);
  expect(await AsyncStorage.getItem('@Lumora:touchIDEnabledFor')).toBeNull();
  expect(await (await getBiometricsAPI()).loginWithBiometrics()).toEqual({
    email,
    refreshToken: 'older',
  });
});
