import { render, screen } from '@testing-library/react-native';

import { getBundleId } from '#/platform/device/deviceInfo';
import { EnvBanner } from './EnvBanner';

jest.mock('#/platform/device/deviceInfo', () => ({ getBundleId: jest.fn() }));

test.each([
  ['example.lumora.mobile.qa', 'Qa'],
  ['example.lumora.mobile.staging.debug', 'Staging.debug'],
  ['example.lumora.consumer-tpi-uk', 'Tpi-uk'],
])('the build %s carries the ribbon %s', (bundleId, label) => {
  jest.mocked(getBundleId).mockReturnValue(bundleId);
  render(<EnvBanner />);
  expect(screen.getByText(label)).toBeOnTheScreen();
});

test('the real app carries none', () => {
  jest.mocked(getBundleId).mockReturnValue('example.lumora.consumer');
  render(<EnvBanner />);
  expect(screen.toJSON()).toBeNull();
});
