import type { PreferredChange } from '../applePay/types';
import { fetchConsumer } from '../consumer/actions';
import { NavigationService } from '../navigation/NavigationService';
import { put } from '../state/effects';
import type { Saga } from '../state/types';
import { failedToast, preferredToast } from './toasts';

/**
 * Makes one of the two wallets the preferred method; `ask` tells whether the back-end agreed.
 * A consumer who has moved on meanwhile is told, and stays where they are.
 */
export function* preferWallet(
  name: string,
  ask: () => Saga<boolean>,
  { context, shouldGoBack }: PreferredChange,
): Saga {
  const origin = NavigationService.currentRoute()?.name;
  const isAccepted = yield* ask();
  const top = NavigationService.currentRoute()?.name;
  const isStillThere = top === origin;

  if (isStillThere && (isAccepted ? shouldGoBack : context === 'profile'))
    NavigationService.goBack();
  if (context !== 'profile') return;
  if (!isAccepted) {
    yield* put(failedToast());
    return;
  }
  if (isStillThere || top === 'paymentDetails') NavigationService.navigate('paymentMethods');
  yield* put(preferredToast(name));
  yield* put(fetchConsumer());
}
