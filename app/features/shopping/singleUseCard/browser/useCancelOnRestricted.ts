import { t } from '#/core/i18n/I18n';
import { removeToast } from '#/core/sharedComponents/toast/actions';
import { TOAST_DURATION } from '#/core/sharedComponents/toast/types';
import { useAppDispatch } from '#/core/state/hooks';
import { cancelCard } from '../changeCard';
import { handleCardFailure } from '../errors';
import { refreshBrowserSilently, updateBrowserCard } from '../refreshBrowserSilently';
import { showCardToast } from '../showCardToast';
import type { GhostCardResult } from '../types';

const TOAST_ID = 'ghostCardRestricted';

/** The card is dropped at once. If the cancel fails it comes back, and the word that it was cancelled goes. */
export const useCancelOnRestricted = ({ tokens, virtualCard }: GhostCardResult) => {
  const dispatch = useAppDispatch();
  const tell = (content: string) => {
    dispatch(removeToast(TOAST_ID));
    showCardToast({
      id: TOAST_ID,
      content,
      type: 'FAILURE',
      duration: TOAST_DURATION.INDEFINITE,
      ctaText: t('ghostCard.browser.toast.dismiss'),
    });
  };

  return (names: string[]) => {
    tell(t('ghostCard.browser.toast.restrictedItems', { restrictedItems: names.join(', ') }));
    if (!tokens) return;
    cancelCard(tokens).catch((error: unknown) => {
      updateBrowserCard(tokens.token, { virtualCard });
      tell(handleCardFailure(error, 'cancel', t('ghostCard.cancel.toast.error')));
    });
    refreshBrowserSilently({ virtualCard: null });
  };
};
