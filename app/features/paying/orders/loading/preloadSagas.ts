import { getOtbLimitTransparencyEnabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { navigateToRouteRoutine, type RESET_TAB } from '#/core/navigation/actions';
import {
  REMOVE_ALL_TOASTS,
  REMOVE_TOAST,
  removeToast,
  showToast,
} from '#/core/sharedComponents/toast/actions';
import { TOAST_DURATION } from '#/core/sharedComponents/toast/types';
import type { Action } from '#/core/state/actions';
import { ask, put, select, selectState, take, takeAnybodys } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import {
  getHasHardshipStatus,
  getShowInternalHardship,
} from '#/features/account/consumer/selectors';
import { getShouldShowOrphanRefunds } from '#/features/paying/refunds/selectors';
import {
  AMOUNT_DUE_SUMMARY_SUCCESS,
  getAmountDueSummary,
  LIST_ORDERS_FAILURE,
  LIST_ORDERS_SUCCESS,
  listOrdersWithApiFilter,
  listOwingPaymentSchedules,
} from '../actions';
import { getHasOverdueOrders } from '../selectors';
import { doShowSliderWiggle } from './hintSagas';

/** Tells a consumer in hardship that they can't spend, until they close the toast or leave the screen. */
function* doShowOrderMessaging(): Saga {
  if (!(yield* select(getHasHardshipStatus))) return;
  const content = (yield* select(getHasOverdueOrders))
    ? t('orders.orderMessaging.overdueAndRestricted')
    : t('orders.orderMessaging.restricted');
  const toast = showToast({ content, type: 'FAILURE', duration: TOAST_DURATION.INDEFINITE });
  yield* put(toast);
  for (;;) {
    const seen = yield* take([navigateToRouteRoutine.TRIGGER, REMOVE_ALL_TOASTS, REMOVE_TOAST]);
    if (seen.type === REMOVE_TOAST && seen.id !== toast.message.id) continue;
    if (seen.type === navigateToRouteRoutine.TRIGGER) yield* put(removeToast(toast.message.id));
    return;
  }
}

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
