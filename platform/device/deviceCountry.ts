import { getLocales } from 'expo-localization';

/** Country of the device's region setting, as "AU". */
export const getDeviceCountry = (): string | null => getLocales()[0]?.regionCode ?? null;

/** The United Kingdom has a system of its own, with miles. */
export const usesMetricSystem = (): boolean => getLocales()[0]?.measurementSystem === 'metric';
