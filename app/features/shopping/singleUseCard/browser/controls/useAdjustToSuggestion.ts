import { useState } from 'react';

import type { MoneyText } from '#/core/i18n/money';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { adjustCard } from '../../changeCard';
import { getAnalyticsEventForError, handleCardFailure } from '../../errors';
import type { GhostCardMerchant } from '../../merchant';
import { updateBrowserCard } from '../../refreshBrowserSilently';
import type { SingleUseCardTokens } from '../../types';
import { useGhostCardAnalyticsLogger } from '../../useGhostCardAnalyticsLogger';

export const useAdjustToSuggestion = (
  merchant: GhostCardMerchant,
  virtualCardAmount: MoneyText,
  onAdjusted: () => void,
) => {
  const logEvent = useGhostCardAnalyticsLogger({ merchant });
  const [errorMessage, setErrorMessage] = useState<string>();

  const [adjust, isBusy] = useActOnce(
    async (tokens: SingleUseCardTokens, suggestedCardAmount: MoneyText) => {
      setErrorMessage(undefined);
      try {
        const adjustedCheckoutAmount = await adjustCard(tokens, suggestedCardAmount);
        onAdjusted();
        logEvent('Adjust Card Amount', {
          virtualCardAmount,
          suggestedCardAmount,
          adjustedCheckoutAmount,
        });
        const result = {
          virtualCardAmount: adjustedCheckoutAmount,
          customSuccessMessageI18nId: 'ghostCard.browser.toast.adjust.success',
        };
        updateBrowserCard(tokens.token, result, true);
      } catch (error) {
        setErrorMessage(handleCardFailure(error, 'adjust'));
        const event = getAnalyticsEventForError(error);
        if (event) logEvent(event);
      }
    },
  );

  return { adjust, isBusy, errorMessage };
};
