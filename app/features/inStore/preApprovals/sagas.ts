import { takeEvery, takeLatest, takeLeading } from '#/core/state/effects';
import { inTurn } from '#/core/state/inTurn';
import type { Saga } from '#/core/state/types';
import { notificationActions } from '#/features/account/notices/pushTypes';
import { untilSignOut } from '#/features/comingIn/auth/untilSignOut';
import {
  CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_SUCCESS,
  EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE,
} from '#/features/paying/applePay/actions';
import {
  COMPLETE_CARD_ADD_SUCCESS,
  PREFERRED_METHOD_REMOVED,
  TOKENIZE_CARD_FAILURE,
  UPDATE_PREFERRED_CARD_SUCCESS,
} from '#/features/paying/cards/actions';
import { CHANGE_PREFERRED_PAYMENT_METHOD_TO_TINDLE_PAY_SUCCESS } from '#/features/paying/tindlePay/actions';
import { deviceActions } from '#/features/service/device/actions';
import * as actions from './actions';
import {
  doCountDownAnew,
  doPreApprovalExpiry,
  doPreApprovalSummaryExpiry,
} from './flows/countdowns';
import { doCancelOutdatedPreApproval, doCancelPreApproval } from './flows/doCancelPreApproval';
import { doCreatePreApprovalFlow } from './flows/doCreatePreApprovalFlow';
import { doDropForeignError } from './flows/doDropForeignError';
import { doGetCurrentPreApproval } from './flows/doGetCurrentPreApproval';
import { doCreatePreApprovalSummary } from './flows/summary';
import { doGetSummaryIfDue, SUMMARY_TRIGGERS } from './flows/summaryTriggers';
import { doOrderApproved } from './outcomes/orderApproved';
import { doOrderDeclined } from './outcomes/orderDeclined';
import { doOrderUpdated } from './outcomes/orderUpdated';

const METHOD_CHANGES = [
  COMPLETE_CARD_ADD_SUCCESS,
  UPDATE_PREFERRED_CARD_SUCCESS,
  CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_SUCCESS,
  CHANGE_PREFERRED_PAYMENT_METHOD_TO_TINDLE_PAY_SUCCESS,
] as const;

/** Also one that is being created with the card. */
const doCancelAfterRemoval = () => inTurn('payments', doCancelOutdatedPreApproval());

export function* preApprovalRoot(): Saga {
  yield* takeEvery(deviceActions.APP_DID_ENTER_FOREGROUND, doCountDownAnew);
  yield* takeLeading(SUMMARY_TRIGGERS, untilSignOut(doGetSummaryIfDue));
  yield* takeLeading(
    actions.INITIATE_CREATE_PRE_APPROVAL_SUMMARY_FLOW,
    untilSignOut(doCreatePreApprovalSummary),
  );
  yield* takeLeading(
    actions.GET_CURRENT_PRE_APPROVAL_REQUEST,
    untilSignOut(doGetCurrentPreApproval),
  );
  yield* takeEvery(actions.CREATE_PRE_APPROVAL_FLOW_REQUEST, untilSignOut(doCreatePreApprovalFlow));
  yield* takeLeading(actions.CANCEL_PRE_APPROVAL_REQUEST, untilSignOut(doCancelPreApproval));
  yield* takeEvery(METHOD_CHANGES, untilSignOut(doCancelOutdatedPreApproval));
  yield* takeEvery(PREFERRED_METHOD_REMOVED, untilSignOut(doCancelAfterRemoval));
  yield* takeEvery(
    [TOKENIZE_CARD_FAILURE, EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE],
    doDropForeignError,
  );
  yield* takeLatest(actions.COUNTDOWN_PRE_APPROVAL_EXPIRY, untilSignOut(doPreApprovalExpiry));
  yield* takeLatest(
    actions.COUNTDOWN_PRE_APPROVAL_SUMMARY_EXPIRY,
    untilSignOut(doPreApprovalSummaryExpiry),
  );

  yield* takeLeading(notificationActions.ORDER_APPROVED, untilSignOut(doOrderApproved));
  yield* takeLeading(notificationActions.ORDER_DECLINED, doOrderDeclined);
  yield* takeLeading(notificationActions.ORDER_UPDATED, doOrderUpdated);
}
