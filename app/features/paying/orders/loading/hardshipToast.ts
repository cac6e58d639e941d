import { t } from '#/core/i18n/I18n';
import { navigateToRouteRoutine } from '#/core/navigation/actions';
import {
  REMOVE_ALL_TOASTS,
  REMOVE_TOAST,
  removeToast,
  showToast,
} from '#/core/sharedComponents/toast/actions';
import { TOAST_DURATION } from '#/core/sharedComponents/toast/types';
import { put, select, take } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getHasHardshipStatus } from '#/features/account/consumer/selectors';
import { getHasOverdueOrders } from '../selectors';

/** Tells a consumer in hardship that they can't spend, until they close the toast or leave the screen. */
export function* doShowOrderMessaging(): Saga {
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
