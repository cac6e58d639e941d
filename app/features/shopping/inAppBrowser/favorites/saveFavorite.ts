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
import { getStoreByStoreId } from '#/features/shopping/stores/selectors';
import { gzipInBase64 } from '../page/pageHtml';

/** A store of the feed has no record among the directory's, and the request needs only its id. */
export const saveStore = (storeId: string) => {
  const { dispatch, getState } = getStore();
  const store = getStoreByStoreId(storeId)(getState()) ?? { id: storeId };
  dispatch(addFavoriteRequest(store, SHOP_FAVORITE, storeAddedToast()));
};

export const savePage = (shopId: string, url: string, markup: string) => {
  const { dispatch } = getStore();
  const html = gzipInBase64(markup);
  const thanks = productAddedToast(url, {
    type: 'HTML',
    entity: { shopId, url, type: PRODUCT_FAVORITE, html },
  });
  dispatch(addFavoriteFromUrlRequest(shopId, PRODUCT_FAVORITE, url, html, thanks));
};
