import {
  getIsOrderPpaEnabled,
  getLumoraCardEnabled,
  getPostCheckoutAdsInStoreEnabled,
} from '#/core/featureFlags/selectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { removeAllToasts } from '#/core/sharedComponents/toast/actions';
import type { Action } from '#/core/state/actions';
import { put, select, spawn } from '#/core/state/effects';
import { guard } from '#/core/state/guard';
import type { Saga } from '#/core/state/types';
import type { notificationActions } from '#/features/account/notices/pushTypes';
import { getOrder, preloadOrders } from '#/features/paying/orders/actions';
import { reloadTabs } from '#/features/paying/orders/loading/afterPurchase';
import { checkActivePromotions } from '#/features/rewards/promoEvents/actions';
import {
  clearPreApproval,
  GET_APPROVED_ORDER_PPA_DOC_IDS_FAILURE,
  GET_APPROVED_ORDER_PPA_DOC_IDS_SUCCESS,
} from '../actions';
import type { ApprovedOrder } from '../types';
import { trackPurchase } from './trackPurchase';

function* getAgreementId(orderId: string): Saga<string | undefined> {
  if (!(yield* select(getIsOrderPpaEnabled))) return undefined;
  const outcome = yield* request({
    apiFunction: apiEndpoints.doGetPpaDocIdsRequest,
    apiArgumentsArray: [orderId],
    successType: GET_APPROVED_ORDER_PPA_DOC_IDS_SUCCESS,
    failureType: GET_APPROVED_ORDER_PPA_DOC_IDS_FAILURE,
  });
  if (outcome.type === GET_APPROVED_ORDER_PPA_DOC_IDS_FAILURE) return undefined;
  return outcome.data.ppaDocs?.find(({ docType }) => docType === 'INSTALLMENT_AGREEMENT')
    ?.documentId;
}

function* confirmPurchase(order: Partial<ApprovedOrder>): Saga {
  const { orderId } = order;
  const ppaDocId = orderId ? yield* guard(getAgreementId)(orderId) : undefined;
  yield* put(checkActivePromotions());
  // The offers after the purchase need its merchant.
  if (orderId && (yield* select(getPostCheckoutAdsInStoreEnabled))) yield* put(getOrder(orderId));
  // The notice of a try that was declined before would stand over the confirmation.
  yield* put(removeAllToasts());
  NavigationService.navigate('lumoraCardPaymentSuccessModal', { order, ppaDocId });
  // Many networks block the tracker: nothing waits for it.
  yield* spawn(trackPurchase, order);
}

export function* doOrderApproved({
  payload,
}: Action<typeof notificationActions.ORDER_APPROVED>): Saga {
  if (!(yield* select(getLumoraCardEnabled))) return;
  if (payload) yield* guard(confirmPurchase)(payload);
  yield* put(clearPreApproval());
  yield* reloadTabs();
  yield* put(preloadOrders());
}
