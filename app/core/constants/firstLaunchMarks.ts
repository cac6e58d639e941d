import {
  HAS_BEEN_PROMPTED_FOR_PIN_CODE,
  HAS_BEEN_PROMPTED_FOR_PUSH,
  HAS_BEEN_PROMPTED_FOR_TOUCH_ID,
  HAS_LAUNCHED_BEFORE,
  HAS_SHOWN_HIW,
} from './storageKeys';

type StoredValue = [key: string, value: string];

/** With these set, the prompts after the log-in count as shown. */
export const flagsForFirstLaunchPrompts: StoredValue[] = [
  [HAS_BEEN_PROMPTED_FOR_TOUCH_ID, 'true'],
  [HAS_BEEN_PROMPTED_FOR_PIN_CODE, 'true'],
  [HAS_BEEN_PROMPTED_FOR_PUSH, 'true'],
  [HAS_SHOWN_HIW, 'true'],
];

export const asyncValuesToSetBeforeRunningTest: StoredValue[] = [
  [HAS_LAUNCHED_BEFORE, 'true'],
  ...flagsForFirstLaunchPrompts,
];

export const TEST_DEVICE_ID = 'B1A6A5F0-5C1E-4A7D-9C57-2F0E6D1C8A42';
