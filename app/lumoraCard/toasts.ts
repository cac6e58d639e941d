import { clearError } from '../errors/actions';
import { isAndroid } from '../helpers/platform';
import { t } from '../i18n/I18n';
import { getActiveLumoraCardName } from '../membership/activeMemberSelectors';
import { navigateToLumoraCard } from '../navigation/actions';
import { NavigationService } from '../navigation/NavigationService';
import { showToast } from '../sharedComponents/toast/actions';
import { TOAST_DURATION } from '../sharedComponents/toast/types';
import { put, select } from '../state/effects';
import { getStore } from '../state/storeHolder';
import type { Saga } from '../state/types';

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
