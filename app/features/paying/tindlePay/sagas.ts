import { asApiError } from '#/core/errors/asApiError';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { closeScreens, isOnShow } from '#/core/navigation/presence';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { action } from '#/core/state/actions';
import { ask, put, select, takeLatest, takeLeading } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import type { PreferredChange } from '#/features/paying/applePay/types';
import { PREFERRED_METHOD_REMOVED } from '#/features/paying/cards/actions';
import { failedToast, removedToast } from '#/features/paying/cards/methodToasts';
import { isPreferredKind, loadPreferredKind } from '#/features/paying/cards/preferredKind';
import { preferWallet } from '#/features/paying/cards/preferWallet';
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
  getConsumerTindlePayment,
} from './actions';
import { getIsTindlePayPreferredPaymentMethod, isTindlePayAvailable } from './selectors';

function* doGetConsumerTindlePayment(): Saga {
  yield* request({
    apiFunction: apiEndpoints.getConsumerTindlePayment,
    successType: GET_CONSUMER_TINDLE_PAYMENT_REQUEST_SUCCESS,
    failureType: GET_CONSUMER_TINDLE_PAYMENT_REQUEST_FAILED,
    reads: 'tindlePay',
  });
}

function* askToPrefer(): Saga<boolean> {
  const { type } = yield* request({
    apiFunction: apiEndpoints.changePreferredPaymentMethodToTindlePay,
    successType: CHANGE_PREFERRED_PAYMENT_METHOD_TO_TINDLE_PAY_SUCCESS,
    failureType: CHANGE_PREFERRED_PAYMENT_METHOD_TO_TINDLE_PAY_FAILURE,
    changes: ['account', 'preApprovals'],
    readBack: { load: loadPreferredKind, find: isPreferredKind('TINDLE_PAY') },
  });
  return type === CHANGE_PREFERRED_PAYMENT_METHOD_TO_TINDLE_PAY_SUCCESS;
}

const doChangePreferredPaymentMethodToTindlePay = (change: PreferredChange) =>
  preferWallet(t('cards.tindlePayListItem.tindlePay'), askToPrefer, change);

function* doDeleteTindlePay(): Saga {
  const wasPreferred = yield* select(getIsTindlePayPreferredPaymentMethod);
  const outcome = yield* request({
    apiFunction: apiEndpoints.doDeleteTindlePay,
    successType: DELETE_TINDLE_PAY_SUCCESS,
    failureType: DELETE_TINDLE_PAY_FAILURE,
    changes: ['account', 'tindlePay'],
    readBack: {
      load: () => ask(getConsumerTindlePayment(), GET_CONSUMER_TINDLE_PAYMENT_REQUEST_SUCCESS),
      find: state => !isTindlePayAvailable(state),
    },
  });
  if (outcome.type === DELETE_TINDLE_PAY_SUCCESS) {
    if (wasPreferred) yield* put(action(PREFERRED_METHOD_REMOVED));
    yield* put(removedToast('Tindle'));
    closeScreens('paymentDetails');
    return;
  }
  const paysAnOrder = asApiError(outcome.error).json?.errorCode === 'precondition_failed';
  if (paysAnOrder && isOnShow('paymentDetails'))
    NavigationService.navigate('removePaymentMethodFailureBottomSheet');
  else yield* put(failedToast());
}

export function* tindlePayRoot(): Saga {
  yield* takeLatest(GET_CONSUMER_TINDLE_PAYMENT_REQUEST, doGetConsumerTindlePayment);
  yield* takeLatest(
    CHANGE_PREFERRED_PAYMENT_METHOD_TO_TINDLE_PAY_REQUEST,
    doChangePreferredPaymentMethodToTindlePay,
  );
  // A second removal would find nothing left, and tell the first as failed.
  yield* takeLeading(DELETE_TINDLE_PAY_REQUEST, doDeleteTindlePay);
}
