import { getOtbLimitTransparencyEnabled } from '#/core/featureFlags/selectors';
import type { RESET_TAB } from '#/core/navigation/actions';
import type { Action } from '#/core/state/actions';
import { ask, put, selectState, takeAnybodys } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getShowInternalHardship } from '#/features/account/consumer/selectors';
import { getShouldShowOrphanRefunds } from '#/features/paying/refunds/selectors';
import {
  AMOUNT_DUE_SUMMARY_SUCCESS,
  getAmountDueSummary,
  LIST_ORDERS_FAILURE,
  LIST_ORDERS_SUCCESS,
  listOrdersWithApiFilter,
  listOwingPaymentSchedules,
} from '../actions';
import { doShowOrderMessaging } from './hardshipToast';
import { doShowSliderWiggle } from './hintSagas';

export function* doPreloadOrders(): Saga {
  yield* doShowSliderWiggle();
  const listed = yield* ask(listOrdersWithApiFilter(), [LIST_ORDERS_SUCCESS, LIST_ORDERS_FAILURE]);
  if (listed.type === LIST_ORDERS_FAILURE) return;

  const state = yield* selectState();
  yield* put(listOwingPaymentSchedules());
  yield* put(getAmountDueSummary());

  const hasOtherNotice = getShouldShowOrphanRefunds(state) || getShowInternalHardship(state);
  if (!getOtbLimitTransparencyEnabled(state) || hasOtherNotice) return;
  yield* takeAnybodys(AMOUNT_DUE_SUMMARY_SUCCESS);
  yield* doShowOrderMessaging();
}

export function* doResetOrdersTab({ tabName }: Action<typeof RESET_TAB>): Saga {
  if (tabName === 'ordersManagement') yield* doPreloadOrders();
}
