import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen } from '@testing-library/react-native';

import { logCardAmplitudeEvent } from '#/core/analytics/actions';
import { HAS_SHOWN_LOCATION_PERMISSIONS_PROMPT } from '#/core/constants/storageKeys';
import { startApp } from '#/test/startApp';
import {
  DENY_GRANT_USER_LOCATION_PERMISSION as DENY,
  GRANT_USER_LOCATION_PERMISSION as GRANT,
  initialUserLocationFlow,
} from '../actions';
import { LumoraCardLocationScreen } from './LumoraCardLocationScreen';

const PRIMER = 'lumoraCardLocationScreen';
const VIEWED = logCardAmplitudeEvent('Viewed Initial Location Primer');

const askOnNewPhone = async (hasPrimer: boolean) => {
  const app = await startApp('jordan', { flags: { 'location-permissions-prompt': hasPrimer } });
  await AsyncStorage.removeItem(HAS_SHOWN_LOCATION_PERMISSIONS_PROMPT);
  await app.send(initialUserLocationFlow(false));
  return app;
};

test.each([
  [
    'allowing',
    () => fireEvent.press(screen.getByText('Allow location services')),
    GRANT,
    [logCardAmplitudeEvent('Clicked Turn on location services', { isInStoreSetup: true })],
  ],
  [
    'closing',
    () => fireEvent.press(screen.getByLabelText('Close')),
    DENY,
    [logCardAmplitudeEvent('Dismissed Initial Location Primer')],
  ],
  ['being taken away', () => {}, DENY, []],
])('%s answers the waiting flow once, and for good', async (_, answer, type, events) => {
  const app = await askOnNewPhone(true);
  expect([app.navigator.current(), app.navigator.params()]).toEqual([PRIMER, { fromShop: false }]);
  await app.show(<LumoraCardLocationScreen fromShop={false} />);
  fireEvent.press(screen.getByText('app settings.'));
  await app.settle();
  expect(app.getState().locations.userLocation).toBeUndefined();

  answer();
  screen.unmount();
  await app.settle();
  const sent = (...types: string[]) => app.actions.filter(action => types.includes(action.type));
  expect(sent(GRANT, DENY)).toEqual([{ type, fromShop: false }]);
  expect(sent(VIEWED.type)).toEqual([VIEWED, ...events]);
  expect(app.getState().locations.userLocation).toBeDefined();

  app.navigator.screens.length = 0;
  await app.send(initialUserLocationFlow());
  expect(app.navigator.screens).toEqual([]);
});

test('without its flag the flow goes straight on', async () => {
  const app = await askOnNewPhone(false);
  expect(app.navigator.current()).not.toBe(PRIMER);
  expect(app.getState().locations.userLocation).toBeDefined();
});
