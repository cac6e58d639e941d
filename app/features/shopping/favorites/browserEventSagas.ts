import { ownEntry } from '#/core/helpers/ownEntry';
import type { Action } from '#/core/state/actions';
import { select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getStoreUrl } from '#/features/shopping/stores/getStoreUrl';
import { getStoreItems } from '#/features/shopping/stores/selectors';
import type { ADD_FAVORITE_FROM_URL_SUCCESS, REMOVE_FAVORITE_REQUEST } from './actions';
import { PRODUCT_FAVORITE } from './constants';
import { productFavoriteFromResponse } from './fromResponse';
import { trackFavoriteProduct } from './trackFavoriteProduct';
import type { FavoriteRecord } from './types';

function* describe({ entity }: FavoriteRecord) {
  const store = ownEntry(yield* select(getStoreItems), entity.shopId);
  return {
    productName: entity.name,
    linkToMerchant: store && getStoreUrl(store),
    merchantName: store?.name ?? 'unknown',
    merchantId: store?.merchantId ?? 0,
    context: 'in-app-browser',
    price: entity.price?.amount,
  };
}

export function* doTrackBrowserAdd({ data }: Action<typeof ADD_FAVORITE_FROM_URL_SUCCESS>): Saga {
  const { linkToMerchant = '', ...event } = yield* describe(productFavoriteFromResponse(data.data));
  trackFavoriteProduct({ ...event, linkToMerchant, eventType: 'favorite' });
}

export function* doTrackBrowserRemove({
  favorite,
  inAppBrowser,
}: Action<typeof REMOVE_FAVORITE_REQUEST>): Saga {
  if (favorite.type !== PRODUCT_FAVORITE || !inAppBrowser) return;
  trackFavoriteProduct({ ...(yield* describe(favorite)), eventType: 'unfavorite' });
}
