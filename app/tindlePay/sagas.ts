/*
 * Runs the Tindle Pay requests: loading the payment, making it the preferred method and removing
 * it. The root saga starts one worker per request action, and each worker goes through the shared
 * request helper, which is told the success and failure types. Loading ends there, whereas the
 * other two read the returned action's type to decide what follows.
 */
import type { PreferredChange } from '../applePay/types';
import { asApiError } from '../errors/asApiError';
import { t } from '../i18n/I18n';
import { goBackFrom, isOnShow } from '../navigation/goBackFrom';
import { NavigationService } from '../navigation/NavigationService';
import { preferWallet } from '../paymentMethods/preferWallet';
import { failedToast, removedToast } from '../paymentMethods/toasts';
import { LUMORA_REQUEST } from '../requests/actionTypes';
import { apiEndpoints } from '../requests/apiEndpoints';
import { request } from '../requests/request';
import { put, takeLatest, takeLeading } from '../state/effects';
import type { Saga } from '../state/types';
import {
  CHANGE_PREFERRED_PAYMENT_METHOD_TO_TINDLE_PAY_FAILURE,
  CHANGE_PREFERRED_PAYMENT_METHOD_TO_TINDLE_PAY_REQUEST,
  CHANGE_PREFERRED_PAYMENT_METHOD_TO_TINDLE_PAY_SUCCESS,
  DELETE_TINDLE_PAY_FAILURE,
  DELETE_TINDLE_PAY_REQUEST,
  DELETE_TINDLE_PAY_SUCCESS,
  GET_CONSUMER_TINDLE_PAYMENT_REQUEST,
  GET_CONSUMER_TINDLE_PAYMENT_REQUEST_FAILED,
  GET_CONSUMER_TINDLE_PAYMENT_REQUEST_SUCCESS,
} from './actions';

function* doGetConsumerTindlePayment(): Saga {
  yield* request({
    type: LUMORA_REQUEST,
    apiFunction: apiEndpoints.getConsumerTindlePayment,
    apiArgumentsArray: [],
    successType: GET_CONSUMER_TINDLE_PAYMENT_REQUEST_SUCCESS,
    failureType: GET_CONSUMER_TINDLE_PAYMENT_REQUEST_FAILED,
  });
}

/**
 * Turns the request's closing action into a yes or no; any type other than success counts as a no.
 */
function* askToPrefer(): Saga<boolean> {
  const { type } = yield* request({
    type: LUMORA_REQUEST,
    apiFunction: apiEndpoints.changePreferredPaymentMethodToTindlePay,
    apiArgumentsArray: [],
    successType: CHANGE_PREFERRED_PAYMENT_METHOD_TO_TINDLE_PAY_SUCCESS,
    failureType: CHANGE_PREFERRED_PAYMENT_METHOD_TO_TINDLE_PAY_FAILURE,
  });
  return type === CHANGE_PREFERRED_PAYMENT_METHOD_TO_TINDLE_PAY_SUCCESS;
}

/**
 * The saga is handed over uncalled, for preferWallet to run. The name is translated at each
 * change, not once at loading.
 */
const doChangePreferredPaymentMethodToTindlePay = (change: PreferredChange) =>
  preferWallet(t('cards.tindlePayListItem.tindlePay'), askToPrefer, change);

function* doDeleteTindlePay(): Saga {
  const outcome = yield* request({
    type: LUMORA_REQUEST,
    apiFunction: apiEndpoints.doDeleteTindlePay,
    apiArgumentsArray: [],
    successType: DELETE_TINDLE_PAY_SUCCESS,
    failureType: DELETE_TINDLE_PAY_FAILURE,
  });
  // After a success the toast is put first and the payment details are left second; the return
  // keeps the failure handling below from running.
  if (outcome.type === DELETE_TINDLE_PAY_SUCCESS) {
    yield* put(removedToast('Tindle'));
    goBackFrom('paymentDetails');
    return;
  }
  // The back-end's 'precondition_failed' is the one refusal with a sheet of its own, shown only
  // while the payment details are on show. If the user has moved on, or the code is another or
  // absent, the general failure toast appears instead.
  const paysAnOrder = asApiError(outcome.error).json?.errorCode === 'precondition_failed';
  if (paysAnOrder && isOnShow('paymentDetails'))
    NavigationService.navigate('removePaymentMethodFailureBottomSheet');
  else yield* put(failedToast());
}

export function* tindlePayRoot(): Saga {
  // With takeLatest a newer request cancels the worker still running for the older one, so only
  // the last one is followed to its end.
  yield* takeLatest(GET_CONSUMER_TINDLE_PAYMENT_REQUEST, doGetConsumerTindlePayment);
  yield* takeLatest(
    CHANGE_PREFERRED_PAYMENT_METHOD_TO_TINDLE_PAY_REQUEST,
    doChangePreferredPaymentMethodToTindlePay,
  );
  // A second removal would find nothing left, and tell the first as failed.
  yield* takeLeading(DELETE_TINDLE_PAY_REQUEST, doDeleteTindlePay);
}
