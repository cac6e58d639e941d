import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { ClearInputIcon } from '#/core/icons/ClearInputIcon';

interface Props {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export const ClearButton = ({ onPress, style }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={t('sharedComponents.clear')}
    hitSlop={10}
    onPress={onPress}
    style={style}
  >
    <ClearInputIcon />
  </Pressable>
);
