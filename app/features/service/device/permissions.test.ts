import * as platform from '#/platform/system/permissions';
import { requestCamera, requestWriteExternalStorage } from './permissionHelpers';
import { getPermission, requestBackgroundPermission } from './permissions';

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

test('a permission that is held is not asked for again, and a failed request counts as denied', async () => {
  const rationale = { title: 'Camera', message: 'To scan your card', buttonPositive: 'OK' };
  device.checkPermission.mockResolvedValueOnce(true);
  expect(await requestCamera(rationale)).toBe(true);
  expect(device.requestPermission).not.toHaveBeenCalled();

  device.checkPermission.mockResolvedValue(false);
  device.requestPermission.mockResolvedValueOnce('never_ask_again');
  expect(await requestWriteExternalStorage(rationale)).toBe('never_ask_again');
  device.requestPermission.mockRejectedValueOnce(new Error('no activity'));
  expect(await requestCamera(rationale)).toBe(false);
});

test('newer Androids have no permission for the storage', async () => {
  device.getAndroidLevel.mockReturnValue(33);
  const rationale = { title: 'Photos', message: 'To share your results', buttonPositive: 'OK' };
  expect(await requestWriteExternalStorage(rationale)).toBe('granted');
  expect(device.requestPermission).not.toHaveBeenCalled();
});
