import AsyncStorage from '@react-native-async-storage/async-storage';

import { recordError } from '#/platform/measuring/crashLog';

// What the device remembers, whoever is signed in. A failure is recorded, and the flow goes on.

export const readMark = async (key: string) =>
  (await AsyncStorage.getItem(key).catch(recordError)) ?? null;

export const readNumber = async (key: string) => Number.parseInt((await readMark(key)) ?? '0', 10);

export const writeMark = (key: string, value: string | number | boolean = true) =>
  AsyncStorage.setItem(key, String(value)).catch(recordError);

export const removeMark = (key: string) => AsyncStorage.removeItem(key).catch(recordError);

/** True once on a device, and whenever its storage fails: better shown twice than never. */
export const isFirstTime = async (key: string) => {
  try {
    if (await AsyncStorage.getItem(key)) return false;
    await AsyncStorage.setItem(key, new Date().toISOString());
  } catch (error) {
    recordError(error);
  }
  return true;
};
