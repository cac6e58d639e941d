/** The back-end decides whether a payment can be moved. These of its refusals have a text of their own. */
const REASONS = [
  'change_payment_schedule_max_changes_on_order',
  'change_payment_schedule_merchant_blacklisted',
  'change_payment_schedule_restricted_payments',
  'change_payment_schedule_payment_overdue',
  'change_payment_schedule_max_changes_in_duration',
  'change_payment_schedule_too_close_to_due_date',
  'change_payment_schedule_account_too_new',
  'change_payment_schedule_account_hardship',
];

export const isKnownReason = (code?: string) => REASONS.some(reason => reason === code);
