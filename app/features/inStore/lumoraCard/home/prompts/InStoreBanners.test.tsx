import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen } from '@testing-library/react-native';

import * as platform from '#/core/helpers/platform';
import { updateUserLocationPermissionStatus } from '#/features/inStore/locations/actions';
import { recordedCalls } from '#/platform/measuring/calls.web';
import { startWithCard } from '#/test/inStore';
import { membershipIs } from '#/test/serviceCard';
import type { RunningApp } from '#/test/startApp';
import { SET_LUMORA_CARD_PIN, setLumoraCardPinSuccess } from '../../actions';
import * as defaultWallet from '../../getDefaultNFCPaymentMethod';
import { NFCPaymentMethods } from '../../types';
import { InStoreBanners } from './InStoreBanners';

const WORDS = {
  membership: /^Meet the/,
  cashback: /Coming soon\.$/,
  pin: /ask for a PIN/,
  wallet: /^Switch to Samsung Pay/,
  location: /^Never miss a deal/,
};

const FLAGS = {
  'membership-enabled': true,
  'in-store-membership-signup': true,
  'cashback-coming-soon-prompt': true,
  'card-linked-offers': false,
  'enable-change-pin': true,
};

const allow = (foreground: boolean, background: boolean) =>
  updateUserLocationPermissionStatus({ foreground, background });

const show = (app: RunningApp) =>
  app.show(<InStoreBanners activeLMCardName="Lumora" noNearbyStore={false} />);

const shown = () =>
  Object.entries(WORDS)
    .filter(([, words]) => screen.queryByText(words))
    .map(([name]) => name)
    .join();

const dismiss = async (app: RunningApp) => {
  fireEvent.press(screen.getByLabelText('Close'));
  await app.settle();
};

const start = async (status: string, flags: object = {}, wallet = NFCPaymentMethods.SamsungPay) => {
  const app = await startWithCard('till', { ...FLAGS, ...flags });
  jest.spyOn(defaultWallet, 'GetDefaultNFCPaymentMethod').mockResolvedValue(wallet);
  jest.replaceProperty(platform, 'isAndroid', true);
  await app.send(membershipIs(status), allow(true, false));
  await show(app);
  return app;
};

afterEach(() => jest.restoreAllMocks());

test.each([
  ['inactive', {}, ['membership', 'pin', 'wallet']],
  ['active', {}, ['cashback', 'pin', 'wallet']],
  ['active', { 'card-linked-offers': true, 'enable-change-pin': false }, ['wallet']],
  ['ineligible', { 'samsung-pay': false }, ['pin', 'location']],
])('membership %s with %j is shown, one at a time, %j', async (status, flags, expected) => {
  const app = await start(status, flags);
  const seen = [];
  while (shown()) {
    seen.push(shown());
    await dismiss(app);
  }
  expect(seen).toEqual(expected);
});

test('the location waits for the visit after the wallet, and dismissed prompts stay away', async () => {
  const app = await start('ineligible', { 'enable-change-pin': false });
  await dismiss(app);
  expect(shown()).toBe('');

  screen.unmount();
  await show(app);
  expect(shown()).toBe('location');
  fireEvent.press(screen.getByText('Turn on'));
  expect(recordedCalls('linking').at(-1)?.operation).toBe('openSettings');
});

test('the PIN and the location lapse once done; the membership stays until it is dismissed', async () => {
  const app = await start('inactive', {}, NFCPaymentMethods.GooglePay);
  await app.send(membershipIs('ineligible'));
  expect(shown()).toBe('membership');

  await dismiss(app);
  fireEvent.press(screen.getByText('Set PIN'));
  expect(app.find(SET_LUMORA_CARD_PIN)).toBeDefined();
  expect(shown()).toBe('pin');
  await app.send(setLumoraCardPinSuccess());
  expect(shown()).toBe('location');
  for (const isAllowed of [true, false]) {
    await app.send(allow(isAllowed, isAllowed));
    expect(shown()).toBe('');
  }
});

test("a prompt whose mark can't be stored stays", async () => {
  const app = await start('inactive');
  jest.spyOn(AsyncStorage, 'setItem').mockRejectedValueOnce(new Error('full'));
  await dismiss(app);
  expect(shown()).toBe('membership');
});
