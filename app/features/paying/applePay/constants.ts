/** Whether the phone's own wallet can pay here. */
export const APPLE_PAY_NOT_AVAILABLE = 'notAvailable';
export const APPLE_PAY_AVAILABLE = 'available';
export const APPLE_PAY_AVAILABLE_NO_PAYMENT_METHOD = 'availableNoUsablePaymentMethod';

export type ApplePayAvailability =
  | typeof APPLE_PAY_NOT_AVAILABLE
  | typeof APPLE_PAY_AVAILABLE
  | typeof APPLE_PAY_AVAILABLE_NO_PAYMENT_METHOD;

/** What a wallet token is asked for. */
export const ApplePayTokenRequestPaymentType = {
  ORDER: 'ORDER',
  ORDER_PAYMENT_CHANGE: 'ORDER_PAYMENT_CHANGE',
} as const;
