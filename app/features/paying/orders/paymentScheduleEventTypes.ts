const MERCHANT_REFUND = 'MERCHANT_REFUND';
const INSTALMENT_REFUND = 'INSTALMENT_REFUND';
const LATE_FEE_REFUND = 'LATE_FEE_REFUND';
const LUMORA_INSTALMENT_REFUND = 'LUMORA_INSTALMENT_REFUND';
const LUMORA_LATE_FEE_REFUND = 'LUMORA_LATE_FEE_REFUND';
const CARD_INSTALMENT_PAYMENT = 'CARD_INSTALMENT_PAYMENT';
const ACH_BANK_PAYMENT = 'ACH_BANK_PAYMENT';
const ACH_BANK_PAYMENT_PENDING = 'ACH_BANK_PAYMENT_PENDING';
export const TINDLE_INSTALLMENT_PAYMENT = 'TINDLE_INSTALLMENT_PAYMENT';
export const CARD_LATE_FEE_PAYMENT = 'CARD_LATE_FEE_PAYMENT';

/** Their amounts are shown with a sign. */
export const PaymentScheduleRefundEventTypesList: readonly string[] = [
  MERCHANT_REFUND,
  INSTALMENT_REFUND,
  LATE_FEE_REFUND,
  LUMORA_INSTALMENT_REFUND,
  LUMORA_LATE_FEE_REFUND,
];

/** Their descriptions end with a masked card or account number. */
export const PaymentSchedulePaymentEventTypesList: readonly string[] = [
  CARD_INSTALMENT_PAYMENT,
  ACH_BANK_PAYMENT,
  ACH_BANK_PAYMENT_PENDING,
];

const PAYMENTS = [
  ...PaymentSchedulePaymentEventTypesList,
  TINDLE_INSTALLMENT_PAYMENT,
  CARD_LATE_FEE_PAYMENT,
];

export const isPaymentSchedulePaymentEventType = (type: string) => PAYMENTS.includes(type);

export const isInstalmentRefundEvent = (type: string) => type === INSTALMENT_REFUND;
