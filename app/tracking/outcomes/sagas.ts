import { takeEvery } from 'redux-saga/effects';

import { FETCH_SPONSORED_SEARCH_ADVERTISERS_FAILURE } from '../../ads/actions';
import {
  GET_APPLE_PAY_TOKEN_FAILURE,
  GET_APPLE_PAY_TOKEN_REQUEST,
  GET_APPLE_PAY_TOKEN_SUCCESS,
} from '../../applePay/actions';
import * as cards from '../../cards/actions';
import * as lumoraCard from '../../lumoraCard/actions';
import { notificationActions } from '../../notices/pushTypes';
import * as preApprovals from '../../preApprovals/actions';
import { SEARCH_SPONSORED_PRODUCT_FAILURE } from '../../search/actions';
import { guard } from '../../state/sagaHelpers';
import type { AnyAction, Saga } from '../../state/types';
import {
  recordAddLumoraCardToWalletFailure,
  recordAddLumoraCardToWalletRequest,
  recordAddLumoraCardToWalletSuccess,
  recordLumoraCardPlatformDataFailure,
} from './cardProvisioning';
import {
  doTraceSMSCodeEvent,
  recordLumoraCardPinFailure,
  recordLumoraCardPinSuccess,
  recordStartSetLumoraCardPin,
} from './cardSetup';
import {
  recordCancelPreApproval,
  recordCancelPreApprovalFlow,
  recordPreApprovalFailure,
  recordPreApprovalStarted,
  recordPreApprovalSuccess,
  recordPreApprovalSummaryFailure,
} from './preApprovals';
import {
  recordOrderApproved,
  recordOrderDeclined,
  recordShowWalletToPayInStore,
} from './purchases';
import { metricEvent } from './records';
import { doTraceTokeniseCardFlow, traceTokenisationCard } from './tokenisation';
import { recordFinishGetApplePayToken, recordStartGetApplePayToken } from './walletPay';

type Recorder = (action: AnyAction) => Saga | void;

const countFailure = (metric: string) => () => metricEvent(metric, 'failure');

/** Which outcome of a feature is recorded how. */
const recorders: [types: string | string[], recorder: Recorder][] = [
  [preApprovals.CANCEL_PRE_APPROVAL_SUCCESS, recordCancelPreApproval],
  [cards.CVV_CANCELLED, recordCancelPreApprovalFlow],
  [cards.TOKENIZE_CARD_REQUEST, recordPreApprovalStarted],
  [preApprovals.CREATE_PRE_APPROVAL_SUCCESS, recordPreApprovalSuccess],
  [preApprovals.CREATE_PRE_APPROVAL_FAILURE, recordPreApprovalFailure],
  [
    [
      preApprovals.CREATE_PRE_APPROVAL_SUMMARY_SUCCESS,
      preApprovals.CREATE_PRE_APPROVAL_SUMMARY_FAILURE,
    ],
    recordPreApprovalSummaryFailure,
  ],
  [lumoraCard.SHOW_WALLET_TO_PAY_IN_STORE, recordShowWalletToPayInStore],
  [notificationActions.ORDER_APPROVED, recordOrderApproved],
  [notificationActions.ORDER_DECLINED, recordOrderDeclined],
  [lumoraCard.SET_LUMORA_CARD_PIN_SUCCESS, recordLumoraCardPinSuccess],
  [lumoraCard.LUMORA_CARD_PIN_SETUP_FAILURE, recordLumoraCardPinFailure],
  [lumoraCard.SET_LUMORA_CARD_PIN, recordStartSetLumoraCardPin],
  [
    [
      lumoraCard.GET_LUMORA_CARD_ENCRYPTED_APPLEPAY_DATA_FAILURE,
      lumoraCard.GET_LUMORA_CARD_ENCRYPTED_GOOGLEPAY_DATA_FAILURE,
      lumoraCard.GET_LUMORA_CARD_ENCRYPTED_SAMSUNGPAY_DATA_FAILURE,
    ],
    recordLumoraCardPlatformDataFailure,
  ],
  [
    [lumoraCard.ADD_LUMORA_CARD_TO_WALLET_REQUEST, lumoraCard.SET_UP_LUMORA_CARD_ON_PHONE],
    recordAddLumoraCardToWalletRequest,
  ],
  [lumoraCard.ADD_LUMORA_CARD_TO_WALLET_SUCCESS, recordAddLumoraCardToWalletSuccess],
  [lumoraCard.ADD_LUMORA_CARD_TO_WALLET_FAILURE, recordAddLumoraCardToWalletFailure],
  [GET_APPLE_PAY_TOKEN_REQUEST, recordStartGetApplePayToken],
  [[GET_APPLE_PAY_TOKEN_SUCCESS, GET_APPLE_PAY_TOKEN_FAILURE], recordFinishGetApplePayToken],
  [[cards.TOKENIZE_CARD_SUCCESS, cards.TOKENIZE_CARD_FAILURE], traceTokenisationCard],
  [cards.TOKENIZE_CARD_REQUEST, doTraceTokeniseCardFlow],
  [lumoraCard.ID_VERIFICATION_FAILURE, countFailure('metric_pos_card_initiate_id_verification')],
  [
    [
      lumoraCard.VERIFY_LUMORA_CARD_SMS_CODE_FAILURE,
      lumoraCard.VERIFY_LUMORA_CARD_SMS_CODE_SUCCESS,
    ],
    doTraceSMSCodeEvent,
  ],
  [lumoraCard.GET_LUMORA_CARD_PIN_TOKEN_FAILURE, countFailure('metric_pos_card_get_pin_token')],
  [lumoraCard.getLumoraCardRoutine.FAILURE, countFailure('metric_get_pos_card')],
  [
    FETCH_SPONSORED_SEARCH_ADVERTISERS_FAILURE,
    countFailure('metric_get_sponsored_search_advertiser'),
  ],
  [SEARCH_SPONSORED_PRODUCT_FAILURE, countFailure('metric_sponsored_product_search')],
];

export function* watchOutcomes(): Saga {
  for (const [types, recorder] of recorders) yield takeEvery(types, guard(recorder));
}
