import AsyncStorage from '@react-native-async-storage/async-storage';

import { getVersion } from '#/core/config/deviceFacts';
import {
  LAST_OPTIONAL_UPGRADE_VERSION,
  SHOW_OPTIONAL_UPGRADE_COUNT,
} from '#/core/constants/storageKeys';
import { isAtOrBelow } from './isAtOrBelow';

/** Each upgrade is offered once, or as often as the flag says. Counts this time when it is due. */
export const isOptionalUpgradeDue = async (
  optionalUpgrade?: string,
  showCount?: number,
): Promise<boolean> => {
  if (!optionalUpgrade || !isAtOrBelow(getVersion(), optionalUpgrade)) return false;

  if ((await AsyncStorage.getItem(LAST_OPTIONAL_UPGRADE_VERSION)) !== optionalUpgrade) {
    await AsyncStorage.setItem(LAST_OPTIONAL_UPGRADE_VERSION, optionalUpgrade);
    await AsyncStorage.setItem(SHOW_OPTIONAL_UPGRADE_COUNT, '1');
    return true;
  }

  const shown = Number(await AsyncStorage.getItem(SHOW_OPTIONAL_UPGRADE_COUNT));
  if (!showCount || shown >= showCount) return false;
  await AsyncStorage.setItem(SHOW_OPTIONAL_UPGRADE_COUNT, String(shown + 1));
  return true;
};
