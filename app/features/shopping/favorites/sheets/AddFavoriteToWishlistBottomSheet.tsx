import { useRef } from 'react';
import { View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { useViewEvent } from '#/core/analytics/useViewEvent';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import type { LMBottomSheetHandle } from '#/core/sharedComponents/sheets/LMBottomSheet';
import { s } from '#/core/styles/tachyons';
import type { Wishlist } from '../types';
import { CreateWishlistButton } from '../wishlists/CreateWishlistButton';
import { FavoriteProductWishlists } from '../wishlists/FavoriteProductWishlists';
import { FavoritesSheet, type SheetRouteProps } from './FavoritesSheet';
import { moveFavoriteToList, type NewFavorite } from './moveFavoriteToList';
import { useOnlyOnce } from './useOnlyOnce';

export const AddFavoriteToWishlistBottomSheet = ({
  navigation,
  type,
  entity,
}: NewFavorite & SheetRouteProps) => {
  const sheet = useRef<LMBottomSheetHandle>(null);
  const close = () => sheet.current?.closeBottomSheet();
  useViewEvent('Favorite - ListDrawer - View');

  const [postTo, isPosting] = useOnlyOnce((list: Wishlist) => {
    void moveFavoriteToList({ type, entity }, list).then(close);
    amplitudeClient.logEventWithProps('Favorite - SelectList', { listName: list.name });
  });

  const onCreateWishlist = (list: Wishlist) => {
    amplitudeClient.logEventWithProps('Favorite - FinishList - Click', { listName: list.name });
    void moveFavoriteToList({ type, entity }, list, true);
    close();
  };

  return (
    <FavoritesSheet
      ref={sheet}
      navigation={navigation}
      title={t('favorites.wishlists.chooseAList')}
    >
      <View style={s.h5}>
        {isPosting ? (
          <View style={[s.flx_i, s.aic, s.jcc]}>
            <LMActivityIndicator />
          </View>
        ) : (
          <FavoriteProductWishlists
            onPressWishlist={list => (list.isDefault ? close() : postTo(list))}
          />
        )}
      </View>
      <CreateWishlistButton
        disabled={isPosting}
        onPress={() =>
          NavigationService.navigate('createWishlistBottomSheet', {
            onCreateWishlist,
            context: 'Snackbar',
          })
        }
        style={s.mt3}
      />
    </FavoritesSheet>
  );
};
