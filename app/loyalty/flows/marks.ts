import AsyncStorage from '@react-native-async-storage/async-storage';

import { recordError } from '../../../platform/measuring/crashLog';

// What the device remembers, whoever is signed in. A failure is recorded, and the flow goes on.

export const readMark = async (key: string) =>
  (await AsyncStorage.getItem(key).catch(recordError)) ?? null;

export const readNumber = async (key: string) => Number.parseInt((await readMark(key)) ?? '0', 10);

export const writeMark = (key: string, value: string | number | boolean) =>
  AsyncStorage.setItem(key, String(value)).catch(recordError);
