import { call, put } from 'redux-saga/effects';

import { getRegistrationId } from '../auth/credentialStorage';
import type { Saga } from '../state/types';
import { registerInProgress } from './actions';

const readRegistrationId = () => getRegistrationId().catch(() => null);

/** Whether a sign-up on this device still waits for its SMS check. */
export function* checkForPartialRegistration(): Saga<boolean> {
  const id: string | null = yield call(readRegistrationId);
  if (!id) return false;
  yield put(registerInProgress(id));
  return true;
}
