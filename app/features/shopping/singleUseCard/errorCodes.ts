export const MESSAGE_CODES = {
  checkout_amount_too_low: 'checkout_amount_too_low',
  checkout_amount_too_high: 'checkout_amount_too_high',
  too_many_requests: 'too_many_requests',
  empty_cart_contents: 'empty_cart_contents',
  unsupported_payment_type: 'unsupported_payment_type',
  unsupported_currency: 'unsupported_currency',
  unauthorized: 'unauthorized',
  precondition_failed: 'precondition_failed',
  conflict: 'conflict',
} as const;

export type MessageCode = keyof typeof MESSAGE_CODES;

export const DEFAULT_ERROR_TEXT = 'defaultError.defaultErrorMessage';

export const ERROR_ANALYTICS_EVENTS: Partial<Record<MessageCode, string>> = {
  checkout_amount_too_low: 'Min Purchase Amount Error',
  checkout_amount_too_high: 'Balance Exceeded Error',
  too_many_requests: 'Too many cards generated error',
  empty_cart_contents: 'No Cart Error',
};

/** The two codes that it lacks come with a message of the back-end's own. */
export const ERROR_TRANSLATION_MAP: Partial<Record<MessageCode, string>> = {
  too_many_requests: 'ghostCard.createCard.errors.tooManyRequests',
  empty_cart_contents: 'ghostCard.createCard.errors.emptyCartContents',
  unsupported_payment_type: 'ghostCard.createCard.errors.unsupportedPaymentType',
  unsupported_currency: 'ghostCard.createCard.errors.unsupportedCurrency',
  unauthorized: DEFAULT_ERROR_TEXT,
  precondition_failed: DEFAULT_ERROR_TEXT,
  conflict: DEFAULT_ERROR_TEXT,
};
