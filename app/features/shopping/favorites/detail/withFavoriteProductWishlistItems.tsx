import { type ComponentType, useMemo } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ownEntry } from '#/core/helpers/ownEntry';
import { I18n } from '#/core/i18n/I18n';
import { mobileApiProxyClient } from '#/core/requests/kestro/clients/mobileApiProxyClient';
import { useKestro } from '#/core/requests/kestro/useKestro';
import { KestroLoadingErrorContainer } from '#/core/sharedComponents/containers/KestroLoadingErrorContainer';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getStoreItems } from '#/features/shopping/stores/selectors';
import { productFavoriteFromResponse } from '../fromResponse';
import { type FavoriteProduct, productFromFavorite } from '../productFromFavorite';
import { HeaderRow } from './FavoritesProductWishlistsHeader';

interface WishlistParams {
  listId: string;
  listName: string;
  /** A link gives it as text. */
  isDefault?: boolean | string;
}

export type WishlistProps = WishlistParams & { cachedProducts: FavoriteProduct[] };

/** Draws a screen once the products of its list are there. Until then, and on a failure, there is the way back. */
export const withFavoriteProductWishlistItems = (Screen: ComponentType<WishlistProps>) =>
  function WithFavoriteProductWishlistItems(params: WishlistParams) {
    const { listId } = params;
    const { top } = useSafeAreaInsets();
    const stores = useAppSelector(getStoreItems);
    const { data, error } = useKestro(mobileApiProxyClient.getFavoriteProductWishlistItems, [], {
      listId,
      locale: I18n.currentLocale(),
    });
    const products = useMemo(
      () =>
        data?.data.data.map(item =>
          productFromFavorite(
            productFavoriteFromResponse(item),
            ownEntry(stores, item.entity.shopId),
          ),
        ),
      [data, stores],
    );

    return (
      <View style={[s.flx_i, s.bg_white, { paddingTop: top }]}>
        {products && !error ? null : <HeaderRow />}
        <KestroLoadingErrorContainer
          data={products}
          error={error}
          render={cachedProducts => (
            <Screen key={listId} {...params} cachedProducts={cachedProducts} />
          )}
        />
      </View>
    );
  };
