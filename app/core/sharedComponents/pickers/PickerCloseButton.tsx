import { Pressable } from 'react-native';

import { CloseIconThicker } from '#/core/icons/CloseIconThicker';
import { palette } from '#/core/styles/palette';
import { sizes } from '#/core/styles/tachyons';

export const PickerCloseButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="Close button"
    hitSlop={{ top: 5, right: 5, left: 5 }}
    onPress={onPress}
    style={{ marginRight: 1.17 * sizes.mr3 }}
  >
    <CloseIconThicker color={palette.black} />
  </Pressable>
);
