import AsyncStorage from '@react-native-async-storage/async-storage';

import { SHOWN_HELP_STORAGE_KEY, STORES_WITH_SPECIAL_COPY } from './constants';

/** True once for all ordinary merchants together, and once for each that has a help of its own. */
export const shouldShowHelpOnMount = async ({ name }: { name?: string }) => {
  const special = STORES_WITH_SPECIAL_COPY.find(store => store === name?.toLowerCase());
  const key = `${SHOWN_HELP_STORAGE_KEY}${special ?? ''}`;
  try {
    if (await AsyncStorage.getItem(key)) return false;
    await AsyncStorage.setItem(key, new Date().toISOString());
  } catch {
    // Better shown twice than never.
  }
  return true;
};
