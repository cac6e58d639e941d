import { isIOS } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import type { RootState } from '#/core/state/types';
import { getPreferredPaymentMethod } from '#/features/paying/cards/getPreferredPaymentMethod';
import { getIsPreApprovalActive } from '../selectors';

export type PayTextKey = 'lumoraCard' | 'ios' | 'iOSCardActive';

/** With wallet pay the first press only activates the card. */
export const getPayTextKey = (state: RootState): PayTextKey => {
  if (!isIOS) return 'lumoraCard';
  return getPreferredPaymentMethod(state) === 'APPLE_PAY' && !getIsPreApprovalActive(state)
    ? 'ios'
    : 'iOSCardActive';
};

export const payButtonText = (key: PayTextKey, activeLMCardName: string) =>
  t(`POS.card.inStore.payButton.text.${key}`, { activeLMCardName });
