import type { ReactNode } from 'react';
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { s, sizes } from '#/core/styles/tachyons';
import { LMText } from '../text/LMText';

interface Props {
  headline?: string;
  message?: string;
  buttonText?: string;
  onPress?: () => void;
  image?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const pill: ViewStyle = { borderRadius: sizes.f7, paddingVertical: 1.5 * sizes.pa1 };

/** An invitation. All of the card can be pressed. No screen has one yet. */
export const LMOptInMessage = ({ headline, message, buttonText, onPress, image, style }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    onPress={onPress}
    style={[s.flx_row, s.aic, s.bg_white, s.pl3, style]}
  >
    <View style={[s.flx_i, s.aifs, s.mr1]}>
      <LMText style={[s.b, s.black, s.f5]}>{headline}</LMText>
      <LMText style={[s.f6, s.mb2]}>{message}</LMText>
      <TouchableOpacity onPress={onPress} style={[s.bg_black, s.ph3, pill]}>
        <LMText style={[s.white, s.b, s.f7]}>{buttonText}</LMText>
      </TouchableOpacity>
    </View>
    {image}
  </TouchableOpacity>
);
