import { t } from '#/core/i18n/I18n';
import { showToast } from '#/core/sharedComponents/toast/actions';
import { TOAST_DURATION } from '#/core/sharedComponents/toast/types';

/** Stays until it is closed. */
export const unexpectedErrorToast = (onCtaPress?: () => void) =>
  showToast({
    type: 'FAILURE',
    duration: TOAST_DURATION.INDEFINITE,
    content: t('membership.error.generic.message'),
    ctaText: t('membership.error.generic.toastCTA'),
    onCtaPress,
  });

export const notProcessedToast = () =>
  showToast({ type: 'FAILURE', content: t('errors.default2') });
