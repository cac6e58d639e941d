/*
 * Checks what amplitudeRoot tells the product analytics about flags, experiments and the device,
 * and which cookie it writes for the checkout. Actions go to a fresh store in each test, and the
 * results are read from the recorded calls and the mocked setCookie. The device's id and install
 * time are mocked with fixed values, so the cookie can be compared exactly.
 */
import { setSettings, settings } from '#/core/config/settings';
import { setFlagDebugOverrideEnabled, setFlags } from '#/core/featureFlags/actions';
import { accessibilityStatusChange } from '#/features/service/device/actions';
import * as deviceInfo from '#/platform/device/deviceInfo';
import { forgetCalls, recordedCalls } from '#/platform/measuring/calls.web';
import * as cookies from '#/platform/pages/cookies';
import { hosts } from '#/test/hosts';
import { startSagas } from '#/test/sagaStore';
import { amplitudeRoot } from './userProperties';

jest.mock('#/platform/pages/cookies', () => ({ setCookie: jest.fn(async () => {}) }));
jest.mock('#/platform/device/deviceInfo');

const on = { enabled: true };

const told = (operation: string) =>
  recordedCalls('productAnalytics')
    .filter(call => call.operation === operation)
    .map(({ details }) => details);

/**
 * A timer fires only after the promise callbacks already queued, so work that continues through
 * resolved promises is done by then.
 */
const settled = () => new Promise(resolve => setTimeout(resolve));

beforeEach(() => {
  forgetCalls();
  // Clears the recorded calls but keeps the mock's implementation, which must go on returning a
  // promise.
  jest.mocked(cookies.setCookie).mockClear();
  jest.mocked(deviceInfo.getUniqueId).mockReturnValue('ABC-123');
  jest.mocked(deviceInfo.getFirstInstallTime).mockResolvedValue(1_700_000_000_000);
});

it('gives the flags with their overrides, and the experiments as they were fetched', async () => {
  const { dispatch } = startSagas(amplitudeRoot);
  // The overrides come before the flags, and the single call expected below shows that nothing is
  // told until the flags arrive. 'flex' exists only as an override and is still included. The
  // experiment is overridden to false in the properties, yet its event carries the fetched value,
  // enabled: true.
  dispatch(setFlagDebugOverrideEnabled('ach-experiment-copy', false));
  dispatch(setFlagDebugOverrideEnabled('flex', true));
  dispatch(setFlags({ 'ach-experiment-copy': on, 'search-bar-version': { version: 2 } }));
  await settled();
  expect(told('setUserProperties')).toEqual([
    [
      {
        'ach-experiment-copy': { enabled: false },
        'search-bar-version': { version: 2 },
        flex: { enabled: true },
      },
    ],
  ]);
  expect(told('logEvent')).toEqual([
    ['Triggered Experiment', { experimentName: 'ach-experiment-copy', experimentValue: on }],
  ]);
  expect(cookies.setCookie).not.toHaveBeenCalled();
});

it('gives what changes on the device', () => {
  const { dispatch } = startSagas(amplitudeRoot);
  dispatch(accessibilityStatusChange({ screenReaderEnabled: true, fontScale: 1.5 }));
  // The second availability must send false explicitly, or the true sent before it would stay on
  // the user.
  const availabilities = ['availableNoUsablePaymentMethod', 'available'];
  for (const applePayAvailability of availabilities) {
    dispatch({ type: 'SET_APPLE_PAY_AVAILABILITY', applePayAvailability });
  }
  expect(told('setUserProperties')).toEqual([
    [{ accessibility: { 'accessibility-text': 1.5, 'accessibility-reader': true } }],
    [{ 'apple-pay-available-but-no-usable-payment-method': true }],
    [{ 'apple-pay-available-but-no-usable-payment-method': false }],
  ]);
});

describe('the cookie by which the checkout knows the device', () => {
  const write = async () => {
    startSagas(amplitudeRoot).dispatch(setFlags({ 'app-device-id-checkout': on }));
    await settled();
    return jest.mocked(cookies.setCookie).mock.calls;
  };

  it('is set for the checkout of each region', async () => {
    const { portalHostByRegion } = hosts;
    // Spreading the present settings keeps the rest of them and replaces only the hosts and the
    // proof text, which goes into the hash.
    setSettings({ ...settings, portalHostByRegion, deviceProofText: 'proof' });
    const calls = await write();
    // MD5 of "1700000000000ABC123proof"
    const value = '1700000000000__ABC123__EB76DB94FE06C1A7B5180F46D95C68E4';
    // The id 'ABC-123' appears without its dash, both here and in the hashed text. Max-Age is in
    // seconds, so 86400000 is 1000 days. Browsers accept SameSite=None only together with Secure.
    const cookie = `D-ID=${value}; Path=/; Max-Age=86400000; SameSite=None; Secure`;
    expect(calls).toEqual([
      ['https://portal.au.test', cookie],
      ['https://portal.us.test', cookie],
      ['https://portal.eu.test', cookie],
    ]);
  });

  it('has a fixed time where the device knows none', async () => {
    // An install time of 0 stands for an unknown one. The pattern asks for 13 digits, so the 0
    // itself must not end up in the cookie.
    jest.mocked(deviceInfo.getFirstInstallTime).mockResolvedValue(0);
    const [[, cookie]] = await write();
    expect(cookie).toMatch(/^D-ID=\d{13}__ABC123__[\dA-F]{32};/);
  });
});
