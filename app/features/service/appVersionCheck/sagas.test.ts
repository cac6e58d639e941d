import AsyncStorage from '@react-native-async-storage/async-storage';

import { amplitudeClient } from '#/core/analytics/facade';
import {
  LAST_OPTIONAL_UPGRADE_VERSION,
  SHOW_OPTIONAL_UPGRADE_COUNT,
} from '#/core/constants/storageKeys';
import { setFlags } from '#/core/featureFlags/actions';
import { I18n } from '#/core/i18n/I18n';
import { SIGN_OUT_SUCCESS } from '#/features/comingIn/auth/actions';
import { POST_AUTH_FINISHED } from '#/features/comingIn/launch/actions';
import { deviceActions } from '#/features/service/device/actions';
import { openLinkingURL } from '#/features/service/links/openUrl';
import { getVersion } from '#/platform/device/deviceInfo';
import { showAlert } from '#/platform/system/alert';
import { startSagas } from '#/test/sagaStore';
import { appVersionCheckSagas } from './sagas';

jest.mock('#/platform/system/alert', () => ({ showAlert: jest.fn() }));
jest.mock('#/platform/device/deviceInfo', () => ({
  ...jest.requireActual('#/platform/device/deviceInfo'),
  getVersion: jest.fn(),
}));
jest.mock('#/features/service/links/openUrl', () => ({ openLinkingURL: jest.fn() }));

const alert = jest.mocked(showAlert);

beforeEach(async () => {
  await AsyncStorage.clear();
  jest.mocked(getVersion).mockReturnValue('2.3.0');
  I18n.store({
    en: {
      forceUpgrade: {
        forceUpgradeTitle: 'You must upgrade',
        optionalUpgradeTitle: 'You can upgrade',
        forceUpgradeContent: 'New',
        optionalUpgradeContent: 'New',
        confirmButton: 'Upgrade',
        cancelButton: 'Cancel',
      },
    },
  });
});

const flush = () => new Promise(resolve => setTimeout(resolve));

const launch = async (flag: Record<string, unknown>) => {
  const store = startSagas(appVersionCheckSagas);
  const send = async (type: string) => {
    store.dispatch({ type });
    await flush();
  };
  const sendFlag = (record: Record<string, unknown>) =>
    store.dispatch(setFlags({ 'app-version-check': { enabled: true, ...record } }));
  sendFlag(flag);
  await send(POST_AUTH_FINISHED);
  return {
    send,
    sendFlag,
    isMarked: () => store.getState().forceUpgrade.isAlertPresent,
    comeBack: () => send(deviceActions.APP_DID_ENTER_FOREGROUND),
  };
};

const titles = () => alert.mock.calls.map(([title]) => title);

const press = async (label: string) => {
  alert.mock.lastCall![2]!.find(({ text }) => text === label)!.onPress!();
  await flush();
};

test('a version that must go meets the alert on every return to the app', async () => {
  const app = await launch({ forceUpgrade: '2.3.0', optionalUpgrade: '3.0.0' });
  expect(titles()).toEqual(['You must upgrade']);

  await app.comeBack();
  expect(alert).toHaveBeenCalledTimes(1);

  await press('Upgrade');
  expect(openLinkingURL).toHaveBeenCalledWith({
    url: expect.stringContaining('/us/'),
    forceExternalBrowser: true,
  });
  await app.comeBack();
  expect(alert).toHaveBeenCalledTimes(2);
});

test('an upgrade is offered as often as the flag says, once in each session', async () => {
  const flag = { optionalUpgrade: '2.10.0', showOptionalUpgradeCount: 3 };
  for (let session = 0; session < 4; session += 1) {
    const app = await launch(flag);
    if (session < 3) await press('Cancel');
    await app.comeBack();
  }
  expect(titles()).toEqual(Array(3).fill('You can upgrade'));
  expect(await AsyncStorage.getItem(LAST_OPTIONAL_UPGRADE_VERSION)).toBe('2.10.0');
  expect(await AsyncStorage.getItem(SHOW_OPTIONAL_UPGRADE_COUNT)).toBe('3');

  await launch({ optionalUpgrade: '2.11.0' });
  await launch({ optionalUpgrade: '2.11.0' });
  expect(alert).toHaveBeenCalledTimes(4);
});

test('after an offer nothing more shows before the next sign-in', async () => {
  const app = await launch({ optionalUpgrade: '2.4.0' });
  await press('Cancel');
  app.sendFlag({ forceUpgrade: '2.3.0' });
  await app.comeBack();
  expect(titles()).toEqual(['You can upgrade']);

  await app.send(SIGN_OUT_SUCCESS);
  await app.comeBack();
  expect(alert).toHaveBeenCalledTimes(1);
  app.sendFlag({ forceUpgrade: '2.3.0' });
  await app.send(POST_AUTH_FINISHED);
  expect(titles()).toEqual(['You can upgrade', 'You must upgrade']);
});

test.each([
  ['no threshold', {}],
  ['a threshold that is no version', { forceUpgrade: 'soon', optionalUpgrade: '2' }],
  ['lower thresholds', { forceUpgrade: '2.2.9', optionalUpgrade: '2.2.10' }],
  ['the flag off', { enabled: false, forceUpgrade: '9.0.0' }],
])('nothing shows with %s', async (_name, flag) => {
  const app = await launch(flag);
  expect(alert).not.toHaveBeenCalled();
  expect(app.isMarked()).toBe(false);
});

test('takes the texts and the logging switch of the flag', async () => {
  const log = jest.spyOn(amplitudeClient, 'logEventWithProps');
  const locales = { en: { forceUpgrade: { optionalUpgradeTitle: 'Better than ever' } } };
  await launch({ optionalUpgrade: '2.4.0', logAmplitudeEvent: true, locales });
  expect(titles()).toEqual(['Better than ever']);
  await press('Upgrade');
  expect(log).toHaveBeenCalledWith('AppVersionCheck - Optional Upgrade Button Click- Upgrade', {
    url: expect.stringContaining('apps.lumora.example'),
  });
});
