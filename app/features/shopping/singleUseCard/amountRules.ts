import { t } from '#/core/i18n/I18n';
import { formatMoney, type Money, type MoneyText } from '#/core/i18n/money';
import type { MerchantLimit } from './types';

/** The back-end sets the merchant's limit: `useConfigSingleUseCard.ts`. */
export const isValidPurchaseAmount = (amount: number, balance: Money, limit: MerchantLimit) =>
  amount <= balance.amount && amount < limit.max && amount > limit.min;

/** What is no number has no message, and isn't valid either. */
export const getValidationErrorMessage = (
  amount: number,
  balance: Money,
  { min, max, currency }: MerchantLimit,
  merchantName: string,
) => {
  const naming = (limit: number) => ({
    merchantName,
    amount: formatMoney({ amount: limit, currency }),
  });
  if (balance.amount <= 0 && amount) {
    return t('ghostCard.createCard.errors.amountTooHigh.creditZero');
  }
  if (amount > balance.amount) return t('ghostCard.createCard.errors.amountTooHigh.credit');
  if (amount <= min) return t('ghostCard.createCard.errors.amountTooLow', naming(min));
  if (amount >= max) return t('ghostCard.createCard.errors.amountTooHigh.merchant', naming(max));
  return undefined;
};

export const getTaxShippingMessage = (
  requestedAmount: string,
  cartAmount: string,
  suggestedAmount?: MoneyText,
) => {
  const suggested = Number(suggestedAmount?.amount);
  return suggested > Number(cartAmount) && suggested === Number(requestedAmount)
    ? t('ghostCard.createCard.shippingAndTaxInstruction.included')
    : t('ghostCard.createCard.shippingAndTaxInstruction.excluded');
};
