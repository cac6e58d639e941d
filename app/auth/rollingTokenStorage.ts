/*
 * Keeps the rolling-token settings on the device as strings and turns them back into typed values.
 * Each getter has its own answer for a setting that was never stored.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { TOKEN_EXPIRY_THRESHOLD } from '../requests/constants';

/** The launch reads these before any flag has been fetched, so the last known ones are kept. */
const KEYS = {
  enabled: 'dynamic-session-token-validity.enabled',
  validityInSeconds: 'dynamic-session-token-validity.validityInSeconds',
  allUsers: 'dynamic-session-token-validity.allUsers',
};

export interface RollingTokenSettings {
  enabled: boolean;
  validityInSeconds: number;
  allUsers: boolean;
}

export const storeRollingToken = async ({
  enabled,
  validityInSeconds,
  allUsers,
}: RollingTokenSettings) => {
  await Promise.all([
    AsyncStorage.setItem(KEYS.enabled, String(enabled)),
    AsyncStorage.setItem(KEYS.validityInSeconds, String(validityInSeconds)),
    AsyncStorage.setItem(KEYS.allUsers, String(allUsers)),
  ]);
};

export const getPersistentRollingTokenEnabled = async () => {
  const stored = await AsyncStorage.getItem(KEYS.enabled);
  // Null means that nothing is known yet, which differs from a stored "false".
  return stored ? stored === 'true' : null;
};

export const getPersistentRollingTokenValidity = async () => {
  // A missing value must become NaN, because Number(null) would be 0 and pass for a real validity.
  // So "900" gives 900, and nothing stored gives TOKEN_EXPIRY_THRESHOLD.
  const stored = Number((await AsyncStorage.getItem(KEYS.validityInSeconds)) || NaN);
  return Number.isNaN(stored) ? TOKEN_EXPIRY_THRESHOLD : stored;
};

export const getPersistentRollingTokenAllUsers = async () =>
  (await AsyncStorage.getItem(KEYS.allUsers)) === 'true';
