import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { getLocation, setLocation } from '#/core/requests/context';
import { QUEUE_TOAST } from '#/core/sharedComponents/toast/actions';
import { signOut } from '#/features/comingIn/auth/actions';
import { deviceActions } from '#/features/service/device/actions';
import * as deviceInfo from '#/platform/device/deviceInfo.web';
import { locationTracking } from '#/platform/device/locationTracking.web';
import { recordedCalls } from '#/platform/measuring/calls.web';
import { startApp } from '#/test/startApp';
import { geocodeAutocompleteRequest, initialUserLocationFlow } from '../actions';
import * as permissions from '../locationPermission';
import { getFallbackLocation, INITIAL_LATITUDE_DELTA } from '../mapRegions';
import { useUserGeoLocation } from '../useUserGeoLocation';

const HERE = { latitude: 51.5, longitude: -0.12 };

const Where = ({ start }: { start: boolean }) => (
  <Text>{useUserGeoLocation(start).latitude ?? 'unknown'}</Text>
);

const answerPermission = (isGranted: boolean) => {
  jest.spyOn(permissions, 'getPermissionStatus').mockResolvedValue('notDetermined');
  jest.spyOn(permissions, 'requestForegroundPermission').mockResolvedValue(isGranted);
  jest.spyOn(permissions, 'requestBackgroundPermission').mockResolvedValue(isGranted);
  jest
    .spyOn(permissions, 'getPermission')
    .mockResolvedValue({ foreground: isGranted, background: false });
  jest.spyOn(deviceInfo, 'getIsLocationEnabled').mockReturnValue(true);
  jest
    .spyOn(locationTracking, 'trackOnce')
    .mockImplementation(() =>
      isGranted ? Promise.resolve(HERE) : Promise.reject(new Error('No position')),
    );
};

afterEach(() => {
  jest.restoreAllMocks();
  setLocation(null);
});

test.each([
  [true, '51.5', HERE, 1],
  [false, 'unknown', null, 0],
])('a screen that starts the flow (%s) is at %s', async (start, shown, sent, events) => {
  const app = await startApp('jordan');
  answerPermission(true);
  await app.show(<Where start={start} />);
  expect(screen.getByText(shown)).toBeOnTheScreen();
  expect(getLocation()).toEqual(sent);
  expect(
    recordedCalls().filter(({ details }) =>
      details.includes('Clicked system foreground location permissions'),
    ),
  ).toHaveLength(events);
});

test('without a position the home postcode stands in, which is told once', async () => {
  const app = await startApp('jordan');
  answerPermission(false);
  await app.send(initialUserLocationFlow());
  await app.send(initialUserLocationFlow());
  expect(app.getState().locations).toMatchObject({
    userLocationFallback: true,
    userLocation: { latitude: expect.closeTo(37.8, 0), latitudeDelta: INITIAL_LATITUDE_DELTA },
  });
  expect(getLocation()).toBeNull();
  expect(app.actions.filter(({ type }) => type === QUEUE_TOAST)).toHaveLength(1);
});

test('the home postcode also stands in where the phone looks for its position in vain', async () => {
  const app = await startApp('jordan');
  answerPermission(true);
  jest.mocked(locationTracking.trackOnce).mockReturnValue(new Promise(() => {}));
  await app.send(initialUserLocationFlow());
  await app.pass(30_000);
  expect(app.getState().locations.userLocationFallback).toBe(true);
});

test.each(['the postcode is not found', 'the permission cannot be read'])(
  'the flow ends on the country when %s',
  async fault => {
    const app = await startApp('olivia');
    answerPermission(false);
    if (fault.includes('postcode'))
      app.backEnd.answers['GET geocode'] = { status: 'OK', results: [] };
    else jest.mocked(permissions.getPermissionStatus).mockRejectedValue(new Error('No module'));
    await app.send(initialUserLocationFlow());
    expect(app.getState().locations.userLocation).toEqual(getFallbackLocation('AU'));
  },
);

test('the permission is read again when the app comes back, and for the next log-in', async () => {
  const app = await startApp('jordan');
  answerPermission(true);
  await app.send({ type: deviceActions.APP_DID_ENTER_FOREGROUND });
  expect(app.getState().locations.permissionStatus.foreground).toBe(true);

  await app.send(signOut());
  await app.logIn();
  expect(app.getState().locations.permissionStatus.foreground).toBe(true);
});

test('a search for a place brings suggestions', async () => {
  const app = await startApp('jordan');
  await app.send(geocodeAutocompleteRequest('San'));
  expect(app.getState().locations).toMatchObject({
    isSearchingAutoComplete: false,
    searchAutocompleteResults: expect.arrayContaining([
      expect.objectContaining({ main_text: 'San Francisco' }),
    ]),
  });
});
