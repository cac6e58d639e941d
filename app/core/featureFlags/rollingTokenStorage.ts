import AsyncStorage from '@react-native-async-storage/async-storage';

import { TOKEN_EXPIRY_THRESHOLD } from '#/core/requests/constants';

/** The launch reads these before any flag has been fetched, so the last known ones are kept. */
const KEYS = {
  enabled: 'dynamic-session-token-validity.enabled',
  validityInSeconds: 'dynamic-session-token-validity.validityInSeconds',
  allUsers: 'dynamic-session-token-validity.allUsers',
};

type SettingName = keyof typeof KEYS;
export type RollingTokenSettings = Partial<Record<SettingName, boolean | number | null>>;

/** A setting that is missing loses its entry, so that its default holds. */
export const storeRollingToken = async (settings: RollingTokenSettings) => {
  const store = (name: SettingName) => {
    const value = settings[name] ?? null;
    return value === null
      ? AsyncStorage.removeItem(KEYS[name])
      : AsyncStorage.setItem(KEYS[name], String(value));
  };
  await Promise.all((Object.keys(KEYS) as SettingName[]).map(store));
};

export const getPersistentRollingTokenEnabled = async () => {
  const stored = await AsyncStorage.getItem(KEYS.enabled);
  return stored ? stored === 'true' : null;
};

export const getPersistentRollingTokenValidity = async () => {
  const stored = Number((await AsyncStorage.getItem(KEYS.validityInSeconds)) || NaN);
  return Number.isNaN(stored) ? TOKEN_EXPIRY_THRESHOLD : stored;
};

export const getPersistentRollingTokenAllUsers = async () =>
  (await AsyncStorage.getItem(KEYS.allUsers)) === 'true';
