import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View, type ViewStyle } from 'react-native';
import { Svg } from 'react-native-svg';

import { isWeb } from '#/core/helpers/platform';
import { s } from '#/core/styles/tachyons';

const DURATION = 300;
const easing = Easing.elastic(1);
const TENTHS = Array.from({ length: 11 }, (_, tenth) => tenth / 10);

/** The browser has no native driver: grown by script, each heart of a list would be drawn anew at every frame. */
const inBrowser =
  isWeb &&
  StyleSheet.create({
    growing: {
      animationKeyframes: [
        Object.fromEntries(
          TENTHS.map(time => [`${time * 100}%`, { transform: `scale(${easing(time)})` }]),
        ),
      ],
      animationDuration: `${DURATION}ms`,
      animationTimingFunction: 'linear',
    } as ViewStyle,
  }).growing;

interface Props {
  size: number;
  viewBox: string;
  /** How much larger than its box the drawing is. */
  zoom?: number;
  testID: string;
  children: ReactNode;
}

/** Grows from nothing when it is first drawn. It scales, so that a list of cards isn't laid out anew in every frame. */
export const GrowingIcon = ({ size, viewBox, zoom = 1, testID, children }: Props) => {
  const [scale] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (inBrowser) return undefined;
    const grow = Animated.timing(scale, {
      toValue: 1,
      duration: DURATION,
      easing,
      useNativeDriver: true,
    });
    grow.start();
    return () => grow.stop();
  }, [scale]);

  const drawn = size * zoom;
  return (
    <Animated.View
      style={[s.aic, s.jcc, { width: size, height: size }, inBrowser || { transform: [{ scale }] }]}
      testID={testID}
    >
      <View>
        <Svg width={drawn} height={drawn} viewBox={viewBox} fill="none">
          {children}
        </Svg>
      </View>
    </Animated.View>
  );
};
