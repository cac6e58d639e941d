export const MEMBERSHIP_STATUS = {
  INELIGIBLE: 'ineligible',
  INACTIVE: 'inactive',
  ACTIVE: 'active',
  PENDING_CANCELLATION: 'pending_cancellation',
  PAYMENT_OVERDUE: 'payment_overdue',
} as const;
