/*
 * Builds the toasts for bank accounts and payments. These functions only return an action, so
 * nothing shows until the caller dispatches it.
 */
import { t } from '../i18n/I18n';
import { showToast } from '../sharedComponents/toast/actions';
import { getBankAccountName } from './records';
import type { BankAccountRecord } from './types';

/**
 * The text can name the account through its paymentMethod placeholder.
 */
export const successToast = (textId: string, account: BankAccountRecord) =>
  showToast({
    type: 'SUCCESS',
    content: t(textId, { paymentMethod: getBankAccountName(account) }),
  });

export const failureToast = (textId = 'payments.toast.failed') =>
  showToast({ type: 'FAILURE', content: t(textId) });

export const paymentPendingToast = () =>
  showToast({ type: 'SUCCESS', content: t('orders.toast.paymentPending') });
