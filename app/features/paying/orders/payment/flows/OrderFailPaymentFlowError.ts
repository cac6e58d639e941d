import { asApiError } from '#/core/errors/asApiError';
import { isRefusal } from '#/core/errors/isRefusal';

/** Thrown by a step of a payment. The flow reports it, once, at its end. */
export class OrderFailPaymentFlowError extends Error {
  constructor(
    /** What the failure modal takes its text from. */
    readonly error?: unknown,
    readonly hideError = false,
  ) {
    super('Order Payment Flow Error');
  }
}

export const INVALID_PAYMENT = { key: 'invalidPayment' };

const NOT_ABOUT_THE_METHOD = [401, 429];

export const isMethodRefused = (failure: unknown) => {
  const { error: status = 0, json } = asApiError(failure);
  return (
    isRefusal(failure) &&
    !NOT_ABOUT_THE_METHOD.includes(status) &&
    json?.errorCode !== 'no_outstanding_payments'
  );
};
