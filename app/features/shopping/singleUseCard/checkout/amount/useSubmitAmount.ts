import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { analyticsTracker } from '#/core/analytics/facade';
import { useIsMounted } from '#/core/helpers/useIsMounted';
import { NavigationService } from '#/core/navigation/NavigationService';
import { mobileApiProxyClient } from '#/core/requests/kestro/clients/mobileApiProxyClient';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { adjustCard } from '../../changeCard';
import { getAnalyticsEventForError, handleCardFailure } from '../../errors';
import { refreshBrowserSilently, updateBrowserCard } from '../../refreshBrowserSilently';
import type { SingleUseCardTokens } from '../../types';
import { useGenerateRequestBody } from '../../useGenerateRequestBody';
import { useGhostCardAnalyticsLogger } from '../../useGhostCardAnalyticsLogger';
import type { PurchaseAmountParams } from './types';
import type { PurchaseAmount } from './usePurchaseAmount';

/** Creates a card for the amount, or changes the existing one to it. */
export const useSubmitAmount = (
  { merchant, lastSeenCart, scrapedDetail, existingCheckout }: PurchaseAmountParams,
  { requested: requestedAmount, suggested, cartAmount }: PurchaseAmount,
) => {
  const navigation = useNavigation();
  const isMounted = useIsMounted();
  const generateBody = useGenerateRequestBody(merchant);
  const logEvent = useGhostCardAnalyticsLogger({ merchant });
  const [failure, setFailure] = useState<string>();
  const isOnShow = () => isMounted() && navigation.isFocused();

  const create = async () => {
    const body = generateBody(lastSeenCart, requestedAmount, scrapedDetail);
    const usingSuggestedAmount = suggested?.amount === requestedAmount.amount;
    const sent = mobileApiProxyClient.createSingleUseCard({
      ...body,
      userInput: { usingSuggestedAmount, usingUserOverrideAmount: !usingSuggestedAmount },
    });
    logEvent('Entered Amount');
    const { token, singleUseCardToken, redirectCheckoutUrl } = (await sent).data;
    // A checkout that nobody approves runs out by itself.
    if (!isOnShow()) return;
    NavigationService.navigate('portalRedirectWebView', {
      ...body.merchant,
      redirectCheckoutUrl,
      token,
      singleUseCardToken,
      requestedAmount,
      merchant,
    });
    analyticsTracker.trackEvent('single_use_payment_create_checkout', {
      merchantName: merchant.name,
    });
  };

  const adjust = async (tokens: SingleUseCardTokens) => {
    const adjustedCheckoutAmount = await adjustCard(tokens, requestedAmount);
    logEvent('Adjusted Custom Amount', { requestedAmount, adjustedCheckoutAmount });
    const result = {
      virtualCardAmount: adjustedCheckoutAmount,
      customSuccessMessageI18nId:
        Number(adjustedCheckoutAmount.amount) >= Number(cartAmount)
          ? 'ghostCard.browser.toast.adjust.success'
          : 'ghostCard.browser.toast.adjust.warnTooLow',
    };
    if (isOnShow()) refreshBrowserSilently(result, true);
    else updateBrowserCard(tokens.token, result, true);
  };

  const [submit, isSubmitting] = useActOnce(async () => {
    Keyboard.dismiss();
    setFailure(undefined);
    try {
      await (existingCheckout ? adjust(existingCheckout) : create());
    } catch (error) {
      setFailure(handleCardFailure(error, existingCheckout ? 'adjust' : 'create'));
      const event = getAnalyticsEventForError(error);
      if (event) logEvent(event);
    }
  });

  return { submit, isSubmitting, failure, clearFailure: () => setFailure(undefined) };
};
