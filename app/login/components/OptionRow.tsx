/*
 * Draws a pressable row with a label and, at its end, either a chevron or a spinner. It holds no
 * state: the parent decides what is busy and what is disabled.
 */
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';

import { ChevronIconThin } from '../../icons/ChevronIconThin';
import { LMActivityIndicator } from '../../sharedComponents/buttons/LMActivityIndicator';
import { LMText } from '../../sharedComponents/text/LMText';
import { palette } from '../../styles/palette';
import { s } from '../../styles/tachyons';

interface Props {
  label: string;
  accessibilityLabel: string;
  /**
   * Independent of isBusy, which only swaps the chevron for the spinner. A row that must not be
   * pressed while busy needs both.
   */
  disabled: boolean;
  isBusy?: boolean;
  onPress: () => void;
  /**
   * Applied last, so it can override the row's own padding and minimum height.
   */
  style?: StyleProp<ViewStyle>;
}

export const OptionRow = ({
  label,
  accessibilityLabel,
  disabled,
  isBusy = false,
  onPress,
  style,
}: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={accessibilityLabel}
    disabled={disabled}
    onPress={onPress}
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
