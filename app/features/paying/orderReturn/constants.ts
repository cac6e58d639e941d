// Why the next payment was not pushed back
export const GIFT_OR_TRAVEL_CARD = 'GIFT_OR_TRAVEL_CARD';
export const ORDER_PAID_OFF = 'ORDER_PAID_OFF';
export const OVERDUE_PAYMENT = 'OVERDUE_PAYMENT';
export const UPCOMING_PAYMENT_CLOSE_TO_DUE_DATE = 'UPCOMING_PAYMENT_CLOSE_TO_DUE_DATE';

export const RETURN_REASONS = [
  { value: 'PRODUCT_NOT_AS_DESCRIBED', labelId: 'orders.return.label.notAsDescribed' },
  { value: 'PRODUCT_NEVER_ARRIVED', labelId: 'orders.return.label.neverArrived' },
  { value: 'PRODUCT_WAS_FAULTY', labelId: 'orders.return.label.wasFaulty' },
  { value: 'CHANGE_OF_MIND', labelId: 'orders.return.label.changedMind' },
  { value: 'OTHER', labelId: 'orders.return.label.other' },
] as const;

export type ReturnReason = (typeof RETURN_REASONS)[number]['value'];
