import { isIOS } from '#/core/helpers/platform';
import type { PreferredPaymentMethod } from './types';

/** A consumer who prefers the iPhone's wallet pays by card on every other device. */
export const paymentMethodOnThisDevice = (method: PreferredPaymentMethod): PreferredPaymentMethod =>
  method === 'APPLE_PAY' && !isIOS ? 'CREDIT_CARD' : method;
