import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import type {
  CancellationAnswer,
  CheckoutUrlAnswer,
  InvoicesAnswer,
  MembershipApplicantDetails,
  MembershipFailureCode,
  MembershipIdentityDetails,
  MembershipStatusResponse,
  PageAnswer,
  StatusChangeAnswer,
} from './types';

export const GET_MEMBERSHIP_WAITLIST_STATUS_REQUEST =
  'membership/GET_MEMBERSHIP_WAITLIST_STATUS_REQUEST';
export const GET_MEMBERSHIP_WAITLIST_STATUS_SUCCESS =
  'membership/GET_MEMBERSHIP_WAITLIST_STATUS_SUCCESS';
export const GET_MEMBERSHIP_WAITLIST_STATUS_FAILURE =
  'membership/GET_MEMBERSHIP_WAITLIST_STATUS_FAILURE';

export const GET_MEMBERSHIP_STATUS_REQUEST = 'membership/GET_MEMBERSHIP_STATUS_REQUEST';
export const GET_MEMBERSHIP_STATUS_SUCCESS = 'membership/GET_MEMBERSHIP_STATUS_SUCCESS';
export const GET_MEMBERSHIP_STATUS_FAILURE = 'membership/GET_MEMBERSHIP_STATUS_FAILURE';

export const POST_MEMBERSHIP_STATUS_REQUEST = 'membership/POST_MEMBERSHIP_STATUS_REQUEST';
export const POST_MEMBERSHIP_STATUS_SUCCESS = 'membership/POST_MEMBERSHIP_STATUS_SUCCESS';
export const POST_MEMBERSHIP_STATUS_FAILURE = 'membership/POST_MEMBERSHIP_STATUS_FAILURE';

export const CREATE_MEMBERSHIP_REQUEST = 'membership/CREATE_MEMBERSHIP_REQUEST';
export const CREATE_MEMBERSHIP_SUCCESS = 'membership/CREATE_MEMBERSHIP_SUCCESS';
export const CREATE_MEMBERSHIP_FAILURE = 'membership/CREATE_MEMBERSHIP_FAILURE';

export const CREATE_MEMBERSHIP_IDV_REQUEST = 'membership/CREATE_MEMBERSHIP_IDV_REQUEST';
export const CREATE_MEMBERSHIP_IDV_SUCCESS = 'membership/CREATE_MEMBERSHIP_IDV_SUCCESS';
export const CREATE_MEMBERSHIP_IDV_FAILURE = 'membership/CREATE_MEMBERSHIP_IDV_FAILURE';

export const CREATE_MEMBERSHIP_CREDIT_CHECK_REQUEST =
  'membership/CREATE_MEMBERSHIP_CREDIT_CHECK_REQUEST';
export const CREATE_MEMBERSHIP_CREDIT_CHECK_SUCCESS =
  'membership/CREATE_MEMBERSHIP_CREDIT_CHECK_SUCCESS';
export const CREATE_MEMBERSHIP_CREDIT_CHECK_FAILURE =
  'membership/CREATE_MEMBERSHIP_CREDIT_CHECK_FAILURE';

export const CONFIRM_MEMBERSHIP_REQUEST = 'membership/CONFIRM_MEMBERSHIP_REQUEST';
export const CONFIRM_MEMBERSHIP_SUCCESS = 'membership/CONFIRM_MEMBERSHIP_SUCCESS';
export const CONFIRM_MEMBERSHIP_FAILURE = 'membership/CONFIRM_MEMBERSHIP_FAILURE';

export const GET_MEMBERSHIP_BILLING_CHECKOUT_URL_REQUEST =
  'membership/GET_MEMBERSHIP_BILLING_CHECKOUT_URL_REQUEST';
export const GET_MEMBERSHIP_BILLING_CHECKOUT_URL_SUCCESS =
  'membership/GET_MEMBERSHIP_BILLING_CHECKOUT_URL_SUCCESS';
export const GET_MEMBERSHIP_BILLING_CHECKOUT_URL_FAILURE =
  'membership/GET_MEMBERSHIP_BILLING_CHECKOUT_URL_FAILURE';

export const CLEAR_MEMBERSHIP_CHECKOUT_BILLING_URL =
  'membership/CLEAR_MEMBERSHIP_CHECKOUT_BILLING_URL';

export const GET_MEMBERSHIP_BILLING_STATUS_REQUEST =
  'membership/GET_MEMBERSHIP_BILLING_STATUS_REQUEST';
export const GET_MEMBERSHIP_BILLING_STATUS_SUCCESS =
  'membership/GET_MEMBERSHIP_BILLING_STATUS_SUCCESS';
export const GET_MEMBERSHIP_BILLING_STATUS_FAILURE =
  'membership/GET_MEMBERSHIP_BILLING_STATUS_FAILURE';

export const NOTIFY_MEMBERSHIP_SIGNUP_BILLING_TIMEOUT_SUCCESS =
  'membership/NOTIFY_MEMBERSHIP_SIGNUP_BILLING_TIMEOUT_SUCCESS';
export const NOTIFY_MEMBERSHIP_SIGNUP_BILLING_TIMEOUT_FAILURE =
  'membership/NOTIFY_MEMBERSHIP_SIGNUP_BILLING_TIMEOUT_FAILURE';

export const CANCEL_MEMBERSHIP_REQUEST = 'membership/CANCEL_MEMBERSHIP_REQUEST';
export const CANCEL_MEMBERSHIP_SUCCESS = 'membership/CANCEL_MEMBERSHIP_SUCCESS';
export const CANCEL_MEMBERSHIP_FAILURE = 'membership/CANCEL_MEMBERSHIP_FAILURE';

export const RESUME_MEMBERSHIP_REQUEST = 'membership/RESUME_MEMBERSHIP_REQUEST';
export const RESUME_MEMBERSHIP_SUCCESS = 'membership/RESUME_MEMBERSHIP_SUCCESS';
export const RESUME_MEMBERSHIP_FAILURE = 'membership/RESUME_MEMBERSHIP_FAILURE';

export const REFUND_MEMBERSHIP_REQUEST = 'membership/REFUND_MEMBERSHIP_REQUEST';
export const REFUND_MEMBERSHIP_SUCCESS = 'membership/REFUND_MEMBERSHIP_SUCCESS';
export const REFUND_MEMBERSHIP_FAILURE = 'membership/REFUND_MEMBERSHIP_FAILURE';

export const BYPASS_CANCEL_MEMBERSHIP_REQUEST = 'membership/BYPASS_CANCEL_MEMBERSHIP_REQUEST';
export const BYPASS_CANCEL_MEMBERSHIP_SUCCESS = 'membership/BYPASS_CANCEL_MEMBERSHIP_SUCCESS';
export const BYPASS_CANCEL_MEMBERSHIP_FAILURE = 'membership/BYPASS_CANCEL_MEMBERSHIP_FAILURE';

export const GET_INVOICES_REQUEST = 'membership/GET_INVOICES_REQUEST';
export const GET_INVOICES_SUCCESS = 'membership/GET_INVOICES_SUCCESS';
export const GET_INVOICES_FAILURE = 'membership/GET_INVOICES_FAILURE';

export const GET_SUBSCRIPTION_CHANGE_PAYMENT_URL_REQUEST =
  'membership/GET_SUBSCRIPTION_CHANGE_PAYMENT_URL_REQUEST';
export const GET_SUBSCRIPTION_CHANGE_PAYMENT_URL_SUCCESS =
  'membership/GET_SUBSCRIPTION_CHANGE_PAYMENT_URL_SUCCESS';
export const GET_SUBSCRIPTION_CHANGE_PAYMENT_URL_FAILURE =
  'membership/GET_SUBSCRIPTION_CHANGE_PAYMENT_URL_FAILURE';

export const GET_PAY_INVOICE_URL_REQUEST = 'membership/GET_PAY_INVOICE_URL_REQUEST';
export const GET_PAY_INVOICE_URL_SUCCESS = 'membership/GET_PAY_INVOICE_URL_SUCCESS';
export const GET_PAY_INVOICE_URL_FAILURE = 'membership/GET_PAY_INVOICE_URL_FAILURE';

/** An empty reply brings no data. */
type Answer<Data> = Success<Data | null>;

declare module '#/core/state/actions' {
  interface ActionFields {
    [GET_MEMBERSHIP_WAITLIST_STATUS_REQUEST]: NoFields;
    [GET_MEMBERSHIP_WAITLIST_STATUS_SUCCESS]: Answer<{ inWaitlist: boolean }>;
    [GET_MEMBERSHIP_WAITLIST_STATUS_FAILURE]: Failure;
    [GET_MEMBERSHIP_STATUS_REQUEST]: NoFields;
    [GET_MEMBERSHIP_STATUS_SUCCESS]: Answer<MembershipStatusResponse>;
    [GET_MEMBERSHIP_STATUS_FAILURE]: Failure;
    [POST_MEMBERSHIP_STATUS_REQUEST]: { statusRequest: { original_transaction_id: string } };
    [POST_MEMBERSHIP_STATUS_SUCCESS]: Answer<StatusChangeAnswer>;
    [POST_MEMBERSHIP_STATUS_FAILURE]: Failure;
    [CREATE_MEMBERSHIP_REQUEST]: { data: { last4Ssn?: string } };
    [CREATE_MEMBERSHIP_SUCCESS]: NoFields;
    [CREATE_MEMBERSHIP_FAILURE]: { errorCode: MembershipFailureCode };
    [CREATE_MEMBERSHIP_IDV_REQUEST]: { idvDetails: MembershipIdentityDetails };
    [CREATE_MEMBERSHIP_IDV_SUCCESS]: Answer<{ verified?: boolean }>;
    [CREATE_MEMBERSHIP_IDV_FAILURE]: Failure;
    [CREATE_MEMBERSHIP_CREDIT_CHECK_REQUEST]: { creditCheckDetails: MembershipApplicantDetails };
    [CREATE_MEMBERSHIP_CREDIT_CHECK_SUCCESS]: Answer<StatusChangeAnswer>;
    [CREATE_MEMBERSHIP_CREDIT_CHECK_FAILURE]: Failure;
    [CONFIRM_MEMBERSHIP_REQUEST]: NoFields;
    [CONFIRM_MEMBERSHIP_SUCCESS]: Answer<StatusChangeAnswer>;
    [CONFIRM_MEMBERSHIP_FAILURE]: Failure;
    [GET_MEMBERSHIP_BILLING_CHECKOUT_URL_REQUEST]: NoFields;
    [GET_MEMBERSHIP_BILLING_CHECKOUT_URL_SUCCESS]: Answer<CheckoutUrlAnswer>;
    [GET_MEMBERSHIP_BILLING_CHECKOUT_URL_FAILURE]: Failure;
    [CLEAR_MEMBERSHIP_CHECKOUT_BILLING_URL]: NoFields;
    [GET_MEMBERSHIP_BILLING_STATUS_REQUEST]: { referenceId: string };
    [GET_MEMBERSHIP_BILLING_STATUS_SUCCESS]: Answer<StatusChangeAnswer>;
    [GET_MEMBERSHIP_BILLING_STATUS_FAILURE]: Failure;
    [NOTIFY_MEMBERSHIP_SIGNUP_BILLING_TIMEOUT_SUCCESS]: Answer<StatusChangeAnswer>;
    [NOTIFY_MEMBERSHIP_SIGNUP_BILLING_TIMEOUT_FAILURE]: Failure;
    [CANCEL_MEMBERSHIP_REQUEST]: NoFields;
    [CANCEL_MEMBERSHIP_SUCCESS]: Answer<CancellationAnswer>;
    [CANCEL_MEMBERSHIP_FAILURE]: Failure;
    [RESUME_MEMBERSHIP_REQUEST]: NoFields;
    [RESUME_MEMBERSHIP_SUCCESS]: Answer<StatusChangeAnswer>;
    [RESUME_MEMBERSHIP_FAILURE]: Failure;
    [REFUND_MEMBERSHIP_REQUEST]: NoFields;
    [REFUND_MEMBERSHIP_SUCCESS]: Success;
    [REFUND_MEMBERSHIP_FAILURE]: Failure;
    [BYPASS_CANCEL_MEMBERSHIP_REQUEST]: NoFields;
    [BYPASS_CANCEL_MEMBERSHIP_SUCCESS]: Answer<StatusChangeAnswer>;
    [BYPASS_CANCEL_MEMBERSHIP_FAILURE]: Failure;
    [GET_INVOICES_REQUEST]: NoFields;
    [GET_INVOICES_SUCCESS]: Answer<InvoicesAnswer>;
    [GET_INVOICES_FAILURE]: Failure;
    [GET_SUBSCRIPTION_CHANGE_PAYMENT_URL_REQUEST]: NoFields;
    [GET_SUBSCRIPTION_CHANGE_PAYMENT_URL_SUCCESS]: Answer<PageAnswer>;
    [GET_SUBSCRIPTION_CHANGE_PAYMENT_URL_FAILURE]: Failure;
    [GET_PAY_INVOICE_URL_REQUEST]: NoFields;
    [GET_PAY_INVOICE_URL_SUCCESS]: Answer<PageAnswer>;
    [GET_PAY_INVOICE_URL_FAILURE]: Failure;
  }
}

export const getMembershipWaitlistStatus = () => action(GET_MEMBERSHIP_WAITLIST_STATUS_REQUEST);

export const getMembershipStatus = () => action(GET_MEMBERSHIP_STATUS_REQUEST);

export const postMembershipStatus = (statusRequest: { original_transaction_id: string }) =>
  action(POST_MEMBERSHIP_STATUS_REQUEST, { statusRequest });

export const createMembershipRequest = (data: { last4Ssn?: string }) =>
  action(CREATE_MEMBERSHIP_REQUEST, { data });
export const createMembershipSuccess = () => action(CREATE_MEMBERSHIP_SUCCESS);
export const createMembershipFailure = (errorCode: MembershipFailureCode) =>
  action(CREATE_MEMBERSHIP_FAILURE, { errorCode });

export const createMembershipIDVRequest = (idvDetails: MembershipIdentityDetails) =>
  action(CREATE_MEMBERSHIP_IDV_REQUEST, { idvDetails });

export const createMembershipCreditCheckRequest = (
  creditCheckDetails: MembershipApplicantDetails,
) => action(CREATE_MEMBERSHIP_CREDIT_CHECK_REQUEST, { creditCheckDetails });

export const confirmMembership = () => action(CONFIRM_MEMBERSHIP_REQUEST);

export const getMembershipCheckoutBillingUrl = () =>
  action(GET_MEMBERSHIP_BILLING_CHECKOUT_URL_REQUEST);
export const clearMembershipCheckoutBillingUrl = () =>
  action(CLEAR_MEMBERSHIP_CHECKOUT_BILLING_URL);

export const getMembershipBillingStatus = (referenceId: string) =>
  action(GET_MEMBERSHIP_BILLING_STATUS_REQUEST, { referenceId });

export const cancelMembership = () => action(CANCEL_MEMBERSHIP_REQUEST);
export const resumeMembership = () => action(RESUME_MEMBERSHIP_REQUEST);
export const refundMembership = () => action(REFUND_MEMBERSHIP_REQUEST);
export const bypassCancelMembership = () => action(BYPASS_CANCEL_MEMBERSHIP_REQUEST);

export const fetchInvoices = () => action(GET_INVOICES_REQUEST);
export const fetchSubscriptionChangePaymentUrl = () =>
  action(GET_SUBSCRIPTION_CHANGE_PAYMENT_URL_REQUEST);
export const fetchPayInvoiceUrl = () => action(GET_PAY_INVOICE_URL_REQUEST);
