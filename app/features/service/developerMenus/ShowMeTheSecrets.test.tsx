import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen } from '@testing-library/react-native';

import { environment } from '#/core/config/environment';
import { getIsLumoraCardAddedToWallet } from '#/features/inStore/lumoraCard/selectors';
import { PHONE_CHOICE_KEY } from '#/platform/device/phoneChoice.web';
import { getUpdateMetadata, restartApp } from '#/platform/services/updates';
import { showAlert } from '#/platform/system/alert';
import { type RunningApp, startApp } from '#/test/startApp';
import { ShowMeTheSecrets } from './ShowMeTheSecrets';

jest.mock('#/platform/system/alert');
jest.mock('#/platform/services/updates');

beforeEach(() => jest.mocked(getUpdateMetadata).mockResolvedValue(null));
afterEach(() => {
  jest.restoreAllMocks();
  jest.clearAllMocks();
});

const open = async (...options: Parameters<typeof startApp>) => {
  const app = await startApp(...options);
  await app.show(<ShowMeTheSecrets />);
  return app;
};

const press = async (app: RunningApp, ...names: string[]) => {
  for (const name of names) {
    fireEvent.press(screen.getByRole('button', { name }));
    await app.settle();
  }
};

const alerts = () => jest.mocked(showAlert).mock.calls.map(([title]) => title);
const stored = (key: string) => AsyncStorage.getItem(`@Lumora:${key}`);

test.each([
  [false, false, false],
  [false, true, true],
  [true, false, true],
])(
  'development build %s, debug flag %s: builds and clearing show: %s',
  async (isDev, flag, shown) => {
    jest.replaceProperty(environment, 'isDev', isDev);
    await open('jordan', { flags: { 'debug-menu-enabled': flag } });
    expect(!!screen.queryByText('Code Push')).toBe(shown);
    expect(!!screen.queryByText('Clear storage and restart')).toBe(shown);
    expect(screen.getByText('Override Feature Flags')).toBeTruthy();
  },
);

test.each([
  [async () => ({ label: 'v7' }), '1.0.0.1 - CodePush v7'],
  [async () => null, '1.0.0.1 - not CodePush'],
  [() => Promise.reject(new Error('no service')), 'No status'],
])('the running update is told: %#', async (answer, status) => {
  jest.mocked(getUpdateMetadata).mockImplementation(answer);
  await press(await open('jordan'), 'Code Push');
  expect(screen.getByText(status)).toBeTruthy();
});

test.each<[string, string, Record<string, string | null>, string[]]>([
  ['Favorites', 'Reset & Show browser tooltip', { hasShownFavoritesBrowserTooltip: 'false' }, []],
  ['Orders', 'Reset show wiggle', { shouldShowSliderWiggle: 'true' }, []],
  [
    'Ghost Card',
    'Reset help bottom sheet',
    { ghostCardShownHelp: null, ghostCardShownHelpamazon: null, ghostCardShownHelptarget: null },
    ['Reset help bottom sheet.'],
  ],
  [
    'Credit Check',
    'Reset credit check consent',
    { creditCheckUserConsent: null, creditCheckSkipConsentCounter: null },
    ['Reset local credit check consent', 'Reset local credit check skip consent counter value'],
  ],
  [
    'Credit Check',
    'Set to Max Skip Consent',
    { creditCheckSkipConsentCounter: '4' },
    ['Set credit check skip consent counter to maximum allowable skips'],
  ],
  [
    'Shipment Tracking',
    'Reset shipment tracking bottom sheet',
    { shipmentTrackingShownIntro: null },
    ['Reset local shipment intro bottom sheet'],
  ],
  [
    'Lumora Card',
    'Reset services bottom sheet',
    { hasShownInStoreServicesBottomSheet: null },
    ['Reset services awareness bottom sheet'],
  ],
  [
    'Lumora Card',
    'Reset badge counters',
    {
      inStoreServicesCategorySeenCount: null,
      inStoreSearchServicesCategorySeenCount: null,
      inStoreUniqueCarouselSeenCount: null,
    },
    [],
  ],
])('%s: "%s" changes its marks', async (feature, button, marks, told) => {
  const app = await open('jordan');
  for (const key of Object.keys(marks)) await AsyncStorage.setItem(`@Lumora:${key}`, 'before');
  await press(app, `${feature} Testing Helpers`, button);
  for (const [key, value] of Object.entries(marks)) expect(await stored(key)).toBe(value);
  expect(alerts()).toEqual(told);
});

test('a failed removal restarts nothing', async () => {
  const app = await open('jordan');
  jest.spyOn(AsyncStorage, 'removeMany').mockRejectedValue(new Error('disk'));
  await press(
    app,
    'Lumora Card Testing Helpers',
    'Reset badge counters',
    'Clear storage and restart',
  );
  expect(alerts()).toEqual(['Reset failed']);
  expect(restartApp).not.toHaveBeenCalled();
});

test('clearing the storage leaves the phone as it was chosen, and restarts', async () => {
  const app = await open('jordan');
  await AsyncStorage.setItem(PHONE_CHOICE_KEY, '{}');
  await press(app, 'Clear storage and restart');
  expect(await AsyncStorage.getAllKeys()).toEqual([PHONE_CHOICE_KEY]);
  expect(restartApp).toHaveBeenCalledTimes(1);
});

test('a fake card counts as added to the wallet', async () => {
  const app = await open('nocard');
  await press(app, 'Lumora Card Testing Helpers', 'Toggle Fake Card');
  expect(screen.getByText('True')).toBeTruthy();
  expect(getIsLumoraCardAddedToWallet(app.getState())).toBe(true);
});

test('the two browsers open what is typed', async () => {
  const url = 'https://shop.test/';
  const app = await open('jordan', { flags: { 'in-app-browser': false } });
  await press(app, 'In-App Browser Testing Helpers');
  fireEvent.changeText(screen.getByLabelText('URL'), url);
  fireEvent.press(screen.getByRole('checkbox'));
  await press(app, 'Open Link', 'In-App Browser Testing Helpers', 'Ghost Card Testing Helpers');
  expect(app.navigator.params()).toMatchObject({ url, storeId: '1' });

  fireEvent.changeText(screen.getByLabelText('URL'), url);
  await press(app, 'Open Link');
  expect(app.navigator.current()).toBe('inAppBrowser');
  fireEvent.changeText(screen.getByLabelText('Merchant ID (e.g. 111111)'), '7');
  await press(app, 'Open Link');
  expect(app.navigator.current()).toBe('ghostCardBrowser');
  expect(app.navigator.params()).toMatchObject({ merchant: { url, shopDirectoryMerchantId: '7' } });
});
