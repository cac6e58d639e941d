/** As the back-end sends them, capital letters included. */
export const MEMBERSHIP_STATUS = {
  INELIGIBLE: 'ineligible',
  INACTIVE: 'inactive',
  ACTIVE: 'active',
  ACTIVE_PENDING_CONFIRMATION: 'active_pending_confirmation',
  PENDING_CANCELLATION: 'pending_cancellation',
  USER_CANCELLED: 'user_cancelled',
  PAYMENT_OVERDUE: 'payment_overdue',
  REFUNDED: 'refunded',
  ADMIN_CANCELLED: 'admin_cancelled',
  PENDING: 'Pending',
  ERROR: 'Error',
} as const;

/** Of the first fee. */
export const MEMBERSHIP_BILLING_STATUS = {
  SUCCESS: 'Success',
  PENDING: 'Pending',
  FAILED: 'Failed',
} as const;

export const MEMBERSHIP_CREDIT_STATUS = {
  PASS: 'PASS',
  FROZEN_CREDIT: 'FROZEN_CREDIT',
  FAIL: 'FAIL',
} as const;

export const InvoiceStatus = {
  UNPAID: 'unpaid',
  PAYMENT_PENDING: 'payment_pending',
  PAID: 'paid',
  REFUND_PENDING: 'refund_pending',
  REFUND_PROCESSED: 'refund_processed',
  REFUNDED: 'refunded',
} as const;

/** Why a sign-up ended. The first and the third are also part of text ids. */
export const MEMBERSHIP_FAILURE_CODES = {
  TRY_AGAIN: 'tryAgain',
  MAX_ATTEMPTS: 'maxAttempts',
  GENERIC: 'generic',
  CREDIT_CHECK_FAILED: 'creditCheckFailed',
  FROZEN_CREDIT: 'frozenCredit',
} as const;

/** Where a member in the United States disputes a transaction. */
export const DISPUTES_PHONE_NUMBER = '1-800-555-0142';

/** Where Americans have a freeze on their credit report lifted. */
export const CREDIT_BUREAU_PHONE_NUMBER = '1-800-555-0168';
