import type { StyleProp, ViewStyle } from 'react-native';

import { LMButton } from '#/core/sharedComponents/buttons/LMButton';

interface Props {
  onPress: () => void;
  disabled?: boolean;
  editMode?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const CreateWishlistButton = ({ editMode = false, style, ...button }: Props) => (
  <LMButton
    {...button}
    I18nId={editMode ? 'favorites.wishlists.management.save' : 'favorites.wishlists.createList'}
    style={[{ borderRadius: 12 }, style]}
  />
);
