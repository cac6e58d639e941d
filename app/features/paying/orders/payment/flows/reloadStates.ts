import { getAchAddBankEnabled } from '#/core/featureFlags/selectors';
import { isOpen } from '#/core/navigation/presence';
import { untilLate } from '#/core/requests/inTime';
import { FETCH_TIMEOUT } from '#/core/requests/timeout';
import { action } from '#/core/state/actions';
import { all, ask, call, put, race, select } from '#/core/state/effects';
import { guard } from '#/core/state/guard';
import type { Saga } from '#/core/state/types';
import { getBankAccountEligibility } from '#/features/paying/bankAccounts/actions';
import { resetNewCard } from '#/features/paying/cards/actions';
import * as actions from '../../actions';
import { loadWhatIsOwed } from '../../loading/afterPurchase';
import type { OrderId } from '../../types';
import { isShowingOrder, viewing } from './paymentScreens';

/** A request's own time-out covers its headers alone, and the outcome of a payment must be told. */
const LONGEST_WAIT = FETCH_TIMEOUT + 2000;

/**
 * Only its own screen clears an order that has become the current one. Another order may lie over that screen by now,
 * whose menu, report and return go by the current one.
 */
const loadOrder = (orderId: OrderId) =>
  action(actions.ORDER_PAYMENT_SCHEDULES_REQUEST, {
    orderId,
    inBackground: !(isOpen(viewing(orderId)) && isShowingOrder(orderId)),
  });

export const reloadOrder = (orderId: OrderId) => put(loadOrder(orderId));

/**
 * Loads all that is owed. Waits for every answer, since each writes the error fields that the failure modal reads.
 * Gives whether the order itself arrived.
 */
export const reloadOwed = guard(function* reload(orderId: OrderId): Saga<boolean> {
  const { answers } = yield* race({
    answers: all([
      ask(loadOrder(orderId), [
        actions.ORDER_PAYMENT_SCHEDULES_SUCCESS,
        actions.ORDER_PAYMENT_SCHEDULES_FAILURE,
      ]),
      loadWhatIsOwed(),
    ]),
    late: call(untilLate, LONGEST_WAIT),
  });
  return answers?.[0].type === actions.ORDER_PAYMENT_SCHEDULES_SUCCESS;
});

/** After a payment. */
export function* reloadStates(orderId: OrderId): Saga {
  yield* put(resetNewCard());
  if (yield* select(getAchAddBankEnabled)) yield* put(getBankAccountEligibility());
  yield* reloadOwed(orderId);
}
