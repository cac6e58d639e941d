import { isRefusal } from '#/core/errors/isRefusal';
import {
  INVALID_PAYMENT,
  isMethodRefused,
  OrderFailPaymentFlowError,
} from './OrderFailPaymentFlowError';

/** A confirmation got no clear answer: the money may have moved all the same. */
export class UnansweredPaymentError extends OrderFailPaymentFlowError {}

/** For a confirmation that failed. `ofMethod` stands in where the payment method is to blame. */
export const toConfirmError = (failure: unknown, ofMethod: unknown = INVALID_PAYMENT) =>
  isRefusal(failure)
    ? new OrderFailPaymentFlowError(isMethodRefused(failure) ? ofMethod : failure)
    : new UnansweredPaymentError(failure);
