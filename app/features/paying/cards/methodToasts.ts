import { t } from '#/core/i18n/I18n';
import { showToast } from '#/core/sharedComponents/toast/actions';

export const preferredToast = (paymentMethod?: string | null) =>
  showToast({ type: 'SUCCESS', content: t('payments.toast.preferred-success', { paymentMethod }) });

export const removedToast = (paymentMethod?: string | null) =>
  showToast({ type: 'SUCCESS', content: t('payments.toast.remove-success', { paymentMethod }) });

export const failedToast = () =>
  showToast({ type: 'FAILURE', content: t('payments.toast.failed') });
