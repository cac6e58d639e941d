import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, View, type ViewStyle } from 'react-native';

import { isWeb } from '#/core/helpers/platform';

interface Props {
  isOn: boolean;
  /** Peeks in from the right. */
  next: ReactNode;
  children: ReactNode;
}

const overshoot = { easing: Easing.bezier(0, 0, 0, 1.5), useNativeDriver: !isWeb };

const beside: ViewStyle = {
  position: 'absolute',
  left: '100%',
  width: '100%',
  pointerEvents: 'none',
};

/** Slides a page aside and back, once, to show that there is another. */
export const Wiggle = ({ isOn, next, children }: Props) => {
  const [translateX] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!isOn) return undefined;
    const hint = Animated.sequence([
      Animated.timing(translateX, { toValue: -100, delay: 1600, duration: 500, ...overshoot }),
      Animated.timing(translateX, { toValue: 0, duration: 300, ...overshoot }),
    ]);
    hint.start();
    return () => {
      hint.stop();
      translateX.setValue(0);
    };
  }, [isOn, translateX]);

  return (
    <Animated.View style={{ transform: [{ translateX }] }}>
      {children}
      {isOn ? (
        <View aria-hidden style={beside} testID="swipeHint">
          {next}
        </View>
      ) : null}
    </Animated.View>
  );
};
