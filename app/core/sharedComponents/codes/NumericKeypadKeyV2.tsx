import { useState } from 'react';
import { Animated, Pressable } from 'react-native';

import { triggerHapticFeedback } from '#/core/helpers/haptics';
import { isWeb } from '#/core/helpers/platform';
import { s } from '#/core/styles/tachyons';
import { LMText } from '../text/LMText';
import { MAX_DIGIT_SCALE } from './digitScale';

interface Props {
  text: string;
  onPress?: (text: string) => void;
  accessibilityLabel?: string;
}

/** Its label grows and rises while a thumb is on it. */
export const NumericKeypadKeyV2 = ({ text, onPress, accessibilityLabel }: Props) => {
  const [pressed] = useState(() => new Animated.Value(0));
  // Starting one animation of a value stops the other.
  const moveTo = (toValue: number) =>
    Animated.timing(pressed, { toValue, duration: 50, useNativeDriver: !isWeb }).start();

  const scale = pressed.interpolate({ inputRange: [0, 1], outputRange: [1, 1.5] });
  const translateY = pressed.interpolate({ inputRange: [0, 1], outputRange: [0, -5] });
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      onPressIn={() => {
        triggerHapticFeedback('selection');
        moveTo(1);
      }}
      onPressOut={() => moveTo(0)}
      onPress={() => onPress?.(text)}
      style={[s.aic, s.jcc, { height: 53 }]}
    >
      <Animated.View style={{ transform: [{ translateY }, { scale }] }}>
        <LMText maxFontSizeMultiplier={MAX_DIGIT_SCALE} style={label}>
          {text}
        </LMText>
      </Animated.View>
    </Pressable>
  );
};

const label = [s.black, { fontSize: 25, lineHeight: 32 }];
