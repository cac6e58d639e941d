import { useEffect, useRef, useState } from 'react';

import { analyticsTracker } from '#/core/analytics/facade';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import type { MoneyText } from '#/core/i18n/money';
import { isOpen } from '#/core/navigation/presence';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { cancelCard, confirmCard } from '../changeCard';
import { handleCardFailure, isRefused, recordErrorToSentry } from '../errors';
import { forgetCard, keepCard } from '../keptCard';
import type { GhostCardMerchant } from '../merchant';
import { refreshBrowserSilently } from '../refreshBrowserSilently';
import { showCardToast } from '../showCardToast';
import type { SingleUseCardTokens } from '../types';

export interface ConfirmParams {
  merchant: GhostCardMerchant;
  tokens: SingleUseCardTokens;
  requestedAmount: MoneyText;
}

/** Asks the stack: a screen that was closed stays mounted while it slides out. */
const isConfirming = ({ token }: SingleUseCardTokens) =>
  isOpen(
    ({ name, params }) =>
      name === 'ghostCardConfirmCheckout' && (params as ConfirmParams).tokens.token === token,
  );

/** Fetches the card that was approved on the portal, and hands it to the browser. */
export const useConfirmCard = ({ merchant, tokens, requestedAmount }: ConfirmParams) => {
  const [hasFailed, setHasFailed] = useState(false);
  // A card is handed out once: where the answer was lost, it may be live and nobody has its number.
  const mayBeLive = useRef(false);

  const giveUp = () => {
    if (mayBeLive.current) {
      cancelCard(tokens).catch((error: unknown) => recordErrorToSentry(error, 'cancel'));
    } else {
      void forgetCard(tokens);
    }
  };
  const close = () => {
    refreshBrowserSilently();
    giveUp();
  };

  const fetchCard = async () => {
    await keepCard(merchant, tokens);
    const card = await confirmCard(tokens);
    mayBeLive.current = true;
    // After a link or a sign-out, an open browser is another store's or somebody else's.
    if (!isConfirming(tokens)) {
      giveUp();
      return;
    }
    void keepCard(merchant, tokens, card);
    refreshBrowserSilently({
      virtualCard: card.paymentDetails.virtualCard,
      virtualCardAmount: requestedAmount,
      tokens,
      // These belonged to an earlier card.
      orderPlaced: undefined,
      updateVirtualCardAmount: undefined,
    });
    analyticsTracker.trackEvent('single_use_payment_confirm_checkout', {
      merchantName: merchant.name,
    });
  };

  const [confirm] = useActOnce(async () => {
    setHasFailed(false);
    try {
      await fetchCard();
    } catch (error) {
      const isGone = mayBeLive.current && isRefused(error);
      mayBeLive.current ||= !isRefused(error);
      const content = handleCardFailure(error, 'confirm');
      if (!isConfirming(tokens)) giveUp();
      else if (!isGone) setHasFailed(true);
      else {
        close();
        showCardToast({ type: 'FAILURE', content });
      }
    }
  });
  const confirmOnOpening = useEffectEvent(confirm);
  useEffect(() => confirmOnOpening(), []);

  return { confirm, close, hasFailed };
};
