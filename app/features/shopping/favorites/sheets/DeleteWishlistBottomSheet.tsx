import { useRef } from 'react';
import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { resetToFavorites } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { isOnShow } from '#/core/navigation/presence';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import type { LMBottomSheetHandle } from '#/core/sharedComponents/sheets/LMBottomSheet';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { showToast } from '#/core/sharedComponents/toast/actions';
import { useAppDispatch } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { deleteWishlist } from '../wishlists/wishlistCalls';
import { FavoritesSheet, type SheetRouteProps } from './FavoritesSheet';
import { ofList } from './ofList';
import { useOnlyOnce } from './useOnlyOnce';

interface Props extends SheetRouteProps {
  listId: string;
  listName: string;
  /** Of the manage sheet's content, which this sheet covers. */
  height?: number;
  closeManageWishlistSheet?: () => void;
}

export const DeleteWishlistBottomSheet = ({
  navigation,
  listId,
  listName,
  height = 0,
  closeManageWishlistSheet,
}: Props) => {
  const dispatch = useAppDispatch();
  const sheet = useRef<LMBottomSheetHandle>(null);

  const [remove, isDeleting] = useOnlyOnce(() => {
    deleteWishlist(listId).then(
      () => {
        // The favourites screen still has a row for the list.
        if (isOnShow(ofList(listId), 'favorites')) NavigationService.dispatch(resetToFavorites());
      },
      () => {
        const content = t('favorites.wishlists.errors.deleteListGeneric');
        dispatch(showToast({ type: 'FAILURE', content }));
        sheet.current?.closeBottomSheet();
      },
    );
  });

  return (
    <FavoritesSheet
      ref={sheet}
      navigation={navigation}
      title={t('favorites.wishlists.management.deleteListTitle', { listName })}
      titleLines={2}
      onClose={closeManageWishlistSheet}
    >
      <View style={[s.jcsb, { minHeight: height }]}>
        <LMText I18nId="favorites.wishlists.management.deleteListWarning" style={s.mv3} />
        <LMButton
          I18nId="favorites.wishlists.management.deleteListButton"
          disabled={isDeleting}
          onPress={remove}
          textStyle={s.white}
          style={[
            isDeleting ? [s.bg_midGray, s.b__midGray] : [s.bg_accessory5, s.b__accessory5],
            { borderRadius: 12 },
          ]}
        />
      </View>
    </FavoritesSheet>
  );
};
