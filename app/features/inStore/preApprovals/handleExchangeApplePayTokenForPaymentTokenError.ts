import { t } from '#/core/i18n/I18n';

const TEXTS = 'preApprovals.reducer.errors.EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE';

const MESSAGES: Partial<Record<string, string>> = { PREPAID: 'prepaid', LUMORA: 'lumora' };

/** Why the card behind a wallet payment was refused. */
export const handleExchangeApplePayTokenForPaymentTokenError = (cardType?: string) => ({
  key: cardType,
  message: t(`${TEXTS}.message.${MESSAGES[cardType ?? ''] ?? 'default'}`),
  label: t(`${TEXTS}.label`),
});
