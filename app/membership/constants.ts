export const MEMBERSHIP_STATUS = {
  INELIGIBLE: 'ineligible',
  INACTIVE: 'inactive',
  ACTIVE: 'active',
  ACTIVE_PENDING_CONFIRMATION: 'active_pending_confirmation',
  PENDING_CANCELLATION: 'pending_cancellation',
  PAYMENT_OVERDUE: 'payment_overdue',
} as const;

/** Where a member in the United States disputes a transaction. */
export const DISPUTES_PHONE_NUMBER = '1-800-555-0142';
