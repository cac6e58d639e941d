import { NavigationService } from '#/core/navigation/NavigationService';
import { watchLeaving } from '#/core/navigation/presence';
import { MOBILE_API_PROXY_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { put } from '#/core/state/effects';
import { getStore } from '#/core/state/storeHolder';
import type { Saga } from '#/core/state/types';
import { openLinkingURL } from '#/features/service/links/openUrl';
import * as actions from '../actions';
import type { PageAnswer } from '../types';
import { notProcessedToast } from './failureToasts';

export function* doGetInvoices(): Saga {
  const hasLeft = watchLeaving();
  const outcome = yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doGetMembershipInvoices,
    successType: actions.GET_INVOICES_SUCCESS,
    failureType: actions.GET_INVOICES_FAILURE,
  });
  if (hasLeft()) return;
  if (outcome.type === actions.GET_INVOICES_SUCCESS)
    NavigationService.navigate('membershipInvoices');
  else yield* put(notProcessedToast());
}

/** What happened on the page shows once the browser is closed. */
function* openPage(page: PageAnswer | null, amplitudeEventTag?: string): Saga {
  const isOpening = openLinkingURL({
    url: page?.url ?? '',
    amplitudeEventTag,
    hideBrowserMenuAndControls: true,
    onBrowserClose: () => void getStore().dispatch(actions.getMembershipStatus()),
  });
  if (isOpening === false) yield* put(notProcessedToast());
}

export function* doGetSubscriptionPaymentMethodUrl(): Saga {
  const hasLeft = watchLeaving();
  const outcome = yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doGetSubscriptionChangePaymentUrl,
    successType: actions.GET_SUBSCRIPTION_CHANGE_PAYMENT_URL_SUCCESS,
    failureType: actions.GET_SUBSCRIPTION_CHANGE_PAYMENT_URL_FAILURE,
  });
  if (hasLeft()) return;
  if (outcome.type === actions.GET_SUBSCRIPTION_CHANGE_PAYMENT_URL_SUCCESS)
    yield* openPage(outcome.data, 'Change Membership Payment Method');
  else yield* put(notProcessedToast());
}

export function* doGetPayInvoiceUrl(): Saga {
  const hasLeft = watchLeaving();
  const outcome = yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doGetPayInvoiceUrl,
    successType: actions.GET_PAY_INVOICE_URL_SUCCESS,
    failureType: actions.GET_PAY_INVOICE_URL_FAILURE,
  });
  if (hasLeft()) return;
  if (outcome.type === actions.GET_PAY_INVOICE_URL_SUCCESS) yield* openPage(outcome.data);
  else yield* put(notProcessedToast());
}
