import { useEffect } from 'react';

import { getIsADeniedMerchantOnPostCheckoutAdsInStore } from '#/core/featureFlags/merchantSelectors';
import { getPostCheckoutAdsInStoreEnabled } from '#/core/featureFlags/selectors';
import { useAppSelector } from '#/core/state/hooks';
import { getPersonalizedAdsEnabledAndOptin } from '#/features/account/consumer/preferenceSelectors';
import { getOrderItemById } from '#/features/paying/orders/selectors';
import { handlePostCheckoutAds } from '#/features/shopping/ads/postCheckout/handlePostCheckoutAds';
import type { ApprovedOrder } from '../types';

/** Opens the offers once the order has loaded: it alone names the merchant, who may want none. */
export const usePostCheckoutAds = ({ orderId, merchantName }: Partial<ApprovedOrder>) => {
  const merchantId = useAppSelector(state => getOrderItemById(state, orderId)?.merchantInfo?.id);
  const isDue = useAppSelector(
    state =>
      merchantId !== undefined &&
      getPostCheckoutAdsInStoreEnabled(state) &&
      !getIsADeniedMerchantOnPostCheckoutAdsInStore(merchantId)(state) &&
      getPersonalizedAdsEnabledAndOptin(state),
  );

  useEffect(() => {
    if (!isDue) return;
    handlePostCheckoutAds({
      url: '',
      merchantId,
      isProduct: false,
      isSingleUseCardStore: false,
      context: 'instore',
      orderId,
      merchantName,
    });
  }, [isDue, merchantId, merchantName, orderId]);
};
