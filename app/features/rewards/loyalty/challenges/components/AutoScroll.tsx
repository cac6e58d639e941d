/*
 * Scrolls a row sideways and back when its content is too wide for it. Two layout callbacks supply
 * the visible width and the content width, and an effect turns their difference into a looping
 * movement. Content that fits starts no movement.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import { s } from '#/core/styles/tachyons';

interface Props {
  children: ReactNode;
  /** Before it first moves. */
  delay?: number;
  /** Blank space after the content. */
  endGap?: number;
  style?: StyleProp<ViewStyle>;
}

const POINTS_A_SECOND = 40;

/** A row that is wider than its place moves to its end and back. */
export const AutoScroll = ({ children, delay = 1000, endGap = 0, style }: Props) => {
  const [room, setRoom] = useState(0);
  const [length, setLength] = useState(0);
  const offset = useSharedValue(0);
  // Stays 0 until the outer width is known. With room 300, length 380 and endGap 20 the row has to
  // travel 100.
  const overflow = room && length > room ? length + endGap - room : 0;

  useEffect(() => {
    if (!overflow) return;
    // Time grows with distance, so the speed is constant: 100 / 40 * 1000 is 2500 ms one way.
    const motion = { duration: (overflow / POINTS_A_SECOND) * 1000, easing: Easing.linear };
    offset.value = 0;
    // The delay wraps the repeat, so it is waited out once; -1 repeats without end and true runs
    // every second pass backwards.
    offset.value = withDelay(delay, withRepeat(withTiming(-overflow, motion), -1, true));
  }, [offset, overflow, delay]);

  const position = useAnimatedStyle(() => ({ transform: [{ translateX: offset.value }] }));
  return (
    <View
      style={[s.flx_row, s.of_hidden, style]}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
    >
      <Animated.View
        style={[s.flx_row, { flexShrink: 0 }, position]}
        onLayout={({ nativeEvent }) => setLength(nativeEvent.layout.width)}
      >
        {children}
      </Animated.View>
    </View>
  );
};
