import { useLayoutEffect, useRef, useState } from 'react';

import { getGhostCardUpdateUsingAdjust } from '#/core/featureFlags/selectors';
import type { MoneyText } from '#/core/i18n/money';
import { mobileApiProxyClient } from '#/core/requests/kestro/clients/mobileApiProxyClient';
import { useAppSelector } from '#/core/state/hooks';
import { isEligibleForAdjust } from '../cartRules';
import { recordErrorToSentry } from '../errors';
import type { ScrapedCart, ScrapedDetail, VirtualCard } from '../formFill/types';
import type { GhostCardBrowserParams } from '../types';
import { useGenerateRequestBody } from '../useGenerateRequestBody';
import { useGetCurrency } from '../useGetCurrency';
import type { CardLogger } from './types';
import { useCancelOnRestricted } from './useCancelOnRestricted';

type Analysis = Awaited<ReturnType<typeof mobileApiProxyClient.analyzeSingleUseCard>>['data'];

interface Suggestion {
  card?: VirtualCard | null;
  amount?: MoneyText;
}

/** Asks what a changed cart means for the live card: a larger amount, or its end. */
export const useCartAnalysis = (params: GhostCardBrowserParams, logEvent: CardLogger) => {
  const { merchant, virtualCard, virtualCardAmount } = params;
  const updateUsingAdjustEnabled = useAppSelector(getGhostCardUpdateUsingAdjust);
  const generateBody = useGenerateRequestBody(merchant);
  const getCurrency = useGetCurrency();
  const cancelCard = useCancelOnRestricted(params);
  const [suggestion, setSuggestion] = useState<Suggestion>({});

  const heldCard = useRef(virtualCard);
  useLayoutEffect(() => {
    heldCard.current = virtualCard;
    return () => {
      heldCard.current = null;
    };
  }, [virtualCard]);

  const handleAnalyzeResponseOnCartUpdate = (analysis: Analysis) => {
    // A late answer says nothing about a newer card, and a browser that was left cancels nothing.
    if (heldCard.current !== virtualCard) return;
    if (analysis.restrictedItems?.length) {
      heldCard.current = null;
      setSuggestion({});
      logEvent('Restricted Cart Items Update');
      cancelCard(analysis.restrictedItems);
      return;
    }
    const { suggestedCheckoutAmount } = analysis.suggestedCheckoutDetails;
    if (isEligibleForAdjust(virtualCardAmount, suggestedCheckoutAmount, updateUsingAdjustEnabled)) {
      logEvent('Suggest Card Amount', {
        virtualCardAmount,
        suggestedCheckoutAmount,
        updateUsingAdjustEnabled,
      });
      setSuggestion({ card: virtualCard, amount: suggestedCheckoutAmount });
    } else {
      setSuggestion({});
    }
  };

  const analyze = async (cart: ScrapedCart, scrapedDetail: ScrapedDetail) => {
    const amount = { amount: String(cart.total / 100), currency: getCurrency(cart.currency) };
    try {
      const body = generateBody(cart, amount, scrapedDetail);
      handleAnalyzeResponseOnCartUpdate(
        (await mobileApiProxyClient.analyzeSingleUseCard(body)).data,
      );
    } catch (error) {
      recordErrorToSentry(error, 'analyze');
    }
  };

  return {
    analyze,
    suggestedCardAmount: suggestion.card === virtualCard ? suggestion.amount : undefined,
  };
};
