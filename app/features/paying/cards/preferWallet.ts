import { NavigationService } from '#/core/navigation/NavigationService';
import { isOnShow, watchLeaving } from '#/core/navigation/presence';
import { put } from '#/core/state/effects';
import { inTurn } from '#/core/state/inTurn';
import type { Saga } from '#/core/state/types';
import { fetchConsumer } from '#/features/account/consumer/actions';
import type { PreferredChange } from '#/features/paying/applePay/types';
import { failedToast, preferredToast } from './methodToasts';

/**
 * Makes one of the two wallets the preferred method; `ask` tells whether the back-end agreed.
 * A consumer who has moved on meanwhile is told, and stays where they are.
 */
export function* preferWallet(
  name: string,
  ask: () => Saga<boolean>,
  { context, shouldGoBack }: PreferredChange,
): Saga {
  const hasLeft = watchLeaving();
  const isAccepted = yield* inTurn('payments', ask());
  const isStillThere = !hasLeft();

  if (isStillThere && (isAccepted ? shouldGoBack : context === 'profile'))
    NavigationService.goBack();
  if (context !== 'profile') return;
  if (!isAccepted) {
    yield* put(failedToast());
    return;
  }
  if (isStillThere || isOnShow('paymentDetails')) NavigationService.navigate('paymentMethods');
  yield* put(preferredToast(name));
  yield* put(fetchConsumer());
}
