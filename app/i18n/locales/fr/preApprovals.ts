/*
 * Holds the French pre-approval text, a single Apple Pay label.
 */
import type { LocaleTable } from '../LocaleTable';

export const preApprovals: LocaleTable = {
  paymentInfo: {
    applePay: 'Apple Pay',
  },
};
