import { getStore } from '#/core/state/storeHolder';
import {
  addFavoriteFromUrlRequest,
  addFavoriteRequest,
} from '#/features/shopping/favorites/actions';
import { PRODUCT_FAVORITE, SHOP_FAVORITE } from '#/features/shopping/favorites/constants';
import {
  productAddedToast,
  storeAddedToast,
} from '#/features/shopping/favorites/favoriteAddedToasts';
import { untilConsumerChanges } from '#/features/shopping/favorites/wishlists/untilConsumerChanges';
import { getStoreByStoreId } from '#/features/shopping/stores/selectors';
import { gzipInBase64 } from '../page/pageHtml';

/** A store of the feed has no record among the directory's, and the request needs only its id. */
export const saveStore = (storeId: string) => {
  const { dispatch, getState } = getStore();
  const store = getStoreByStoreId(storeId)(getState()) ?? { id: storeId };
  dispatch(addFavoriteRequest(store, SHOP_FAVORITE, storeAddedToast()));
};

export const savePage = async (shopId: string, url: string, markup: string) => {
  const send = untilConsumerChanges(getStore().dispatch);
  const html = await gzipInBase64(markup);
  const thanks = productAddedToast(url, {
    type: 'HTML',
    entity: { shopId, url, type: PRODUCT_FAVORITE, html },
  });
  send(addFavoriteFromUrlRequest(shopId, PRODUCT_FAVORITE, url, html, thanks));
};
