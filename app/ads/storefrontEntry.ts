import AsyncStorage from '@react-native-async-storage/async-storage';

import { SHOWN_STOREFRONT_ENTRY_STORAGE_KEY } from '../ghostCard/constants';

/** True once on a device, and whenever its storage fails. */
export const shouldShowStorefrontEntry = async (): Promise<boolean> => {
  try {
    if (await AsyncStorage.getItem(SHOWN_STOREFRONT_ENTRY_STORAGE_KEY)) return false;
    await AsyncStorage.setItem(SHOWN_STOREFRONT_ENTRY_STORAGE_KEY, new Date().toISOString());
    return true;
  } catch {
    return true;
  }
};
