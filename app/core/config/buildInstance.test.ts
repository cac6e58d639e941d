import { getBundleId } from '#/platform/device/deviceInfo';
import { isProdInstance, isProdOrTpiInstance } from './buildInstance';
import { getBundlePrefixForKeychain } from './deviceFacts';

jest.mock('#/platform/device/deviceInfo', () => ({ getBundleId: jest.fn() }));

test.each([
  ['example.lumora.consumer', true, true, ''],
  ['example.lumora.mobile.eu', true, true, 'example.lumora.mobile.eu'],
  ['example.lumora.consumer-tpi-uk', false, true, 'example.lumora.consumer-tpi-uk'],
  ['example.lumora.browser', false, true, 'example.lumora.browser'],
  ['example.lumora.debug', false, false, 'example.lumora.debug'],
])('knows the build %s', (bundleId, isProd, isProdOrTpi, keychainPrefix) => {
  jest.mocked(getBundleId).mockReturnValue(bundleId);
  expect(isProdInstance()).toBe(isProd);
  expect(isProdOrTpiInstance()).toBe(isProdOrTpi);
  expect(getBundlePrefixForKeychain()).toBe(keychainPrefix);
});
