import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { showToast } from '#/core/sharedComponents/toast/actions';
import { getStore } from '#/core/state/storeHolder';
import {
  addFavoriteFromUrlRequest,
  addFavoriteRequest,
} from '#/features/shopping/favorites/actions';
import { PRODUCT_FAVORITE, SHOP_FAVORITE } from '#/features/shopping/favorites/constants';
import { getStoreByStoreId } from '#/features/shopping/stores/selectors';
import { gzipInBase64 } from '../page/pageHtml';

/** A store of the feed has no record among the directory's, and the request needs only its id. */
export const saveStore = (storeId: string) => {
  const { dispatch, getState } = getStore();
  const store = getStoreByStoreId(storeId)(getState()) ?? { id: storeId };
  dispatch(addFavoriteRequest(store, SHOP_FAVORITE));
  dispatch(showToast({ type: 'DEFAULT', content: t('favorites.wishlists.favoriteStoreAdded') }));
};

export const savePage = (shopId: string, url: string, markup: string) => {
  const { dispatch } = getStore();
  const html = gzipInBase64(markup);
  dispatch(addFavoriteFromUrlRequest(shopId, PRODUCT_FAVORITE, url, html));
  dispatch(
    showToast({
      // Without an id of its own, the toast of the page before would count as this one.
      id: `favoriteProductAdded-${url}`,
      type: 'DEFAULT',
      content: t('favorites.wishlists.favoriteProductAdded'),
      ctaText: t('favorites.wishlists.addToList'),
      onCtaPress: () => {
        amplitudeClient.logEvent('Favorite - Add to list - Click');
        NavigationService.navigate('addFavoriteToWishlistBottomSheet', {
          type: 'HTML',
          entity: { shopId, url, type: PRODUCT_FAVORITE, html },
        });
      },
    }),
  );
};
