import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { isWeb } from '../../helpers/platform';

export const TURN_DURATION = 1000;

/** An angle for a view's transform, which turns for as long as the flag holds. */
export const useRotateAnimation = (isTurning = true) => {
  const [turn] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!isTurning) return undefined;
    const loop = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: TURN_DURATION,
        easing: Easing.linear,
        useNativeDriver: !isWeb,
        isInteraction: false,
      }),
    );
    loop.start();
    return () => {
      loop.stop();
      turn.setValue(0);
    };
  }, [isTurning, turn]);

  return turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
};
