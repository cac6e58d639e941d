import { getLocales } from 'expo-localization';

/** Country of the device's region setting, as "AU". */
export const getDeviceCountry = (): string | null => getLocales()[0]?.regionCode ?? null;
