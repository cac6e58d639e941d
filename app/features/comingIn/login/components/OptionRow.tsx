import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';

import { ChevronIconThin } from '#/core/icons/ChevronIconThin';
import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

interface Props {
  label: string;
  testID: string;
  disabled: boolean;
  isBusy?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export const OptionRow = ({ label, testID, disabled, isBusy = false, onPress, style }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    disabled={disabled}
    onPress={onPress}
    testID={testID}
    style={[s.flx_row, s.aic, s.pa3, { minHeight: 60 }, style]}
  >
    <LMText style={[s.f5, s.b, s.flx_i]}>{label}</LMText>
    {isBusy ? (
      <LMActivityIndicator style={{ width: 24 }} />
    ) : (
      <ChevronIconThin color={palette.black} />
    )}
  </TouchableOpacity>
);
