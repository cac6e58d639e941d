import { t } from '#/core/i18n/I18n';
import { handleExchangeApplePayTokenForPaymentTokenError } from './handleExchangeApplePayTokenForPaymentTokenError';
import { handleTokenizeCardError } from './handleTokenizeCardError';
import type { PreApprovalError } from './types';

const FLOW_TEXTS = 'POS.card.preApprovals.error.POS_CARD_PRE_APPROVAL_FLOW_FAILURE';

export const handleLumoraCardPreApprovalError = (key?: string | number): PreApprovalError => {
  const read = (part: 'text' | 'label') =>
    t(`${FLOW_TEXTS}.${key}.${part}`, {
      defaults: [{ scope: `${FLOW_TEXTS}.defaultError.${part}` }],
    });
  return { key, message: read('text'), label: read('label') };
};

const handleGetCurrentPreApprovalError = (key?: string | number): PreApprovalError => ({
  key,
  message: t('errors.default'),
});

const handleCancelPreApprovalError = (key?: string | number): PreApprovalError => ({
  key,
  message: t(`preApprovals.reducer.errors.CANCEL_PRE_APPROVAL_FAILURE.${key}`, {
    defaults: [{ scope: 'errors.default' }],
  }),
});

export const preApprovalsActionErrorMap = {
  PRE_APPROVAL_FLOW_FAILURE: handleLumoraCardPreApprovalError,
  GET_CURRENT_PRE_APPROVAL_FAILURE: handleGetCurrentPreApprovalError,
  CREATE_PRE_APPROVAL_FAILURE: handleLumoraCardPreApprovalError,
  CREATE_PRE_APPROVAL_SUMMARY_FAILURE: handleLumoraCardPreApprovalError,
  CARD_PRE_APPROVAL_FLOW_FAILURE: handleLumoraCardPreApprovalError,
  CANCEL_PRE_APPROVAL_FAILURE: handleCancelPreApprovalError,
  CANCEL_POS_CARD_PRE_APPROVAL_FAILURE: handleCancelPreApprovalError,
  TOKENIZE_CARD_FAILURE: handleTokenizeCardError,
  EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE:
    handleExchangeApplePayTokenForPaymentTokenError,
};
