import { fireEvent, screen } from '@testing-library/react-native';

import * as platform from '#/core/helpers/platform';
import { updateUserLocationPermissionStatus } from '#/features/inStore/locations/actions';
import * as deviceInfo from '#/platform/device/deviceInfo.web';
import { recordedCalls } from '#/platform/measuring/calls.web';
import * as linking from '#/platform/system/linking.web';
import { type RunningApp, startApp } from '#/test/startApp';
import { LocationSearchModal } from './LocationSearchModal';

const open = async (foreground = true) => {
  const app = await startApp('jordan');
  await app.send(updateUserLocationPermissionStatus({ foreground, background: false }));
  await app.show(<LocationSearchModal />);
  return app;
};

const type = async (app: RunningApp, text: string) => {
  fireEvent.changeText(screen.getByTestId('searchBarInput'), text);
  await app.pass(1000);
};

const press = async (app: RunningApp, text: string) => {
  fireEvent.press(screen.getByText(text));
  await app.settle();
};

const loggedChoices = () =>
  recordedCalls()
    .filter(({ details }) => details.includes('Card - Search Location - Click'))
    .map(({ details }) => Object(details[1]).type);

afterEach(() => jest.restoreAllMocks());

test('a place is found, chosen again from the recent ones, and given up for the position', async () => {
  const app = await open();
  const selected = () => app.getState().locations.selectedLocation?.latitude;
  expect(screen.queryByText('Recent Locations')).toBeNull();
  await type(app, 'san');
  expect(screen.queryByText('Nearby')).toBeNull();
  await press(app, 'San Diego, CA, United States');
  expect(selected()).toBe(32.7157);
  expect(app.getState().locations.searchAutocompleteResults).toBeUndefined();

  await press(app, 'Current location');
  expect(selected()).toBeUndefined();
  await press(app, 'San Diego');
  expect(selected()).toBe(32.7157);
  expect(loggedChoices()).toEqual(['search', 'current', 'recent']);
});

test.each([
  ['zzz', 1, true],
  ['fail', 1, false],
  ['   ', 0, false],
])('"%s" asks %s times and says that nothing was found: %s', async (text, calls, saysSo) => {
  const app = await open();
  await type(app, text);
  expect(app.backEnd.callsOf('GET geocode/autocomplete')).toHaveLength(calls);
  expect(screen.queryByText('Sorry, no search results found') !== null).toBe(saysSo);
  await type(app, '');
  expect(screen.getByText('Nearby')).toBeOnTheScreen();
});

test('places that are found after the text was deleted are not listed', async () => {
  const app = await open();
  const release = app.backEnd.hold('GET geocode/autocomplete');
  await type(app, 'san');
  await type(app, '');
  release();
  await app.settle();
  expect(screen.getByText('Nearby')).toBeOnTheScreen();
});

test.each([
  ['Android', false, true, 'the app'],
  ['Android', true, false, 'the location'],
  ['iOS', false, false, 'the app'],
  ['iOS', true, false, undefined],
])('%s, allowed %s, services %s: "Turn on" opens settings of %s', async (...row) => {
  const [system, isAllowed, hasServices, settings] = row;
  let opened: string | undefined;
  jest.replaceProperty(platform, 'isAndroid', system === 'Android');
  jest.spyOn(deviceInfo, 'getIsLocationEnabled').mockReturnValue(hasServices);
  jest.spyOn(linking, 'openSettings').mockImplementation(async () => void (opened = 'the app'));
  jest
    .spyOn(deviceInfo, 'openLocationSettings')
    .mockImplementation(async () => void (opened = 'the location'));
  await open(isAllowed);
  expect(screen.getByText('Location access is off')).toBeDisabled();
  for (const button of screen.queryAllByText('Turn on')) fireEvent.press(button);
  expect(opened).toBe(settings);
});
