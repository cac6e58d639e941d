import type { ReactNode } from 'react';
import {
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

import { ChevronIcon } from '#/core/icons/ChevronIcon';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { LMText } from '../text/LMText';

interface Props {
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  subtitle?: string;
  subtitleLines?: number;
  onPress?: () => void;
  disabled?: boolean;
  /** Drawn at the right end, in place of the chevron. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const doNothing = () => {};

export const LMProfileRow = ({
  title,
  titleStyle,
  subtitle,
  subtitleLines = 1,
  onPress,
  disabled = false,
  children,
  style,
}: Props) => {
  const frame = {
    style: [s.flx_row, s.aic, s.bw3, s.b__gray80, s.br4, s.pa3, style],
    testID: `profileRow:${title}`,
  };
  const content = (
    <>
      <View style={s.flx_i}>
        <LMText style={[s.f7, s.gray40, titleStyle]}>{title}</LMText>
        {subtitle ? (
          <LMText numberOfLines={subtitleLines} style={[s.f5, s.black]}>
            {subtitle}
          </LMText>
        ) : null}
      </View>
      {disabled ? null : (
        <View style={s.ml2}>
          {children ?? <ChevronIcon color={palette.gray80} size={0.9 * sizes.h1} />}
        </View>
      )}
    </>
  );
  // Inside a button, a screen reader wouldn't reach a switch.
  if (!onPress) return <View {...frame}>{content}</View>;
  return (
    <TouchableOpacity
      {...frame}
      accessibilityRole="button"
      aria-disabled={disabled}
      activeOpacity={disabled ? 1 : 0.2}
      onPress={disabled ? doNothing : onPress}
    >
      {content}
    </TouchableOpacity>
  );
};
