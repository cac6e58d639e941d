import type { ReactNode } from 'react';
import {
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

import { s } from '#/core/styles/tachyons';
import { LMText } from '../text/LMText';

interface Props {
  title?: string;
  body?: string;
  children?: ReactNode;
  /** Which side of the words the children take. */
  childrenLeft?: boolean;
  /** The words' share of the bubble, beside children. */
  bodyRatio?: number;
  onPress?: () => void;
  accessibilityLabel?: string;
  testID?: string;
  triangleTop?: boolean;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  triangleContainerStyle?: StyleProp<ViewStyle>;
  triangleStyle?: StyleProp<ViewStyle>;
  titleTextStyle?: StyleProp<TextStyle>;
  bodyTextStyle?: StyleProp<TextStyle>;
}

const pointer: ViewStyle = {
  width: 20,
  height: 20,
  right: 40,
  transform: [{ rotate: '45deg' }],
};

export const LMToolTip = ({
  title,
  body,
  children,
  childrenLeft = false,
  bodyRatio = 0.8,
  onPress,
  accessibilityLabel,
  testID,
  triangleTop = true,
  style,
  containerStyle,
  triangleContainerStyle,
  triangleStyle,
  titleTextStyle,
  bodyTextStyle,
}: Props) => {
  const strip = (
    <View style={[s.ass, { height: 10 }, triangleContainerStyle]}>
      <View
        style={[
          s.absolute,
          s.bg_black,
          s.br2,
          pointer,
          triangleTop ? { top: 0 } : { bottom: 5 },
          triangleStyle,
        ]}
      />
    </View>
  );
  return (
    <TouchableOpacity
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      style={style}
      testID={testID}
    >
      {triangleTop ? strip : null}
      <View style={[s.flx_row, s.asfs, s.bg_black, s.br2, s.pa3, containerStyle]}>
        {children && childrenLeft ? <View style={[s.w_20, s.pr3]}>{children}</View> : null}
        <View style={children ? { flex: bodyRatio } : s.flx_i}>
          {title ? <LMText style={[s.b, s.white, s.mv2, titleTextStyle]}>{title}</LMText> : null}
          {body ? <LMText style={[s.f6, s.white, s.mb2, bodyTextStyle]}>{body}</LMText> : null}
        </View>
        {children && !childrenLeft ? (
          <View style={[s.aife, { flex: 1 - bodyRatio }]}>{children}</View>
        ) : null}
      </View>
      {triangleTop ? null : strip}
    </TouchableOpacity>
  );
};
