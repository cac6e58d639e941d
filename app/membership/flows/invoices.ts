import { openLinkingURL } from '../../links/openUrl';
import { NavigationService } from '../../navigation/NavigationService';
import { MOBILE_API_PROXY_REQUEST } from '../../requests/actionTypes';
import { apiEndpoints } from '../../requests/apiEndpoints';
import { request } from '../../requests/request';
import { put } from '../../state/effects';
import { getStore } from '../../state/storeHolder';
import type { Saga } from '../../state/types';
import * as actions from '../actions';
import type { PageAnswer } from '../types';
import { notProcessedToast } from './failureToasts';

export function* doGetInvoices(): Saga {
  const outcome = yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doGetMembershipInvoices,
    apiArgumentsArray: [],
    successType: actions.GET_INVOICES_SUCCESS,
    failureType: actions.GET_INVOICES_FAILURE,
  });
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
  const outcome = yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doGetSubscriptionChangePaymentUrl,
    apiArgumentsArray: [],
    successType: actions.GET_SUBSCRIPTION_CHANGE_PAYMENT_URL_SUCCESS,
    failureType: actions.GET_SUBSCRIPTION_CHANGE_PAYMENT_URL_FAILURE,
  });
  if (outcome.type === actions.GET_SUBSCRIPTION_CHANGE_PAYMENT_URL_SUCCESS)
    yield* openPage(outcome.data, 'Change Membership Payment Method');
  else yield* put(notProcessedToast());
}

export function* doGetPayInvoiceUrl(): Saga {
  const outcome = yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doGetPayInvoiceUrl,
    apiArgumentsArray: [],
    successType: actions.GET_PAY_INVOICE_URL_SUCCESS,
    failureType: actions.GET_PAY_INVOICE_URL_FAILURE,
  });
  if (outcome.type === actions.GET_PAY_INVOICE_URL_SUCCESS) yield* openPage(outcome.data);
  else yield* put(notProcessedToast());
}
