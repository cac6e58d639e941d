import type { MoneyText } from '#/core/i18n/money';
import { isCartAmountPositive, isCartEmpty } from './formFill/ghostCardFillrUtils';
import type { ScrapedCart } from './formFill/types';
import type { GhostCardMerchantConfig } from './merchant';

/** Whether the card should be raised to the suggested amount. */
export const isEligibleForAdjust = (
  cardAmount?: MoneyText | null,
  suggestedAmount?: MoneyText | null,
  isAdjustEnabled = false,
) => {
  const card = Number(cardAmount?.amount);
  const suggested = Number(suggestedAmount?.amount);
  return isAdjustEnabled && card !== 0 && suggested !== 0 && card < suggested;
};

export const isEligibleForCheckout = (
  cart?: ScrapedCart | null,
  config?: GhostCardMerchantConfig,
) => isCartAmountPositive(cart) && (!!config?.emptyCartCheckoutAllowed || !isCartEmpty(cart));
