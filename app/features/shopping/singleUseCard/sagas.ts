import { Keyboard } from 'react-native';

import { isRecord } from '#/core/helpers/foreignValues';
import { dateFormatter } from '#/core/i18n/dateFormatter';
import { t } from '#/core/i18n/I18n';
import { formatMoney, type MoneyText } from '#/core/i18n/money';
import { NavigationService } from '#/core/navigation/NavigationService';
import { getActiveRoute } from '#/core/navigation/routeState';
import { showToast } from '#/core/sharedComponents/toast/actions';
import { TOAST_DURATION } from '#/core/sharedComponents/toast/types';
import type { Action } from '#/core/state/actions';
import { ask, call, fork, put, takeLeading } from '#/core/state/effects';
import { guard } from '#/core/state/guard';
import { getStore } from '#/core/state/storeHolder';
import type { Saga } from '#/core/state/types';
import {
  GhostCardAuthDeclinedReason,
  notificationActions,
} from '#/features/account/notices/pushTypes';
import { isGhostCardOrder } from '#/features/paying/orders/orderHelpers';
import {
  LIST_ORDERS_FAILURE,
  LIST_ORDERS_SUCCESS,
  listOrdersWithApiFilter,
} from '#/features/paying/orders/state/loadingActions';
import { showGhostCardHelp } from '#/features/service/helpCentre/actions';
import { forgetCard, getKeptCard, type KeptCard } from './keptCard';
import type { GhostCardBrowserParams } from './types';

const { GC_CONSECUTIVE_DECLINE, GC_INSUFFICIENT_AMOUNT, GC_ZERO_AUTH_CONFIRM } =
  notificationActions;

/** A message may come without its amount. */
const readCharge = (value: unknown): MoneyText | undefined =>
  isRecord(value) && Number(value.amount) > 0 && typeof value.currency === 'string'
    ? { amount: String(value.amount), currency: value.currency }
    : undefined;

/** Only while the browser that holds that card is on show: later the notice is stale. */
const doInsufficientAmountNotification = ({ payload }: Action<typeof GC_INSUFFICIENT_AMOUNT>) => {
  const route = getActiveRoute(NavigationService.state());
  if (route?.name !== 'ghostCardBrowser' || !payload?.token) return;
  if (payload.reason !== GhostCardAuthDeclinedReason.AuthAmountExceedsCardAmount) return;
  const { tokens, ...params } = (route.params ?? {}) as GhostCardBrowserParams;
  const updateVirtualCardAmount = readCharge(payload.auth_amount);
  if (tokens?.token !== payload.token || !updateVirtualCardAmount) return;
  Keyboard.dismiss();
  NavigationService.navigate('ghostCardInsufficientAmount', {
    ...params,
    tokens,
    updateVirtualCardAmount,
  });
};

function* doConsecutiveDeclineNotification({
  payload,
}: Action<typeof GC_CONSECUTIVE_DECLINE>): Saga {
  const charge = readCharge(payload?.authAmount);
  if (!payload || !charge) return;
  const merchantName =
    payload.merchantName || t('ghostCard.consecutiveDecline.defaultMerchantName');
  yield* put(
    showToast({
      content: t('ghostCard.consecutiveDecline.body', {
        merchantName,
        authAmount: formatMoney(charge),
        createdDate: dateFormatter.formatAs(
          payload.createdDate,
          'MMMM D',
          dateFormatter.FORMAT_TYPE.NO_YEAR,
        ),
      }),
      headline: t('ghostCard.consecutiveDecline.heading', { merchantName }),
      type: 'FAILURE',
      duration: TOAST_DURATION.INDEFINITE,
      ctaText: t('ghostCard.consecutiveDecline.linkText'),
      onCtaPress: () => getStore().dispatch(showGhostCardHelp()),
    }),
  );
}

function* doZeroAuthConfirmNotification({ payload }: Action<typeof GC_ZERO_AUTH_CONFIRM>): Saga {
  const merchantName = payload?.merchantName || t('ghostCard.zeroAuthConfirm.defaultMerchantName');
  yield* put(
    showToast({
      content: t('ghostCard.zeroAuthConfirm.body', { merchantName }),
      headline: t('ghostCard.zeroAuthConfirm.heading', { merchantName }),
      type: 'DEFAULT',
      duration: TOAST_DURATION.INDEFINITE,
      ctaText: t('ghostCard.zeroAuthConfirm.linkText'),
    }),
  );
}

const loadOrderDetails = async (orderId: string) => {
  const clients = await import('#/core/requests/kestro/clients/mobileApiProxyClient');
  return clients.mobileApiProxyClient.getSingleUseCardOrderDetails({ orderId });
};

/** It pays once, so it could only be the card of the newest order. */
function* hasPaid({ lastDigits }: KeptCard): Saga<boolean> {
  const listed = yield* ask(listOrdersWithApiFilter(), [LIST_ORDERS_SUCCESS, LIST_ORDERS_FAILURE]);
  const order = listed.type === LIST_ORDERS_SUCCESS && listed.data.find(isGhostCardOrder);
  if (!order) return false;
  const { data } = yield* call(loadOrderDetails, String(order.id));
  return data.card.last4 === lastDigits;
}

/** After a start: the phone has ended the app over a shop's page, and nothing else leads back to the card. */
export function* doTellOfKeptCard(): Saga {
  const card = yield* call(getKeptCard);
  if (!card) return;
  const { merchant, tokens } = card;
  if (yield* guard(hasPaid)(card)) {
    yield* call(forgetCard, tokens);
    return;
  }
  yield* put(
    showToast({
      content: t('ghostCard.cancel.keptCard', { merchantName: merchant.name }),
      duration: TOAST_DURATION.INDEFINITE,
      ctaText: t('ghostCard.cancel.cancelButton'),
      onCtaPress: () => NavigationService.navigate('ghostCardCancelScreen', { merchant, tokens }),
    }),
  );
}

function* watchInsufficientAmountNotification(): Saga {
  yield* takeLeading(GC_INSUFFICIENT_AMOUNT, doInsufficientAmountNotification);
}

function* watchConsecutiveDeclineNotification(): Saga {
  yield* takeLeading(GC_CONSECUTIVE_DECLINE, doConsecutiveDeclineNotification);
}

function* watchZeroAuthConfirmNotification(): Saga {
  yield* takeLeading(GC_ZERO_AUTH_CONFIRM, doZeroAuthConfirmNotification);
}

export function* ghostCardRoot(): Saga {
  yield* fork(watchInsufficientAmountNotification);
  yield* fork(watchConsecutiveDeclineNotification);
  yield* fork(watchZeroAuthConfirmNotification);
}
