import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { addFavoriteRequest, removeFavoriteRequest } from '#/features/shopping/favorites/actions';
import { SHOP_FAVORITE } from '#/features/shopping/favorites/constants';
import { storeAddedToast } from '#/features/shopping/favorites/favoriteAddedToasts';
import { getFavoriteStore } from '#/features/shopping/favorites/selectors';
import type { FeedStoreRecord } from '#/features/shopping/feed/types';
import { onFavoriteStorePress } from '../opening/storeEvents';
import type { StoreFacts } from '../opening/storeFacts';
import type { StoreRecord } from '../types';

export const useStoreHeart = (
  item: StoreRecord | FeedStoreRecord,
  store: StoreFacts,
  properties: Parameters<typeof onFavoriteStorePress>[2],
) => {
  const dispatch = useAppDispatch();
  const favorite = useAppSelector(getFavoriteStore(item));
  const onFavoritePressed = () => {
    dispatch(
      favorite
        ? removeFavoriteRequest(favorite)
        : addFavoriteRequest(item, SHOP_FAVORITE, storeAddedToast()),
    );
    onFavoriteStorePress(favorite ? 'unfavorite' : 'favorite', store, properties);
  };
  return { favorite: Boolean(favorite), itemName: store.name, onPress: onFavoritePressed };
};
