import { useRef, useState } from 'react';

import { analyticsTracker } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { closeScreens } from '#/core/navigation/presence';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { removeToast } from '#/core/sharedComponents/toast/actions';
import { TOAST_DURATION, type ToastInput } from '#/core/sharedComponents/toast/types';
import { useAppDispatch } from '#/core/state/hooks';
import { cancelCard } from '../changeCard';
import { handleCardFailure } from '../errors';
import type { GhostCardMerchant } from '../merchant';
import {
  browserHoldsCard,
  refreshBrowserSilently,
  updateBrowserCard,
} from '../refreshBrowserSilently';
import { showCardToast } from '../showCardToast';
import type { GhostCardResult, SingleUseCardTokens } from '../types';
import { useGhostCardAnalyticsLogger } from '../useGhostCardAnalyticsLogger';

const NO_CARD = { virtualCard: undefined, virtualCardAmount: undefined, tokens: undefined };

/** One toast at a time tells how a cancel went: an older one would hide the newer. */
const TOAST_ID = 'ghostCardCancel';

export const useCancelCard = (merchant: GhostCardMerchant, tokens: SingleUseCardTokens) => {
  const dispatch = useAppDispatch();
  const logEvent = useGhostCardAnalyticsLogger({ merchant, transactionToken: tokens.token });
  const [isCancelled, setIsCancelled] = useState(false);
  const hasLeft = useRef(false);

  const tell = (toast: ToastInput) =>
    showCardToast({
      id: TOAST_ID,
      duration: TOAST_DURATION.INDEFINITE,
      ctaText: t('ghostCard.cancel.toast.dismiss'),
      ...toast,
    });

  /** After a start the card has no browser. */
  const leave = (result: GhostCardResult) => {
    if (browserHoldsCard(tokens.token)) refreshBrowserSilently(result);
    else closeScreens('ghostCardCancelScreen');
  };

  const succeed = () => {
    setIsCancelled(true);
    if (hasLeft.current) updateBrowserCard(tokens.token, NO_CARD);
    dispatch(removeToast(TOAST_ID));
    tell({
      type: 'SUCCESS',
      content: t('ghostCard.cancel.toast.success'),
      onCtaPress: () => leave({ virtualCard: null }),
    });
    logEvent('Cancel Purchase Successful Message');
    analyticsTracker.trackEvent('single_use_payment_cancel_card', { merchantName: merchant.name });
  };

  const [cancel, isCancelling] = useActOnce(() => {
    dispatch(removeToast(TOAST_ID));
    const sent = cancelCard(tokens);
    logEvent('Cancel Purchase Confirm Click');
    return sent.then(succeed, (error: unknown) =>
      tell({
        type: 'FAILURE',
        content: handleCardFailure(error, 'cancel', t('ghostCard.cancel.toast.error')),
      }),
    );
  });

  const close = () => {
    hasLeft.current = true;
    leave(isCancelled ? NO_CARD : {});
  };

  return { cancel, close, isCancelling, isCancelled };
};
