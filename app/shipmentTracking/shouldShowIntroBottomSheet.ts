import AsyncStorage from '@react-native-async-storage/async-storage';

import { SHIPMENT_TRACKING_INTRO_KEY } from './constants';

/** True once for each installation, and whenever the storage fails. */
export const shouldShowIntroBottomSheet = async () => {
  try {
    if (await AsyncStorage.getItem(SHIPMENT_TRACKING_INTRO_KEY)) return false;
    await AsyncStorage.setItem(SHIPMENT_TRACKING_INTRO_KEY, new Date().toISOString());
  } catch {
    // The next check tries again.
  }
  return true;
};
