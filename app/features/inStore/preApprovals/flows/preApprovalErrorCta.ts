import { PRE_APPROVAL_ERROR_ACTIONS as CODES } from '#/core/constants/payments';
import { remedyFor } from '../remedies';

export const preApprovalErrorCta = remedyFor(
  {
    orders: [CODES.MAX_ACTIVE_ORDERS_REACHED, CODES.OVERDUE_PAYMENTS, CODES.INVALID_AMOUNT],
    paymentList: [
      CODES.CARD_NOT_ENABLED,
      CODES.UNSUPPORTED_CARD_ISSUER,
      CODES.UNSUPPORTED_CARD_TYPE,
      CODES.CARD_EXPIRY,
      CODES.EXCESSIVE_LATE_FEE_NUMBER,
      // Kinds of card behind a wallet
      'LUMORA',
      'PREPAID',
    ],
    cardTab: [CODES.TIMEOUT_ERROR],
  },
  'helpCentre',
);
