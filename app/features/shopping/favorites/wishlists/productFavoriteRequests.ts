import { getStore } from '#/core/state/storeHolder';
import { addProductFavoriteCache, removeFavoriteCache } from '../actions';
import { getFavoriteProduct } from '../selectors';
import { showFavoriteFailure } from '../showFavoriteFailure';
import type { FavoriteRecord } from '../types';
import { type Send, untilConsumerChanges } from './untilConsumerChanges';
import { addToWishlist, removeFromWishlist } from './wishlistCalls';

export const addProductFavoriteRequest = (
  listId: string,
  product: { id: string | number },
  dispatch: Send,
) => {
  const send = untilConsumerChanges(dispatch);
  addToWishlist(listId, { id: String(product.id) }).then(
    favorite => send(addProductFavoriteCache(favorite)),
    error => send(showFavoriteFailure(error)),
  );
};

/** For a favourite with a `collectionId`; any other goes by `removeFavoriteRequest`. */
export const deleteProductFavoriteRequest = (favorite: FavoriteRecord, dispatch: Send) => {
  const send = untilConsumerChanges(dispatch);
  send(removeFavoriteCache(favorite));
  removeFromWishlist(favorite.collectionId ?? '', String(favorite.entity.id)).then(
    () => {
      // A list that was read meanwhile has brought it back. One that was added since is newer.
      const held = getFavoriteProduct(favorite.entity)(getStore().getState());
      if (held?.createdAt === favorite.createdAt) send(removeFavoriteCache(favorite));
    },
    error => {
      send(showFavoriteFailure(error));
      send(addProductFavoriteCache(favorite));
    },
  );
};
