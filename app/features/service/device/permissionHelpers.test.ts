import * as platform from '#/platform/system/permissions';
import { requestCamera, requestWriteExternalStorage } from './permissionHelpers';

jest.mock('#/core/helpers/platform', () => ({ isIOS: false, isAndroid: true }));
jest.mock('#/platform/system/permissions');
const device = jest.mocked(platform);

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
