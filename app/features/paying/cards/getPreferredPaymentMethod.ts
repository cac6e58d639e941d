import type { RootState } from '#/core/state/types';
import { getIsApplePayPossibleAndUsable } from '#/features/paying/applePay/selectors';
import { isTindlePayAvailable } from '#/features/paying/tindlePay/selectors';

/** What pays in stores: a card, where the preferred kind is a bank account or can't be used now. */
export const getPreferredPaymentMethod = (state: RootState) => {
  const preferred = state.cards.preferredPaymentMethod;
  if (preferred === 'APPLE_PAY' && getIsApplePayPossibleAndUsable(state)) return 'APPLE_PAY';
  if (preferred === 'TINDLE_PAY' && isTindlePayAvailable(state)) return 'TINDLE_PAY';
  return 'CREDIT_CARD';
};
