import { useEffect } from 'react';

import { handlePostCheckoutAds } from '../../ads/postCheckout/handlePostCheckoutAds';
import { getPersonalizedAdsEnabledAndOptin } from '../../consumer/preferenceSelectors';
import { getIsADeniedMerchantOnPostCheckoutAdsInStore } from '../../featureFlags/merchantSelectors';
import { getPostCheckoutAdsInStoreEnabled } from '../../featureFlags/selectors';
import { getOrderItemById } from '../../orders/selectors';
import { useAppSelector } from '../../state/hooks';
import type { ApprovedOrder } from '../types';

/** Opens the offers at once, and tells them the merchant when the order has loaded. */
export const usePostCheckoutAds = ({ orderId, merchantName }: Partial<ApprovedOrder>) => {
  const merchantId = useAppSelector(state => getOrderItemById(state, orderId)?.merchantInfo?.id);
  const isDue = useAppSelector(
    state =>
      getPostCheckoutAdsInStoreEnabled(state) &&
      !getIsADeniedMerchantOnPostCheckoutAdsInStore(merchantId ?? 0)(state) &&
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
