import AsyncStorage from '@react-native-async-storage/async-storage';

import { LAST_USER_EMAIL } from '#/core/constants/storageKeys';
import { action } from '#/core/state/actions';
import { call, put } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { USER_EMAIL_SET } from '#/features/comingIn/auth/actions';

/** The log-in screens of the next start offer this e-mail. */
export function* rememberEmail(email: string): Saga {
  yield* call(() => AsyncStorage.setItem(LAST_USER_EMAIL, email));
  yield* put(action(USER_EMAIL_SET, { userEmail: email }));
}
