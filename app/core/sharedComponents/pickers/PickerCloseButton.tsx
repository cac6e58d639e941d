import { Pressable } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { CloseIconThicker } from '#/core/icons/CloseIconThicker';
import { palette } from '#/core/styles/palette';
import { sizes } from '#/core/styles/tachyons';

export const PickerCloseButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={t('sharedComponents.close')}
    hitSlop={{ top: 5, right: 5, left: 5 }}
    onPress={onPress}
    style={{ marginRight: 1.17 * sizes.mr3 }}
  >
    <CloseIconThicker color={palette.black} />
  </Pressable>
);
