import type { PaymentConfirmation } from '../../answers';
import type { PaymentScheduleValue } from '../../paymentTypes';
import type { OrderId } from '../../types';

export type PaymentMethodName = 'APPLE_PAY' | 'TINDLE_PAY' | 'CREDIT_CARD' | 'ACH_BANK_ACCOUNT';

/** What a flow tells of its payment when it ends. */
export interface Payment {
  orderId: OrderId;
  paymentMethod: PaymentMethodName;
  amountType: 'NEXT' | 'TOTAL' | 'CUSTOM';
  /** Absent where a whole plan is paid off. */
  paymentSchedule?: PaymentScheduleValue;
}

/** The back-end accepted the payment, with or without anything to say. */
export interface Accepted {
  data: PaymentConfirmation;
}
