import { getIsAuthenticated } from '../../auth/selectors';
import { isOnShow } from '../../navigation/goBackFrom';
import { closeOrderErrorModal } from '../../orders/actions';
import { showToast } from '../../sharedComponents/toast/actions';
import { put, select } from '../../state/effects';
import type { Saga } from '../../state/types';
import { getErrorMessage, getFailureMessage } from '../selectors';

/** For a consumer who has left the form. The failure would else wait for the next payment's screen. */
export function* tellOfUnseenFailure(): Saga {
  if (isOnShow('addCard', 'lumoraCardAddNewCard', 'lumoraCardPaymentList')) return;
  const content = (yield* select(getFailureMessage)) ?? (yield* select(getErrorMessage));
  if (!content) return;
  yield* put(closeOrderErrorModal());
  if (yield* select(getIsAuthenticated)) yield* put(showToast({ type: 'FAILURE', content }));
}
