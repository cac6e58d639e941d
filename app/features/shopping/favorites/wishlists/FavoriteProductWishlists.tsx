import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { FlatList, type StyleProp, type ViewStyle } from 'react-native';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { I18n } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { mobileApiProxyClient } from '#/core/requests/kestro/clients/mobileApiProxyClient';
import { useKestro } from '#/core/requests/kestro/useKestro';
import { KestroLoadingErrorContainer } from '#/core/sharedComponents/containers/KestroLoadingErrorContainer';
import { LMLoadFailure } from '#/core/sharedComponents/containers/LMLoadFailure';
import { s } from '#/core/styles/tachyons';
import type { Wishlist } from '../types';
import { CreateWishlistButton } from './CreateWishlistButton';
import { WishlistRow } from './WishlistRow';

interface Props {
  onPressWishlist?: (wishlist: Wishlist) => void;
  displayCreateButton?: boolean;
  style?: StyleProp<ViewStyle>;
}

const openCreateSheet = () =>
  NavigationService.navigate('createWishlistBottomSheet', { context: 'Favorites-home' });

export const FavoriteProductWishlists = ({
  onPressWishlist,
  displayCreateButton = false,
  style,
}: Props) => {
  const navigation = useNavigation();
  const { data, error, mutate } = useKestro(mobileApiProxyClient.getFavoriteProductLists, [], {
    locale: I18n.currentLocale(),
  });
  const reload = useEffectEvent(() => void mutate());
  useEffect(() => navigation.addListener('focus', () => reload()), [navigation]);

  return (
    <KestroLoadingErrorContainer
      data={data?.data.data}
      error={error}
      renderError={() => <LMLoadFailure onRetry={() => void mutate()} />}
      render={wishlists => (
        <FlatList
          data={wishlists}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <WishlistRow item={item} onPress={onPressWishlist} />}
          ListFooterComponent={
            displayCreateButton ? (
              <CreateWishlistButton onPress={openCreateSheet} style={s.mv3} />
            ) : null
          }
          style={style}
        />
      )}
    />
  );
};
