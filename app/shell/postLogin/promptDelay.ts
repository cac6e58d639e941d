import AsyncStorage from '@react-native-async-storage/async-storage';

import { FIRST_AND_SECOND_LAUNCH_TIME_INTERVAL } from '#/core/constants/limits';
import { FIRST_LAUNCH_SKIP, HAS_REGISTERED_LOGGED_IN_BEFORE } from '#/core/constants/storageKeys';
import { getFirstLaunchSkipPrompt } from '#/core/featureFlags/selectors';
import { call, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { recordError } from '#/platform/measuring/crashLog';

const readItem = (key: string) => AsyncStorage.getItem(key);

/** Whether the prompts wait for a later login. The device's first answer holds, whatever the flag does later. */
export function* getFirstLaunchSkipEnabled(): Saga<boolean> {
  const stored = yield* call(readItem, FIRST_LAUNCH_SKIP);
  if (stored) return stored === 'true';
  const isEnabled = yield* select(getFirstLaunchSkipPrompt);
  AsyncStorage.setItem(FIRST_LAUNCH_SKIP, String(isEnabled)).catch(recordError);
  return isEnabled;
}

/** Whether the device's first login was more than a day ago. */
export function* SecondLaunch(): Saga<boolean> {
  const firstLogin = yield* call(readItem, HAS_REGISTERED_LOGGED_IN_BEFORE);
  return (
    Boolean(firstLogin) && Date.now() > Number(firstLogin) + FIRST_AND_SECOND_LAUNCH_TIME_INTERVAL
  );
}

export function* markFirstLogin(): Saga {
  const firstLogin = yield* call(readItem, HAS_REGISTERED_LOGGED_IN_BEFORE);
  if (!firstLogin) {
    yield* call(() => AsyncStorage.setItem(HAS_REGISTERED_LOGGED_IN_BEFORE, String(Date.now())));
  }
}
