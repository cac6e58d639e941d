/*
 * Keeps the e-mail both on the device and in the store.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { USER_EMAIL_SET } from '../auth/actions';
import { LAST_USER_EMAIL } from '../constants/storageKeys';
import { action } from '../state/actions';
import { call, put } from '../state/effects';
import type { Saga } from '../state/types';

/** The log-in screens of the next start offer this e-mail. */
export function* rememberEmail(email: string): Saga {
  // Storage comes first: if the write is rejected, the error is thrown here and USER_EMAIL_SET is
  // not put.
  yield* call(() => AsyncStorage.setItem(LAST_USER_EMAIL, email));
  yield* put(action(USER_EMAIL_SET, { userEmail: email }));
}
