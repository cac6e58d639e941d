import { Animated } from 'react-native';

import { isWeb } from '#/core/helpers/platform';

/** One step of the benefits page's entrance. */
export const timed = (value: Animated.Value, toValue: number, delay: number, duration = 400) =>
  Animated.timing(value, {
    toValue,
    delay,
    duration,
    useNativeDriver: !isWeb,
    isInteraction: false,
  });

/** Gives the way to stop it. `then` follows only a run that reached its end. */
export const play = (animation: Animated.CompositeAnimation, then?: () => void) => {
  animation.start(({ finished }) => finished && then?.());
  return () => animation.stop();
};
