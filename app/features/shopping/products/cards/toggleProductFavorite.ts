import type { AppAction } from '#/core/state/actions';
import { addFavoriteRequest, removeFavoriteRequest } from '#/features/shopping/favorites/actions';
import { PRODUCT_FAVORITE } from '#/features/shopping/favorites/constants';
import { productAddedToast } from '#/features/shopping/favorites/favoriteAddedToasts';
import type { FavoriteRecord } from '#/features/shopping/favorites/types';
import {
  addProductFavoriteRequest,
  deleteProductFavoriteRequest,
} from '#/features/shopping/favorites/wishlists/productFavoriteRequests';
import type { CardProduct } from './types';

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
    const thanks = productAddedToast(product.id, { type: PRODUCT_FAVORITE, entity: product });
    dispatch(addFavoriteRequest(product, PRODUCT_FAVORITE, thanks));
  }
};
