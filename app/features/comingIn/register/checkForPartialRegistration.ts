import { LAST_USER_EMAIL } from '#/core/constants/storageKeys';
import { readMark } from '#/core/helpers/marks';
import { call, put } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getRegistrationId } from '#/features/comingIn/auth/credentialStorage';
import { registerInProgress } from './actions';

/** An iPhone keeps the id when the app is deleted, but not whose it is. */
const readRegistrationId = async () =>
  (await readMark(LAST_USER_EMAIL)) && getRegistrationId().catch(() => null);

/** Whether a sign-up on this device still waits for its SMS check. */
export function* checkForPartialRegistration(): Saga<boolean> {
  const id = yield* call(readRegistrationId);
  if (!id) return false;
  yield* put(registerInProgress(id));
  return true;
}
