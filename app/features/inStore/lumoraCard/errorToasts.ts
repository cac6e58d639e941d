import { clearError } from '#/core/errors/actions';
import { isAndroid } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import { navigateToLumoraCard } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { showToast } from '#/core/sharedComponents/toast/actions';
import { TOAST_DURATION } from '#/core/sharedComponents/toast/types';
import { put, select } from '#/core/state/effects';
import { getStore } from '#/core/state/storeHolder';
import type { Saga } from '#/core/state/types';
import { getActiveLumoraCardName } from '#/features/rewards/membership/activeMemberSelectors';

/** The card's failures stay on show until they are dismissed. */
export const failureToast = (content: string, ctaText?: string, onCtaPress?: () => void) =>
  showToast({ type: 'FAILURE', duration: TOAST_DURATION.INDEFINITE, content, ctaText, onCtaPress });

export const tryLaterToast = (onCtaPress: () => void) =>
  failureToast(
    t('POS.card.lumoraCard.error.text'),
    t('POS.card.lumoraCard.error.label'),
    onCtaPress,
  );

export const clearErrors = () => void getStore().dispatch(clearError());

export function* cardNotFoundErrorToast(): Saga {
  const names = { activeLMCardName: yield* select(getActiveLumoraCardName) };
  const content = isAndroid
    ? t('POS.card.lumoraCard.notFoundError.message.android', names)
    : t('POS.card.lumoraCard.notFoundError.message.ios', names);
  yield* put(
    failureToast(content, t('POS.card.lumoraCard.notFoundError.label', names), () => {
      clearErrors();
      NavigationService.dispatch(navigateToLumoraCard());
    }),
  );
}
