import { screen } from '@testing-library/react-native';

import { UPDATE_USER_LOCATION } from '#/features/inStore/locations/actions';
import { regionAround } from '#/features/inStore/locations/mapRegions';
import { getUserLocation } from '#/features/inStore/locations/selectors';
import { MapView } from '#/platform/views/map';
import { startApp } from '#/test/startApp';
import { CustomGPSLocationScreen } from './CustomGPSLocationScreen';

test('the map starts in the consumer’s country, and is written once for each pause', async () => {
  const app = await startApp('emma');
  await app.show(<CustomGPSLocationScreen />);
  const map = screen.UNSAFE_getByType(MapView).props;
  expect(map.initialRegion).toMatchObject({ latitude: 55.3781, longitude: -3.436 });

  for (const latitude of [54, 53, 52]) {
    map.onRegionChange(regionAround({ latitude, longitude: -1 }));
    await app.pass(499);
  }
  expect(app.find(UPDATE_USER_LOCATION)).toBeUndefined();
  await app.pass(1);
  expect(app.actions.filter(({ type }) => type === UPDATE_USER_LOCATION)).toHaveLength(1);
  expect(getUserLocation(app.getState())).toMatchObject({ latitude: 52, longitude: -1 });
});
