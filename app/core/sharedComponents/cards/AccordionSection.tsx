import { type ReactNode, useEffect, useState } from 'react';
import {
  Animated,
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

import { ChevronIconThinDown } from '#/core/icons/ChevronIconThinDown';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { LMSeparator } from '../text/LMSeparator';
import { LMText } from '../text/LMText';

export interface AccordionSectionProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /** Given by the accordion. */
  expanded?: boolean;
  onPress?: () => void;
  children?: ReactNode;
  separator?: boolean;
  /** Points down, and up while the section is open. */
  icon?: ReactNode;
}

export const AccordionSection = ({
  title,
  titleStyle,
  titleContainerStyle,
  style,
  expanded = false,
  onPress,
  children,
  separator = true,
  icon = <ChevronIconThinDown size={11} />,
}: AccordionSectionProps) => {
  const [fullHeight, setFullHeight] = useState(0);
  const [openness] = useState(() => new Animated.Value(expanded ? 1 : 0));

  useEffect(() => {
    const motion = Animated.timing(openness, {
      toValue: expanded ? 1 : 0,
      duration: 200,
      useNativeDriver: false,
    });
    motion.start();
    return () => motion.stop();
  }, [expanded, openness]);

  const height = openness.interpolate({ inputRange: [0, 1], outputRange: [0, fullHeight] });
  const rotate = openness.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  return (
    <View style={style}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={expanded}
        onPress={onPress}
        style={[s.flx_row, s.aic, s.pv3, s.mv1, titleContainerStyle]}
      >
        <LMText style={[s.f6, s.b, s.flx_i, titleStyle]}>{title}</LMText>
        <Animated.View style={{ transform: [{ rotate }] }}>{icon}</Animated.View>
      </TouchableOpacity>
      <Animated.View aria-hidden={!expanded} style={[s.of_hidden, { height }]}>
        <View style={s.pb3}>{children}</View>
      </Animated.View>
      {/* A copy that nobody sees, to know how tall the open section is. */}
      <View
        aria-hidden
        pointerEvents="none"
        onLayout={({ nativeEvent }) =>
          setFullHeight(known => Math.max(known, nativeEvent.layout.height))
        }
        style={[s.absolute, s.w_100, s.o_0, s.pt2, s.pb3]}
      >
        {children}
      </View>
      {separator ? <LMSeparator color={palette.gray80} /> : null}
    </View>
  );
};
