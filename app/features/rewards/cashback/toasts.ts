import { t } from '#/core/i18n/I18n';
import { showToast } from '#/core/sharedComponents/toast/actions';
import type { ToastInput } from '#/core/sharedComponents/toast/types';

export const tell = (id: string, more?: ToastInput) => showToast({ ...more, content: t(id) });
export const tellSuccess = (id: string) => showToast({ content: t(id), type: 'SUCCESS' });
/** On the way to the card tab, where other screens may open by themselves. */
export const tellOffersReady = () =>
  tell('cashback.optIn.toast.success', { type: 'SUCCESS', isNews: true });
export const tellFailure = (id: string) => showToast({ content: t(id), type: 'FAILURE' });
