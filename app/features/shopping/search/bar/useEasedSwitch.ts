import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { STANDARD_ANIMATION_DURATION } from '#/core/constants/limits';
import { isWeb } from '#/core/helpers/platform';

/** A value that eases to 1 while `isOn`, and back to 0. One that sizes a view can't run on the native side. */
export const useEasedSwitch = (isOn: boolean, { from = Number(isOn), isNative = !isWeb } = {}) => {
  const [value] = useState(() => new Animated.Value(from));
  useEffect(() => {
    const easing = Animated.timing(value, {
      toValue: Number(isOn),
      duration: STANDARD_ANIMATION_DURATION,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: isNative,
    });
    easing.start();
    return () => easing.stop();
  }, [value, isOn, isNative]);
  return value;
};
