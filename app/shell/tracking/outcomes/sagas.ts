/*
 * Maps dispatched actions to the functions that record them as analytics. watchOutcomes registers
 * one listener after another and holds no state of its own; when a matching action arrives, its
 * handler receives that action and does the recording. Most features have handlers in neighbouring
 * modules, while failures that need nothing but a count share countFailure. Registering a listener
 * doesn't wait for an action, so the generator runs through the whole list at once. Actions
 * dispatched before a listener is registered are not seen by it.
 */
import { takeEvery } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { notificationActions } from '#/features/account/notices/pushTypes';
import * as lumoraCard from '#/features/inStore/lumoraCard/actions';
import * as preApprovals from '#/features/inStore/preApprovals/actions';
import {
  GET_APPLE_PAY_TOKEN_FAILURE,
  GET_APPLE_PAY_TOKEN_REQUEST,
  GET_APPLE_PAY_TOKEN_SUCCESS,
} from '#/features/paying/applePay/actions';
import * as cards from '#/features/paying/cards/actions';
import { FETCH_SPONSORED_SEARCH_ADVERTISERS_FAILURE } from '#/features/shopping/ads/actions';
import { SEARCH_SPONSORED_PRODUCT_FAILURE } from '#/features/shopping/search/actions';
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

/**
 * Builds a handler with the metric name fixed when the listener is registered. The handler ignores
 * the action, so the reason for a failure is not recorded, only that one happened:
 * countFailure('metric_get_pos_card') leads to metricEvent('metric_get_pos_card', 'failure').
 */
const countFailure = (metric: string) => () => metricEvent(metric, 'failure');

/** Which outcome of a feature is recorded how. */
export function* watchOutcomes(): Saga {
  yield* takeEvery(preApprovals.CANCEL_PRE_APPROVAL_SUCCESS, recordCancelPreApproval);
  yield* takeEvery(cards.CVV_CANCELLED, recordCancelPreApprovalFlow);
  // The same request also starts doTraceTokeniseCardFlow further down. The two listeners are
  // independent, so removing or changing one leaves the other's records as they are.
  yield* takeEvery(cards.TOKENIZE_CARD_REQUEST, recordPreApprovalStarted);
  yield* takeEvery(preApprovals.CREATE_PRE_APPROVAL_SUCCESS, recordPreApprovalSuccess);
  yield* takeEvery(preApprovals.CREATE_PRE_APPROVAL_FAILURE, recordPreApprovalFailure);
  yield* takeEvery(
    [
      preApprovals.CREATE_PRE_APPROVAL_SUMMARY_SUCCESS,
      preApprovals.CREATE_PRE_APPROVAL_SUMMARY_FAILURE,
    ],
    recordPreApprovalSummaryFailure,
  );
  yield* takeEvery(lumoraCard.SHOW_WALLET_TO_PAY_IN_STORE, recordShowWalletToPayInStore);
  yield* takeEvery(notificationActions.ORDER_APPROVED, recordOrderApproved);
  yield* takeEvery(notificationActions.ORDER_DECLINED, recordOrderDeclined);
  yield* takeEvery(lumoraCard.SET_LUMORA_CARD_PIN_SUCCESS, recordLumoraCardPinSuccess);
  yield* takeEvery(lumoraCard.LUMORA_CARD_PIN_SETUP_FAILURE, recordLumoraCardPinFailure);
  yield* takeEvery(lumoraCard.SET_LUMORA_CARD_PIN, recordStartSetLumoraCardPin);
  // The wallets of the different platforms share one handler, which can tell them apart only by
  // the type of the action it receives.
  yield* takeEvery(
    [
      lumoraCard.GET_LUMORA_CARD_ENCRYPTED_APPLEPAY_DATA_FAILURE,
      lumoraCard.GET_LUMORA_CARD_ENCRYPTED_GOOGLEPAY_DATA_FAILURE,
      lumoraCard.GET_LUMORA_CARD_ENCRYPTED_SAMSUNGPAY_DATA_FAILURE,
    ],
    recordLumoraCardPlatformDataFailure,
  );
  // Both actions count as the start of adding the card, so a new way of starting belongs in this
  // list too, or its successes and failures would have no matching request.
  yield* takeEvery(
    [lumoraCard.ADD_LUMORA_CARD_TO_WALLET_REQUEST, lumoraCard.SET_UP_LUMORA_CARD_ON_PHONE],
    recordAddLumoraCardToWalletRequest,
  );
  yield* takeEvery(
    lumoraCard.ADD_LUMORA_CARD_TO_WALLET_SUCCESS,
    recordAddLumoraCardToWalletSuccess,
  );
  yield* takeEvery(
    lumoraCard.ADD_LUMORA_CARD_TO_WALLET_FAILURE,
    recordAddLumoraCardToWalletFailure,
  );
  yield* takeEvery(GET_APPLE_PAY_TOKEN_REQUEST, recordStartGetApplePayToken);
  // Success and failure go to one handler because they produce the same event; the handler reads
  // the action's type to set the status.
  yield* takeEvery(
    [GET_APPLE_PAY_TOKEN_SUCCESS, GET_APPLE_PAY_TOKEN_FAILURE],
    recordFinishGetApplePayToken,
  );
  // These actions end the attempt as a whole. The failure is also one of the actions
  // doTraceTokeniseCardFlow waits for, so a single failure can reach both this handler and a
  // running trace.
  yield* takeEvery(
    [cards.TOKENIZE_CARD_SUCCESS, cards.TOKENIZE_CARD_FAILURE],
    traceTokenisationCard,
  );
  yield* takeEvery(cards.TOKENIZE_CARD_REQUEST, doTraceTokeniseCardFlow);
  yield* takeEvery(
    lumoraCard.ID_VERIFICATION_FAILURE,
    countFailure('metric_pos_card_initiate_id_verification'),
  );
  yield* takeEvery(
    [
      lumoraCard.VERIFY_LUMORA_CARD_SMS_CODE_FAILURE,
      lumoraCard.VERIFY_LUMORA_CARD_SMS_CODE_SUCCESS,
    ],
    doTraceSMSCodeEvent,
  );
  yield* takeEvery(
    lumoraCard.GET_LUMORA_CARD_PIN_TOKEN_FAILURE,
    countFailure('metric_pos_card_get_pin_token'),
  );
  yield* takeEvery(lumoraCard.getLumoraCardRoutine.FAILURE, countFailure('metric_get_pos_card'));
  yield* takeEvery(
    FETCH_SPONSORED_SEARCH_ADVERTISERS_FAILURE,
    countFailure('metric_get_sponsored_search_advertiser'),
  );
  yield* takeEvery(
    SEARCH_SPONSORED_PRODUCT_FAILURE,
    countFailure('metric_sponsored_product_search'),
  );
}
