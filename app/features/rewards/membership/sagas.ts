import { removeToast } from '#/core/sharedComponents/toast/actions';
import { put, takeEvery, takeLeading } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { notificationActions } from '#/features/account/notices/pushTypes';
import { untilSignOut } from '#/features/comingIn/auth/untilSignOut';
import * as actions from './actions';
import {
  doConfirmMembership,
  doGetMembershipBillingCheckoutUrl,
  doGetMembershipBillingStatus,
  doPostMembershipStatus,
} from './flows/billing';
import {
  doByPassCancelMembership,
  doCancelMembership,
  doRefundMembership,
  doResumeMembership,
} from './flows/cancellation';
import { unexpectedErrorToast } from './flows/failureToasts';
import {
  doGetInvoices,
  doGetPayInvoiceUrl,
  doGetSubscriptionPaymentMethodUrl,
} from './flows/invoices';
import { doMembershipPaymentApproved, doMembershipPaymentDeclined } from './flows/paymentNotices';
import {
  doCreateMembershipCreditCheckRequest,
  doCreateMembershipFailure,
  doCreateMembershipIDVRequest,
  doCreateMembershipRequest,
} from './flows/signUp';
import { doGetMembershipStatus, doGetMembershipWaitlistStatus } from './flows/status';

const TRIES = [
  actions.GET_MEMBERSHIP_BILLING_CHECKOUT_URL_REQUEST,
  actions.POST_MEMBERSHIP_STATUS_REQUEST,
  actions.CONFIRM_MEMBERSHIP_REQUEST,
  actions.CANCEL_MEMBERSHIP_REQUEST,
] as const;

/** A second tap is ignored while the first one's flow runs. Only the plain reads and checks are sent each time. */
export function* membershipRoot(): Saga {
  // The lasting notice of a try that failed would lie over the next one's success.
  yield* takeEvery(TRIES, () => put(removeToast(unexpectedErrorToast().message.id)));
  yield* takeEvery(actions.GET_MEMBERSHIP_WAITLIST_STATUS_REQUEST, doGetMembershipWaitlistStatus);
  yield* takeEvery(actions.GET_MEMBERSHIP_STATUS_REQUEST, doGetMembershipStatus);
  yield* takeLeading(actions.POST_MEMBERSHIP_STATUS_REQUEST, untilSignOut(doPostMembershipStatus));
  yield* takeLeading(actions.CREATE_MEMBERSHIP_REQUEST, untilSignOut(doCreateMembershipRequest));
  yield* takeLeading(actions.CREATE_MEMBERSHIP_FAILURE, doCreateMembershipFailure);
  yield* takeEvery(actions.CREATE_MEMBERSHIP_IDV_REQUEST, doCreateMembershipIDVRequest);
  yield* takeEvery(
    actions.CREATE_MEMBERSHIP_CREDIT_CHECK_REQUEST,
    doCreateMembershipCreditCheckRequest,
  );
  yield* takeLeading(actions.CANCEL_MEMBERSHIP_REQUEST, untilSignOut(doCancelMembership));
  yield* takeLeading(actions.RESUME_MEMBERSHIP_REQUEST, untilSignOut(doResumeMembership));
  yield* takeLeading(actions.REFUND_MEMBERSHIP_REQUEST, untilSignOut(doRefundMembership));
  yield* takeLeading(
    actions.GET_MEMBERSHIP_BILLING_CHECKOUT_URL_REQUEST,
    untilSignOut(doGetMembershipBillingCheckoutUrl),
  );
  yield* takeLeading(
    actions.GET_MEMBERSHIP_BILLING_STATUS_REQUEST,
    untilSignOut(doGetMembershipBillingStatus),
  );
  yield* takeLeading(
    actions.BYPASS_CANCEL_MEMBERSHIP_REQUEST,
    untilSignOut(doByPassCancelMembership),
  );
  yield* takeLeading(actions.CONFIRM_MEMBERSHIP_REQUEST, untilSignOut(doConfirmMembership));
  yield* takeLeading(actions.GET_INVOICES_REQUEST, untilSignOut(doGetInvoices));
  yield* takeLeading(
    actions.GET_SUBSCRIPTION_CHANGE_PAYMENT_URL_REQUEST,
    untilSignOut(doGetSubscriptionPaymentMethodUrl),
  );
  yield* takeLeading(actions.GET_PAY_INVOICE_URL_REQUEST, untilSignOut(doGetPayInvoiceUrl));
  yield* takeLeading(
    notificationActions.MEMBERSHIP_SIGNUP_PAYMENT_DECLINED,
    doMembershipPaymentDeclined,
  );
  yield* takeLeading(
    notificationActions.MEMBERSHIP_SIGNUP_PAYMENT_APPROVED,
    doMembershipPaymentApproved,
  );
}
