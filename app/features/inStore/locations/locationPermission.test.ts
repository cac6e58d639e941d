import * as platform from '#/platform/system/permissions';
import { getPermission, requestBackgroundPermission } from './locationPermission';

jest.mock('#/core/helpers/platform', () => ({ isIOS: false, isAndroid: true }));
jest.mock('#/platform/system/permissions');
const device = jest.mocked(platform);

const FINE = 'android.permission.ACCESS_FINE_LOCATION';
const COARSE = 'android.permission.ACCESS_COARSE_LOCATION';
const BACKGROUND = 'android.permission.ACCESS_BACKGROUND_LOCATION';
const BLUETOOTH = 'android.permission.BLUETOOTH_SCAN';

test.each([
  [28, false, 'authorizedFine', { foreground: true, background: true }],
  [29, false, 'authorizedCoarse', { foreground: true, background: false }],
  [29, true, 'notDetermined', { foreground: true, background: true }],
  [33, false, 'notDetermined', { foreground: false, background: false }],
])(
  'on level %i with the background granted: %s and "%s"',
  async (level, isGranted, status, expected) => {
    device.getAndroidLevel.mockReturnValue(level);
    device.checkPermission.mockResolvedValue(isGranted);
    device.getLocationStatus.mockResolvedValue(status);
    expect(await getPermission()).toEqual(expected);
  },
);

test.each([
  [28, [FINE, COARSE], { [FINE]: 'granted' }, true],
  [29, [FINE, COARSE, BACKGROUND], { [FINE]: 'granted', [BACKGROUND]: 'denied' }, false],
  [31, [FINE, COARSE, BLUETOOTH], { [FINE]: 'granted', [BLUETOOTH]: 'denied' }, true],
] as const)('on level %i asks for %j', async (level, asked, answers, isGranted) => {
  device.getAndroidLevel.mockReturnValue(level);
  device.requestPermissions.mockResolvedValue(answers);
  expect(await requestBackgroundPermission()).toBe(isGranted);
  expect(device.requestPermissions).toHaveBeenCalledWith(asked);
});
