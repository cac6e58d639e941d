import { useEffect, useState } from 'react';
import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';

import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';

interface Props {
  /** What progresses. */
  accessibilityLabel: string;
  min?: number;
  max?: number;
  now: number;
  duration?: number;
  height?: number;
  backgroundColor?: string;
  barColor?: string;
  style?: StyleProp<ViewStyle>;
}

export const LMProgressBar = ({
  min = 0,
  max = 100,
  now,
  duration = 500,
  height = sizes.h2,
  backgroundColor = palette.gray80,
  barColor = palette.black,
  style,
  accessibilityLabel,
}: Props) => {
  const [percentage] = useState(() => new Animated.Value(0));
  const target = max === min ? 0 : (100 / (max - min)) * (now - min);
  useEffect(() => {
    const motion = Animated.timing(percentage, {
      toValue: target,
      duration,
      useNativeDriver: false,
    });
    motion.start();
    return () => motion.stop();
  }, [percentage, target, duration]);

  const width = percentage.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'] });
  return (
    <View
      accessibilityRole="progressbar"
      accessibilityLabel={accessibilityLabel}
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={now}
      style={[s.br4, s.of_hidden, { backgroundColor }, style]}
    >
      <Animated.View style={[s.br4, { height, width, backgroundColor: barColor }]} />
    </View>
  );
};
