import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { showToast } from '#/core/sharedComponents/toast/actions';
import type { AppAction } from '#/core/state/actions';
import { addFavoriteRequest, removeFavoriteRequest } from '#/features/shopping/favorites/actions';
import { PRODUCT_FAVORITE } from '#/features/shopping/favorites/constants';
import type { FavoriteRecord } from '#/features/shopping/favorites/types';
import {
  addProductFavoriteRequest,
  deleteProductFavoriteRequest,
} from '#/features/shopping/favorites/wishlists/productFavoriteRequests';
import type { CardProduct } from './types';

const offerWishlist = (product: CardProduct) =>
  showToast({
    // Without an id of its own, the toast of the product before would count as this one.
    id: `favoriteProductAdded-${product.id}`,
    content: t('favorites.wishlists.favoriteProductAdded'),
    type: 'DEFAULT',
    ctaText: t('favorites.wishlists.addToList'),
    onCtaPress: () => {
      amplitudeClient.logEvent('Favorite - Add to list - Click');
      NavigationService.navigate('addFavoriteToWishlistBottomSheet', {
        type: PRODUCT_FAVORITE,
        entity: product,
      });
    },
  });

export const toggleProductFavorite = (
  product: CardProduct,
  favorite: FavoriteRecord | undefined,
  wishlistId: string | undefined,
  dispatch: (action: AppAction) => unknown,
) => {
  if (favorite?.collectionId) deleteProductFavoriteRequest(favorite, dispatch);
  else if (favorite) dispatch(removeFavoriteRequest(favorite));
  else if (wishlistId) addProductFavoriteRequest(wishlistId, product, dispatch);
  else {
    dispatch(addFavoriteRequest(product, PRODUCT_FAVORITE));
    dispatch(offerWishlist(product));
  }
};
