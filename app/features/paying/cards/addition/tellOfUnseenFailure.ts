import { isOnShow } from '#/core/navigation/presence';
import { showToast } from '#/core/sharedComponents/toast/actions';
import { put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getIsAuthenticated } from '#/features/comingIn/auth/selectors';
import { closeOrderErrorModal } from '#/features/paying/orders/actions';
import { getErrorMessage, getFailureMessage } from '../selectors';

/** For a consumer who has left the form. The failure would else wait for the next payment's screen. */
export function* tellOfUnseenFailure(): Saga {
  if (isOnShow('addCard', 'lumoraCardAddNewCard', 'lumoraCardPaymentList')) return;
  const content = (yield* select(getFailureMessage)) ?? (yield* select(getErrorMessage));
  if (!content) return;
  yield* put(closeOrderErrorModal());
  if (yield* select(getIsAuthenticated)) yield* put(showToast({ type: 'FAILURE', content }));
}
