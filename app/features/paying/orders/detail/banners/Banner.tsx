import type { ReactNode } from 'react';
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

export interface BannerProps {
  heading?: string;
  content: string;
  subcontent?: ReactNode;
  leftIcon: ReactNode;
  leftIconStyle?: StyleProp<ViewStyle>;
  rightIcon?: ReactNode;
  contentStyles?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  disabled?: boolean;
}

const iconBox: ViewStyle = { width: 40, height: 40 };

export const Banner = ({
  heading,
  content,
  subcontent,
  leftIcon,
  leftIconStyle,
  rightIcon,
  contentStyles,
  style,
  onPress,
  disabled,
}: BannerProps) => {
  const row = [s.flx_row, s.aic, s.pa3, style];
  const children = (
    <>
      <View aria-hidden style={[s.aic, s.jcc, s.of_hidden, iconBox, leftIconStyle]}>
        {leftIcon}
      </View>
      <View style={[s.flx_i, s.mh3, contentStyles]}>
        {heading ? <LMText style={[s.f6, s.b]}>{heading}</LMText> : null}
        <LMText style={[s.f6, s.gray40]}>{content}</LMText>
        {subcontent}
      </View>
      {rightIcon}
    </>
  );
  // A disabled touchable would hide the links and buttons inside it from screen readers.
  if (disabled || !onPress) return <View style={row}>{children}</View>;
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={row}>
      {children}
    </TouchableOpacity>
  );
};
