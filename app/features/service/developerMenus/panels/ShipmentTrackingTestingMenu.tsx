import AsyncStorage from '@react-native-async-storage/async-storage';

import { SHIPMENT_TRACKING_INTRO_KEY } from '#/features/shopping/shipmentTracking/constants';
import { tellOutcome } from '../tellOutcome';
import { ResetTool } from './ResetTool';

const resetIntro = () =>
  tellOutcome(
    AsyncStorage.removeItem(SHIPMENT_TRACKING_INTRO_KEY),
    'Reset local shipment intro bottom sheet',
  );

export const ShipmentTrackingTestingMenu = () => (
  <ResetTool
    button="Reset shipment tracking bottom sheet"
    description="Resets the shipment tracking intro bottom sheet"
    onPress={resetIntro}
    title="Reset shipment tracking"
  />
);
