import { PermissionsAndroid } from 'react-native';

jest.mock('#/core/helpers/platform', () => ({ isIOS: false, isAndroid: true }));

const { getLocationStatus } =
  jest.requireActual<typeof import('./permissions')>('./permissions.ts');

test.each([
  [['android.permission.ACCESS_FINE_LOCATION'], 'authorizedFine'],
  [['android.permission.ACCESS_COARSE_LOCATION'], 'authorizedCoarse'],
  [[], 'notDetermined'],
])('Android with %j granted tells "%s"', async (granted, status) => {
  jest.spyOn(PermissionsAndroid, 'check').mockImplementation(async name => granted.includes(name));
  expect(await getLocationStatus()).toBe(status);
});
