import { analyticsTracker } from '#/core/analytics/facade';
import { asApiError } from '#/core/errors/asApiError';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { put, select, selectState, takeEvery, takeLatest } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import {
  getHasRestrictedAccount,
  getHasSuspendedAccount,
} from '#/features/account/consumer/selectors';
import { AMOUNT_DUE_SUMMARY_SUCCESS } from '#/features/paying/orders/actions';
import { reloadAmountInStores } from '#/features/paying/orders/loading/afterPurchase';
import { getHasOverdueOrders } from '#/features/paying/orders/selectors';
import {
  getCreditLimit,
  GET_CREDIT_LIMIT_FAILURE,
  GET_CREDIT_LIMIT_REQUEST,
  GET_CREDIT_LIMIT_SUCCESS,
  setCreditLimitAmount,
} from './actions';

/** Who may spend the limit that the back-end works out. For the others the app shows 0. */
const getMaySpend = (state: RootState) =>
  !getHasOverdueOrders(state) && !getHasRestrictedAccount(state) && !getHasSuspendedAccount(state);

const getHasNothingLeft = (state: RootState) =>
  !getMaySpend(state) || state.creditLimit.limit?.amount === 0;

function* doFetchCreditLimit(): Saga {
  const hadNothingLeft = yield* select(getHasNothingLeft);
  const outcome = yield* request({
    apiFunction: apiEndpoints.doGetCreditLimit,
    successType: GET_CREDIT_LIMIT_SUCCESS,
    failureType: GET_CREDIT_LIMIT_FAILURE,
    reads: 'orders',
  });
  if (outcome.type === GET_CREDIT_LIMIT_FAILURE) {
    analyticsTracker.fbTrackEvent('metric_consumer_get_credit_limit', {
      metric: `failure_${asApiError(outcome.error).json?.errorCode ?? ''}`,
    });
  } else if (hadNothingLeft && !(yield* select(getHasNothingLeft))) {
    // Not before: who is still refused in stores would be told so again.
    yield* reloadAmountInStores();
  }
}

/**
 * Follows every answer: that of an overtaken request reaches the reducer too, and the account tab asks for the limit
 * before it hears of an overdue order.
 */
function* doRestrictCreditLimit(): Saga {
  if (!(yield* select(getMaySpend))) yield* put(setCreditLimitAmount(0));
}

/** What was taken away for an overdue order, or used up, comes back once that is paid or refunded. */
function* doGiveBackCreditLimit(): Saga {
  const state = yield* selectState();
  if (getMaySpend(state) && state.creditLimit.limit?.amount === 0) yield* put(getCreditLimit());
}

export function* creditLimitRoot(): Saga {
  yield* takeLatest(GET_CREDIT_LIMIT_REQUEST, doFetchCreditLimit);
  yield* takeEvery([GET_CREDIT_LIMIT_SUCCESS, AMOUNT_DUE_SUMMARY_SUCCESS], doRestrictCreditLimit);
  yield* takeEvery(AMOUNT_DUE_SUMMARY_SUCCESS, doGiveBackCreditLimit);
}
