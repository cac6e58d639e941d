export const MEMBERSHIP_STATUS = {
  INELIGIBLE: 'ineligible',
  INACTIVE: 'inactive',
  ACTIVE: 'active',
  ACTIVE_PENDING_CONFIRMATION: 'active_pending_confirmation',
  PENDING_CANCELLATION: 'pending_cancellation',
  PAYMENT_OVERDUE: 'payment_overdue',
} as const;
