import { getAchAddBankEnabled } from '#/core/featureFlags/selectors';
import { FETCH_TIMEOUT } from '#/core/requests/constants';
import { action } from '#/core/state/actions';
import { all, delay, put, race, select, take } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getBankAccountEligibility } from '#/features/paying/bankAccounts/actions';
import { resetNewCard } from '#/features/paying/cards/actions';
import * as actions from '../../actions';
import type { OrderId } from '../../types';
import { isShowingOrder } from './paymentScreens';

const LOADS = [
  [actions.ORDER_PAYMENT_SCHEDULES_SUCCESS, actions.ORDER_PAYMENT_SCHEDULES_FAILURE],
  [actions.LIST_ORDERS_SUCCESS, actions.LIST_ORDERS_FAILURE],
  [actions.LIST_OWING_PAYMENT_SCHEDULES_SUCCESS, actions.LIST_OWING_PAYMENT_SCHEDULES_FAILURE],
  [actions.AMOUNT_DUE_SUMMARY_SUCCESS, actions.AMOUNT_DUE_SUMMARY_FAILURE],
] as const;

/** A request's own time-out covers its headers alone, and the outcome of a payment must be told. */
const LONGEST_WAIT = FETCH_TIMEOUT + 2000;

/** The consumer may have gone on to another order, whose menu, report and return go by the current one. */
export const reloadOrder = (orderId: OrderId) =>
  put(
    action(actions.ORDER_PAYMENT_SCHEDULES_REQUEST, {
      orderId,
      inBackground: !isShowingOrder(orderId),
    }),
  );

function* reload<Result>(orderId: OrderId, answers: Saga<Result>): Saga<Result | undefined> {
  yield* put(actions.listOrdersWithApiFilter());
  yield* put(actions.listOwingPaymentSchedules());
  yield* put(actions.getAmountDueSummary());
  yield* reloadOrder(orderId);
  const { result } = yield* race({ result: answers, late: delay(LONGEST_WAIT) });
  return result;
}

/** After a payment. Ends when all that is owed has arrived again, or with the first load that fails. */
export function* reloadStates(orderId: OrderId): Saga {
  yield* put(resetNewCard());
  if (yield* select(getAchAddBankEnabled)) yield* put(getBankAccountEligibility());
  const loaded = all(LOADS.map(([success]) => take(success)));
  const failed = take(LOADS.map(([, failure]) => failure));
  yield* reload(orderId, race({ loaded, failed }));
}

/**
 * After a payment that may have been made. Waits for every load, since each writes the error fields that the
 * failure modal reads. Gives whether the order itself arrived.
 */
export function* reloadAfterDoubt(orderId: OrderId): Saga<boolean> {
  const outcomes = yield* reload(orderId, all(LOADS.map(load => take(load))));
  return outcomes?.[0].type === actions.ORDER_PAYMENT_SCHEDULES_SUCCESS;
}
