import AsyncStorage from '@react-native-async-storage/async-storage';

import { signOut } from '#/features/comingIn/auth/actions';
import { startApp } from '#/test/startApp';
import { clearSelectedLocation, geocodeLocation } from '../actions';

const KEY = 'SELECTED_LOCATION:jordan@mail.test';
const GEOCODE = 'GET geocode_place_id';
const AUSTIN = { place_id: 'US-austin', main_text: 'Austin', description: 'Austin, TX' };
const POINT = { latitude: 30.2672, longitude: -97.7431 };
const HOUR = 3_600_000;

const stored = async () => JSON.parse((await AsyncStorage.getItem(KEY)) ?? 'null');

test('a chosen place is looked up, remembered and recent, until the consumer goes back to their position', async () => {
  const app = await startApp('jordan');
  await app.send(geocodeLocation(AUSTIN));
  const { locations, search } = app.getState();
  expect(locations.selectedLocation).toEqual({
    ...AUSTIN,
    ...POINT,
    timestamp: expect.any(String),
  });
  expect(await stored()).toEqual(locations.selectedLocation);
  expect(search.recentSelectedLocations).toMatchObject([AUSTIN]);

  await app.send(clearSelectedLocation());
  expect(await stored()).toBeNull();
});

test("a place that can't be looked up is shown, but neither it nor the one before is remembered", async () => {
  const app = await startApp('jordan');
  await app.send(geocodeLocation(AUSTIN));
  const lost = { ...AUSTIN, place_id: 'lost' };
  await app.send(geocodeLocation(lost));
  const { locations, search } = app.getState();
  expect(locations.selectedLocation).toEqual({ ...lost, timestamp: expect.any(String) });
  expect(search.recentSelectedLocations).toHaveLength(2);
  expect(await stored()).toBeNull();
});

test('a slow look-up does not take the consumer away from their own position again', async () => {
  const app = await startApp('jordan');
  const release = app.backEnd.hold(GEOCODE);
  await app.send(geocodeLocation(AUSTIN));
  await app.send(clearSelectedLocation());
  release();
  await app.settle();
  expect([app.getState().locations.selectedLocation, await stored()]).toEqual([null, null]);
});

test('a look-up that ends after the sign-out leaves nothing for the next consumer', async () => {
  const app = await startApp('jordan');
  const release = app.backEnd.hold(GEOCODE);
  await app.send(geocodeLocation(AUSTIN));
  await app.send(signOut());
  release();
  await app.settle();
  expect(app.getState().locations.selectedLocation).toBeUndefined();
  expect((await AsyncStorage.getAllKeys()).filter(key => key.includes('LOCATION'))).toEqual([]);
});

test.each([
  ['29 days and 23 hours old', 30 * 24 - 1, POINT, true],
  ['30 days old', 30 * 24, POINT, false],
  ['without coordinates', 1, {}, false],
])('a remembered place %s (%s hours, %j) comes back: %s', async (_, hours, point, isRestored) => {
  const app = await startApp('jordan', { signedOut: true });
  const timestamp = new Date(Date.now() - hours * HOUR).toISOString();
  const place = { ...AUSTIN, ...point, timestamp };
  await AsyncStorage.setItem(KEY, JSON.stringify(place));
  await app.logIn();
  const expected = isRestored ? place : null;
  expect([app.getState().locations.selectedLocation ?? null, await stored()]).toEqual([
    expected,
    expected,
  ]);
});
