import { postAuthNext } from '../../launch/actions';
import { NavigationService } from '../../navigation/NavigationService';
import { put, select } from '../../state/effects';
import type { Saga } from '../../state/types';
import { resetFromRegistration } from '../actions';
import { getFromRegistration } from '../selectors';

const isOpen = (...names: string[]) =>
  NavigationService.openRoutes().some(({ name }) => names.includes(name));

/** A set-up can also be left by going back, or by a failure's way to the shop. The sign-up must not wait for it then. */
export function* releaseSignUp(): Saga {
  if (!(yield* select(getFromRegistration))) return;
  if (isOpen('lumoraCardTutorial', 'lumoraCardAddToWallet')) return;
  yield* put(resetFromRegistration());
  if (!isOpen('preApprovedSpendPrompt')) yield* put(postAuthNext());
}
