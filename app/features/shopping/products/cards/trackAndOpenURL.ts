import { amplitudeClient } from '#/core/analytics/facade';
import type { AppAction } from '#/core/state/actions';
import { PRODUCT_FAVORITE } from '#/features/shopping/favorites/constants';
import { saveShopItemViewed } from '#/features/shopping/search/actions';
import { openProductInBrowser } from '#/features/shopping/stores/opening/openShopPages';
import { randomUUID } from '#/platform/security/randomUUID';
import type { ProductSearchPrecursor } from '../types';
import type { CardProduct, ProductPlacement } from './types';

interface ProductPress extends ProductPlacement {
  product: CardProduct;
  productPrecursorActionKind?: ProductSearchPrecursor;
  countryCode: string;
  httpCorrelationId: string;
  searchQuery?: string;
  isFavorite?: boolean;
  isProductOnSale?: boolean;
  productDisplaySalePercentEnabled?: boolean;
  shopRecentlyViewedItemsEnabled: boolean;
  dispatch: (action: AppAction) => unknown;
  manageAffiliateCookie: (isAffiliate: boolean) => void;
}

/** How events name a product. */
export const describeProduct = (product: CardProduct) => ({
  merchantName: product.merchantName,
  merchantId: product.merchantId,
  productId: product.id,
  productName: product.name,
  storeId: product.storeId,
  productPrice: product.price,
  linkToMerchant: product.productUrl,
});

export const trackAndOpenURL = ({
  product,
  productPrecursorActionKind,
  countryCode,
  httpCorrelationId,
  searchQuery,
  isFavorite = false,
  isProductOnSale = false,
  productDisplaySalePercentEnabled = false,
  shopRecentlyViewedItemsEnabled,
  dispatch,
  manageAffiliateCookie,
  ...placement
}: ProductPress) => {
  if (shopRecentlyViewedItemsEnabled) dispatch(saveShopItemViewed(product, PRODUCT_FAVORITE));
  const sessionId = randomUUID();
  const isPaid = Boolean(product.affiliateNetwork);
  const followsSuggestion = productPrecursorActionKind === 'query-suggestion-click';
  amplitudeClient.logEventWithProps('ShopDirectory - Product - Click', {
    ...placement,
    ...describeProduct(product),
    httpCorrelationId,
    country: countryCode,
    isFavorite,
    isSponsored: product.isSponsored ?? false,
    context: followsSuggestion ? 'search-query-suggestion' : placement.context,
    query: searchQuery,
    isSingleUseCardStore: product.isSingleUseCardStore,
    paid: isPaid,
    adNetwork: product.affiliateNetwork,
    onSaleBadgeDisplayed: isProductOnSale && productDisplaySalePercentEnabled,
    iab_token: sessionId,
  });
  manageAffiliateCookie(isPaid);
  openProductInBrowser(product, isFavorite, placement.categoryName, sessionId);
};
