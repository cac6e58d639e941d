import { isRefusal } from '#/core/errors/isRefusal';
import { t } from '#/core/i18n/I18n';
import { isOnShow } from '#/core/navigation/presence';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { showToast } from '#/core/sharedComponents/toast/actions';
import type { Action } from '#/core/state/actions';
import { put } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import {
  CONSUMER_LENDING_ENABLE_AUTOPAY_FAILURE,
  type CONSUMER_LENDING_ENABLE_AUTOPAY_REQUEST,
  CONSUMER_LENDING_ENABLE_AUTOPAY_SUCCESS,
  getOrderPpaDocIds,
} from '../../actions';
import { tellFailureByToast } from './attemptPayment';
import { viewing } from './paymentScreens';
import { reloadOrder, reloadStates } from './reloadStates';

export function* doEnableAutopay({
  orderId,
}: Action<typeof CONSUMER_LENDING_ENABLE_AUTOPAY_REQUEST>): Saga {
  const outcome = yield* request({
    apiFunction: apiEndpoints.doAutoPayConsumerLendingOrder,
    apiArgumentsArray: [orderId],
    successType: CONSUMER_LENDING_ENABLE_AUTOPAY_SUCCESS,
    failureType: CONSUMER_LENDING_ENABLE_AUTOPAY_FAILURE,
    changes: 'orders',
  });
  if (outcome.type === CONSUMER_LENDING_ENABLE_AUTOPAY_SUCCESS) {
    yield* put(showToast({ content: t('orders.toast.autoPayEnabled'), type: 'SUCCESS' }));
    yield* put(getOrderPpaDocIds(orderId));
    yield* reloadStates(orderId);
    return;
  }
  if (!isRefusal(outcome.error)) {
    // It may be on after all. Asking clears the modal's text, so the failure is told again.
    yield* reloadOrder(orderId);
    yield* put({ ...outcome });
  }
  if (!isOnShow(viewing(orderId))) yield* tellFailureByToast(orderId);
}
