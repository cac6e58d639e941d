import { useRef } from 'react';

import { getShouldSkipPostCheckoutAdsCardCheck } from '#/core/featureFlags/fieldSelectors';
import { getPostCheckoutAdsMerchant } from '#/core/featureFlags/merchantSelectors';
import { useAppStore } from '#/core/state/hooks';
import { getPersonalizedAdsEnabledAndOptin } from '#/features/account/consumer/preferenceSelectors';
import { handlePostCheckoutAds } from '#/features/shopping/ads/postCheckout/handlePostCheckoutAds';
import { compilePattern } from '#/features/shopping/inAppBrowser/page/compilePattern';
import type { GhostCardBrowserParams } from '../types';

const THROTTLE_MS = 30_000;

/** Gives what looks at each address, and opens the partner offers on the merchant's page of thanks. */
export const usePostCheckoutOffers = ({ merchant, virtualCard }: GhostCardBrowserParams) => {
  const store = useAppStore();
  const offeredAt = useRef(-Infinity);

  return (url: string) => {
    const state = store.getState();
    const { id: storeId = '', productId, productName, categoryName } = merchant;
    const regex = getPostCheckoutAdsMerchant(storeId)(state)?.regex;
    if (typeof regex !== 'string' || !regex || !compilePattern(regex)?.test(url)) return;
    if (!virtualCard && !getShouldSkipPostCheckoutAdsCardCheck(state)) return;
    if (!getPersonalizedAdsEnabledAndOptin(state)) return;
    if (Date.now() - offeredAt.current < THROTTLE_MS) return;
    offeredAt.current = Date.now();
    handlePostCheckoutAds({
      url,
      merchantId: Number(merchant.shopDirectoryMerchantId),
      storeId,
      productId,
      productName,
      isProduct: Boolean(productId),
      categoryName,
      isSingleUseCardStore: true,
    });
  };
};
