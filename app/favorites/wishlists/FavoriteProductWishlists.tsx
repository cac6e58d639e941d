import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { FlatList, type StyleProp, type ViewStyle } from 'react-native';

import { useEffectEvent } from '../../helpers/useEffectEvent';
import { I18n } from '../../i18n/I18n';
import { NavigationService } from '../../navigation/NavigationService';
import { mobileApiProxyClient } from '../../requests/kestro/clients/mobileApiProxyClient';
import { useKestro } from '../../requests/kestro/useKestro';
import { KestroLoadingErrorContainer } from '../../sharedComponents/containers/KestroLoadingErrorContainer';
import { LMLoadFailure } from '../../sharedComponents/containers/LMLoadFailure';
import { s } from '../../styles/tachyons';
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
