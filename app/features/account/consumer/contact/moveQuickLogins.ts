import { select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { movePinToEmail } from '#/features/comingIn/auth/pin/movePinToEmail';
import { moveBiometricsToEmail } from '#/features/comingIn/biometrics/moveBiometricsToEmail';
import { doConsumerFetch } from '../doConsumerFetch';
import { getEmail } from '../selectors';

/** The PIN and the biometric item know their owner by e-mail, spelt exactly as the back-end has it. */
export function* moveQuickLogins(oldEmail: string, typedEmail: string): Saga {
  if (/[A-Z\s]/.test(typedEmail)) yield* doConsumerFetch();
  const email = (yield* select(getEmail)) ?? typedEmail;
  yield* movePinToEmail(oldEmail, email);
  yield* moveBiometricsToEmail(oldEmail, email);
}
