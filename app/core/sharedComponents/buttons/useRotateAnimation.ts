import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, type ViewStyle } from 'react-native';

import { isWeb } from '#/core/helpers/platform';

const TURN_DURATION = 1000;

/** The browser has no native driver: turned by script, the view would be drawn anew at every frame. */
const inBrowser =
  isWeb &&
  StyleSheet.create({
    turning: {
      animationKeyframes: [
        { from: { transform: 'rotate(0deg)' }, to: { transform: 'rotate(360deg)' } },
      ],
      animationDuration: `${TURN_DURATION}ms`,
      animationTimingFunction: 'linear',
      animationIterationCount: 'infinite',
    } as ViewStyle,
  }).turning;

/** The style of an animated view, which turns for as long as the flag holds. */
export const useRotateAnimation = (isTurning = true) => {
  const [turn] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!isTurning || inBrowser) return undefined;
    const loop = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: TURN_DURATION,
        easing: Easing.linear,
        useNativeDriver: true,
        isInteraction: false,
      }),
    );
    loop.start();
    return () => {
      loop.stop();
      turn.setValue(0);
    };
  }, [isTurning, turn]);

  if (inBrowser) return isTurning && inBrowser;
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return { transform: [{ rotate }] };
};
