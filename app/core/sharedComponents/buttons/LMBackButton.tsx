import { type StyleProp, type TextStyle, TouchableOpacity, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { BackIcon } from '#/core/icons/BackIcon';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { LMText } from '../text/LMText';

interface Props {
  onPress?: () => void;
  color?: string;
  /** Shown as it is, not translated. */
  text?: string;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

export const LMBackButton = ({
  onPress,
  color = palette.secondary,
  text = '',
  style,
  iconStyle,
  testID = 'backBtn',
}: Props) => {
  const textStyle: TextStyle = { color };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={text || t('sharedComponents.back')}
      onPress={onPress}
      style={[s.flx_row, s.aic, style]}
      testID={testID}
    >
      <BackIcon color={color} style={[s.ma3, iconStyle]} />
      {text ? <LMText style={[s.b, textStyle]}>{text}</LMText> : null}
    </TouchableOpacity>
  );
};
