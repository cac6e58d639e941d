import { screen } from '@testing-library/react-native';

import { action } from '#/core/state/actions';
import {
  setSelectedLocation,
  updateUserLocationPermissionStatus,
} from '#/features/inStore/locations/actions';
import { GET_FEED_SUCCESS } from '#/features/shopping/feed/actions';
import * as deviceInfo from '#/platform/device/deviceInfo.web';
import { locationTracking } from '#/platform/device/locationTracking.web';
import { startApp } from '#/test/startApp';
import { loadLumoraCardTab } from '../actions';
import { LumoraCardInStore } from '../home/LumoraCardInStore';

const STORES = 'GET directory/v1/carousels';
const AUSTIN = { latitude: 30.2672, longitude: -97.7431 };

const SAN_FRANCISCO = { latitude: 37.7793, longitude: -122.4131 };

afterEach(() => jest.restoreAllMocks());

const lookAtShop = async (isAllowed = true, isCardOn = true) => {
  const app = await startApp('till', {
    flags: { 'in-store-services': false, 'lumora-card': isCardOn },
  });
  jest.spyOn(deviceInfo, 'getIsLocationEnabled').mockReturnValue(true);
  const locate = jest.spyOn(locationTracking, 'trackOnce').mockResolvedValue(SAN_FRANCISCO);
  await app.send(
    updateUserLocationPermissionStatus({ foreground: isAllowed, background: false }),
    action(GET_FEED_SUCCESS, {}),
  );
  await app.pass(2000);
  await app.send(loadLumoraCardTab());
  return { ...app, locate };
};

test('the stores are on show as soon as the tab is, and asked for once', async () => {
  const app = await lookAtShop();
  expect(app.backEnd.callsOf(STORES)).toHaveLength(1);
  app.backEnd.hold('*');
  await app.show(<LumoraCardInStore />);
  await app.pass(1100);
  expect(screen.getAllByTestId(/^nearbyCarousel/)).not.toHaveLength(0);
  expect(screen.getByTestId('inStoreSearchBar')).toBeOnTheScreen();
  expect(app.backEnd.callsOf(STORES)).toHaveLength(1);

  await app.send(
    setSelectedLocation({ place_id: 'a', main_text: 'A', description: 'A', ...AUSTIN }),
  );
  expect(screen.queryByTestId(/^nearbyCarousel/)).toBeNull();
  expect(app.backEnd.callsOf(STORES)).toHaveLength(2);
});

test('who has moved on since sees the known stores until the new ones are there', async () => {
  const app = await lookAtShop();
  app.locate.mockResolvedValue(AUSTIN);
  const release = app.backEnd.hold('*');
  await app.show(<LumoraCardInStore />);
  await app.pass(1100);
  expect(screen.getAllByText(/San Francisco/)).not.toHaveLength(0);
  release();
  await app.pass(200);
  expect(screen.queryByText(/San Francisco/)).toBeNull();
  expect(screen.getAllByText(/Austin/)).not.toHaveLength(0);
});

test.each([
  [false, true],
  [true, false],
])('with the permission %s and the tab %s nobody is looked for', async (isAllowed, hasTab) => {
  const app = await lookAtShop(isAllowed, hasTab);
  expect(app.backEnd.callsOf(STORES)).toHaveLength(0);
  expect(app.locate).not.toHaveBeenCalled();
});
