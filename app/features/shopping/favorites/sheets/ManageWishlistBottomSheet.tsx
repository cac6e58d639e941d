import { useRef, useState } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import type { LMBottomSheetHandle } from '#/core/sharedComponents/sheets/LMBottomSheet';
import { LMSeparator } from '#/core/sharedComponents/text/LMSeparator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { FavoritesSheet, type SheetRouteProps } from './FavoritesSheet';

const Row = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" onPress={onPress} style={s.pv3}>
    <LMText>{label}</LMText>
  </TouchableOpacity>
);

interface Props extends SheetRouteProps {
  listId: string;
  listName: string;
}

export const ManageWishlistBottomSheet = ({ navigation, listId, listName }: Props) => {
  const sheet = useRef<LMBottomSheetHandle>(null);
  const [height, setHeight] = useState(0);
  const close = () => sheet.current?.closeBottomSheet();
  const list = { listId, listName };

  const edit = () =>
    NavigationService.navigate('createWishlistBottomSheet', {
      ...list,
      editMode: true,
      closeManageWishlistSheet: close,
    });
  const remove = () =>
    NavigationService.navigate('deleteWishlistBottomSheet', {
      ...list,
      height,
      closeManageWishlistSheet: close,
    });

  return (
    <FavoritesSheet
      ref={sheet}
      navigation={navigation}
      title={t('favorites.wishlists.management.manageListTitle')}
    >
      <View onLayout={event => setHeight(event.nativeEvent.layout.height)}>
        <Row label={t('favorites.wishlists.management.edit')} onPress={edit} />
        <LMSeparator width="100%" height={1} color={palette.gray90} />
        <Row label={t('favorites.wishlists.management.delete')} onPress={remove} />
        <LMButton
          I18nId="favorites.wishlists.management.close"
          onPress={close}
          style={[s.mt3, { borderRadius: 12 }]}
        />
      </View>
    </FavoritesSheet>
  );
};
