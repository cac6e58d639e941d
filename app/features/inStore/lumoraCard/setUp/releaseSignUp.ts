import { isOnShow, isOpen } from '#/core/navigation/presence';
import { put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { postAuthNext } from '#/features/comingIn/launch/actions';
import { resetFromRegistration } from '../actions';
import { getFromRegistration } from '../selectors';

/** A sign-up that led here moves on, whatever became of the card. Tells whether there was one. */
export function* resumeSignUp(): Saga<boolean> {
  if (!(yield* select(getFromRegistration))) return false;
  yield* put(postAuthNext());
  yield* put(resetFromRegistration());
  return true;
}

/** A set-up can also be left by going back, or by a failure's way to the shop. The sign-up must not wait for it then. */
export function* releaseSignUp(): Saga {
  if (!(yield* select(getFromRegistration))) return;
  if (isOpen('lumoraCardTutorial', 'lumoraCardAddToWallet')) return;
  yield* put(resetFromRegistration());
  if (!isOnShow('preApprovedSpendPrompt')) yield* put(postAuthNext());
}
