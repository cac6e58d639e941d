import { ownEntry } from '#/core/helpers/ownEntry';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { showToast } from '#/core/sharedComponents/toast/actions';
import { getStore } from '#/core/state/storeHolder';
import { updateProductFavorite } from '#/features/shopping/products/actions';
import { getStoreItems } from '#/features/shopping/stores/selectors';
import { addProductFavoriteCache, removeFavoriteRequest } from '../actions';
import { PRODUCT_FAVORITE } from '../constants';
import { productFromFavorite } from '../productFromFavorite';
import { getFavoriteProduct } from '../selectors';
import { showFavoriteFailure } from '../showFavoriteFailure';
import type { Wishlist } from '../types';
import { untilConsumerChanges } from '../wishlists/untilConsumerChanges';
import { addToWishlist, type ProductAttributes } from '../wishlists/wishlistCalls';

export interface NewFavorite {
  /** "PRODUCT" for a product of the directory, "HTML" or "URL" for a page of the in-app browser. */
  type: typeof PRODUCT_FAVORITE | 'HTML' | 'URL';
  entity: (ProductAttributes & { type?: string }) | null;
}

const isFromBrowser = ({ type }: NewFavorite) => type === 'HTML' || type === 'URL';

const attributesOf = (favorite: NewFavorite): ProductAttributes => {
  const { type, entity } = favorite;
  if (!entity) return {};
  if (isFromBrowser(favorite)) return entity;
  return type === PRODUCT_FAVORITE ? { id: entity.id } : {};
};

const showListCreated = ({ id, name, isDefault }: Wishlist) =>
  showToast({
    type: 'DEFAULT',
    content: t('favorites.wishlists.listCreated'),
    ctaText: t('favorites.wishlists.shopFavorites'),
    onCtaPress: () =>
      NavigationService.navigate('favoriteProductWishlistDetail', {
        listId: id,
        listName: name ?? '',
        isDefault,
      }),
  });

/** Takes what a heart has just put into the default list to a named one. Never rejects. */
export const moveFavoriteToList = async (asked: NewFavorite, list: Wishlist, isNewList = false) => {
  const store = getStore();
  const send = untilConsumerChanges(store.dispatch);
  try {
    const favorite = await addToWishlist(list.id, attributesOf(asked));
    const state = store.getState();
    // The request names no list, so the back-end takes the product out of the default one.
    if (getFavoriteProduct(favorite.entity)(state))
      send(removeFavoriteRequest(favorite, isFromBrowser(asked)));
    send(addProductFavoriteCache(favorite));
    if (!isFromBrowser(asked)) {
      const shop = ownEntry(getStoreItems(state), favorite.entity.shopId);
      send(updateProductFavorite(productFromFavorite(favorite, shop), favorite.collectionId));
    }
    if (isNewList) send(showListCreated(list));
  } catch (error) {
    send(showFavoriteFailure(error));
  }
};
