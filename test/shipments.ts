import AsyncStorage from '@react-native-async-storage/async-storage';

import { SHIPMENT_TRACKING_INTRO_KEY } from '#/features/shopping/shipmentTracking/constants';
import { forgetCalls, recordedCalls } from '#/platform/measuring/calls.web';
import { startApp } from './startApp';

/** Jordan, who has seen the intro. */
export const startTracking = async () => {
  const app = await startApp('jordan');
  await AsyncStorage.setItem(SHIPMENT_TRACKING_INTRO_KEY, 'seen');
  forgetCalls();
  return {
    ...app,
    toasts: () => JSON.stringify(app.getState().toast),
    /** The properties of each event of that name. */
    logged: (name: string) =>
      recordedCalls()
        .filter(({ details }) => details[0] === `Shipment Tracking - ${name}`)
        .map(({ details }) => details[1]),
  };
};
