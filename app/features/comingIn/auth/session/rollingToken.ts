import AsyncStorage from '@react-native-async-storage/async-storage';

import {
  HAS_BEEN_PROMPTED_FOR_PIN_CODE,
  HAS_BEEN_PROMPTED_FOR_TOUCH_ID,
} from '#/core/constants/storageKeys';
import {
  getPersistentRollingTokenAllUsers,
  getPersistentRollingTokenEnabled,
  getPersistentRollingTokenValidity,
} from '#/core/featureFlags/rollingTokenStorage';
import { call, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getIsBiometricsLoginAvailable } from '#/features/comingIn/biometrics/selectors';
import { getDeviceCredential, getDeviceCredentialSecondsPassed } from '../credentialStorage';
import { getShowPinOnLaunch } from '../selectors';

const PROMPT_MARKS = [HAS_BEEN_PROMPTED_FOR_TOUCH_ID, HAS_BEEN_PROMPTED_FOR_PIN_CODE];

/** Asked once a second, so it writes only what is missing. */
const skipQuickLoginPrompts = async () => {
  const marks = await AsyncStorage.getMany(PROMPT_MARKS);
  for (const mark of PROMPT_MARKS) {
    if (marks[mark] !== 'true') await AsyncStorage.setItem(mark, 'true');
  }
};

const isRollingTokenValid = async (hasQuickLogin: boolean) => {
  if (!(await getPersistentRollingTokenEnabled())) return false;
  if (hasQuickLogin && !(await getPersistentRollingTokenAllUsers())) return false;
  if (!(await getDeviceCredential(true))) return false;
  const age = (await getDeviceCredentialSecondsPassed()) ?? 0;
  return age <= (await getPersistentRollingTokenValidity());
};

/** Whether the session is renewed rather than ended when the consumer is idle. */
export function* isEligibleForRollingSessionToken(): Saga<boolean> {
  const showPin = yield* select(getShowPinOnLaunch);
  const hasBiometrics = yield* select(getIsBiometricsLoginAvailable);
  const hasQuickLogin = showPin || hasBiometrics;
  if (hasQuickLogin) yield* call(skipQuickLoginPrompts);
  const isValid = yield* call(isRollingTokenValid, hasQuickLogin);
  return isValid;
}
