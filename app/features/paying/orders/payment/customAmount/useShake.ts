import { useState } from 'react';
import { Animated } from 'react-native';

import { triggerHapticFeedback } from '#/core/helpers/haptics';
import { isWeb } from '#/core/helpers/platform';

/** A shake of the head. */
export const useShake = () => {
  const [translateX] = useState(() => new Animated.Value(0));
  const move = (toValue: number, duration: number) =>
    Animated.timing(translateX, { toValue, duration, useNativeDriver: !isWeb });

  const shake = () => {
    triggerHapticFeedback('notificationError');
    Animated.loop(Animated.sequence([move(-5, 25), move(5, 50), move(0, 25)]), {
      iterations: 3,
    }).start();
  };
  return { shake, shakeStyle: { transform: [{ translateX }] } };
};
