/*
 * Builds the properties shared by the sheet's viewed and exit events, from the purchase and, where
 * it is known, the store in the state.
 */
import type { RootState } from '#/core/state/types';
import { getStoreItems } from '#/features/shopping/stores/selectors';
import type { PostCheckoutPurchase } from './types';

export const getOfferEventProperties = (state: RootState, purchase: PostCheckoutPurchase) => {
  const store = purchase.storeId ? getStoreItems(state)[purchase.storeId] : undefined;
  // A purchase without a storeId, or with one that is not loaded, falls back on its own merchant
  // name, and adNetwork is then undefined.
  const storeName = store?.name ?? purchase.merchantName;
  return {
    url: purchase.url,
    productId: purchase.productId,
    storeId: purchase.storeId,
    name: purchase.isProduct ? purchase.productName : storeName,
    'Major Category': purchase.categoryName,
    shopDirectoryMerchantName: storeName,
    shopDirectoryMerchantId: purchase.merchantId,
    adNetwork: store?.affiliateNetwork,
    roktgeneratedlocation: purchase.context,
    isSingleUseCardStore: purchase.isSingleUseCardStore,
    orderId: purchase.orderId,
  };
};
