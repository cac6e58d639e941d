import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import {
  getIsProductDisplaySalePercentEnabled,
  getShopRecentlyViewedItemsEnabled,
} from '#/core/featureFlags/selectors';
import { useAppDispatch, useAppSelector, useAppStore } from '#/core/state/hooks';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { getFavoriteProduct } from '#/features/shopping/favorites/selectors';
import { trackFavoriteProduct } from '#/features/shopping/favorites/trackFavoriteProduct';
import { useWebViewAffiliateCookie } from '#/features/shopping/inAppBrowser/useWebViewAffiliateCookie';
import { getHttpCorrelationId, getSearchQuery } from '#/features/shopping/search/selectors';
import { getStoreItems } from '#/features/shopping/stores/selectors';
import { getProductSearchPrecursor } from '../selectors';
import { isOnSale } from './cardFacts';
import { toggleProductFavorite } from './toggleProductFavorite';
import { describeProduct, trackAndOpenURL } from './trackAndOpenURL';
import type { CardProduct, ProductPlacement } from './types';

/** The search's state is read when it is needed: following it would redraw every card at every key. */
export const useProductCard = (
  product: CardProduct,
  placement: ProductPlacement,
  wishlistId?: string,
) => {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const { manageAffiliateCookie } = useWebViewAffiliateCookie();
  const favorite = useAppSelector(getFavoriteProduct(product));
  const isFavorite = Boolean(favorite);

  const open = () => {
    const state = store.getState();
    trackAndOpenURL({
      ...placement,
      product,
      productPrecursorActionKind: getProductSearchPrecursor(state),
      countryCode: getCountryCode(state),
      httpCorrelationId: getHttpCorrelationId(state),
      searchQuery: getSearchQuery(state),
      isFavorite,
      isProductOnSale: isOnSale(product),
      productDisplaySalePercentEnabled: getIsProductDisplaySalePercentEnabled(state),
      shopRecentlyViewedItemsEnabled: getShopRecentlyViewedItemsEnabled(state),
      dispatch,
      manageAffiliateCookie,
    });
  };

  const toggleFavorite = () => {
    toggleProductFavorite(product, favorite, wishlistId, dispatch);
    const state = store.getState();
    trackFavoriteProduct({
      ...placement,
      ...describeProduct(product),
      eventType: isFavorite ? 'unfavorite' : 'favorite',
      httpCorrelationId: getHttpCorrelationId(state),
      price: product.price,
      shopUrl: getStoreItems(state)[product.storeId ?? '']?.storeUrl,
    });
  };

  const trackMissingImage = () => {
    const state = store.getState();
    amplitudeClient.logEventWithProps(analyticsEventNames.SHOPDIRECTORY_PRODUCT_MISSING_IMAGE, {
      ...describeProduct(product),
      mainImage: product.mainImage,
      categoryName: placement.categoryName,
      categoryId: placement.categoryId,
      position: placement.position,
      collectionName: placement.collectionName,
      collectionId: placement.collectionId,
      collectionSource: placement.collectionSource,
      context: placement.context,
      pageSlug: placement.pageSlug,
      pageTitle: placement.pageTitle,
      httpCorrelationId: getHttpCorrelationId(state),
      country: getCountryCode(state),
      isFavorite,
      query: getSearchQuery(state),
    });
  };

  return { isFavorite, open, toggleFavorite, trackMissingImage };
};
