import { RESET_TAB } from '#/core/navigation/actions';
import { takeEvery, takeLatest } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { untilSignOut } from '#/features/comingIn/auth/untilSignOut';
import * as types from '../actions';
import { doReloadAfterShopping } from './afterPurchase';
import {
  doFetchOrderDisputeDetails,
  doGetPpaDocIds,
  doGetRenderedPpa,
  doGetStore,
  doOrderRefund,
} from './extraSagas';
import {
  doGetPaymentsPagePreference,
  doHideOrderInfotip,
  doHideSliderWiggle,
  doRecordChangeNextPaymentTooltipShown,
  doSetPaymentsPagePreference,
  doShouldShowOrderInfotip,
} from './hintSagas';
import { doEnableFetching, doListOrdersWithApiFilter } from './listSagas';
import {
  doFetchAmountDueSummary,
  doFetchOrderPaymentSchedules,
  doFetchOwingPaymentSchedules,
  doGetOrder,
} from './orderSagas';
import { doPreloadOrders, doResetOrdersTab } from './preloadSagas';

export function* watchOrderLoading(): Saga {
  yield* takeLatest(types.LIST_ORDERS_WITH_API_FILTER_REQUEST, doListOrdersWithApiFilter);
  yield* takeLatest(types.LIST_ORDERS_SUCCESS, doEnableFetching);
  yield* takeLatest(types.GET_ORDER_REQUEST, doGetOrder);
  yield* takeLatest(types.ORDER_PAYMENT_SCHEDULES_REQUEST, doFetchOrderPaymentSchedules);
  yield* takeLatest(types.LIST_OWING_PAYMENT_SCHEDULES_REQUEST, doFetchOwingPaymentSchedules);
  yield* takeLatest(types.AMOUNT_DUE_SUMMARY_REQUEST, doFetchAmountDueSummary);
  yield* takeLatest(types.PRELOAD_ORDERS, doPreloadOrders);
  yield* takeEvery(types.RELOAD_AFTER_SHOPPING, untilSignOut(doReloadAfterShopping));
  yield* takeLatest(RESET_TAB, doResetOrdersTab);
}

export function* watchOrderExtras(): Saga {
  yield* takeLatest(types.GET_STORE_BY_MERCHANT_ID_REQUEST, doGetStore);
  yield* takeLatest(types.ORDER_DISPUTE_DETAILS_REQUEST, doFetchOrderDisputeDetails);
  yield* takeLatest(types.GET_ORDER_PPA_DOC_IDS_REQUEST, doGetPpaDocIds);
  yield* takeLatest(types.GET_RENDERED_PPA_REQUEST, doGetRenderedPpa);
  yield* takeEvery(types.ORDER_REFUND_ADVICE_REQUEST, doOrderRefund);
}

export function* watchOrderHints(): Saga {
  yield* takeLatest(types.HIDE_PAYMENT_RESCHEDULE_TOOLTIP, doRecordChangeNextPaymentTooltipShown);
  yield* takeLatest(types.SET_ORDER_PAYMENTS_PAGE_PREFERENCE_ASYNC, doSetPaymentsPagePreference);
  yield* takeLatest(types.GET_ORDER_PAYMENTS_PAGE_PREFERENCE, doGetPaymentsPagePreference);
  yield* takeLatest(types.HIDE_ORDER_INFOTIP, doHideOrderInfotip);
  yield* takeLatest(types.SHOULD_SHOW_ORDER_INFOTIP, doShouldShowOrderInfotip);
  yield* takeLatest(types.HIDE_SLIDER_WIGGLE, doHideSliderWiggle);
}
