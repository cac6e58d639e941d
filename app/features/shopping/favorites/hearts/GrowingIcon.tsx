import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, View } from 'react-native';
import { Svg } from 'react-native-svg';

import { isWeb } from '#/core/helpers/platform';
import { s } from '#/core/styles/tachyons';

const GROW = { toValue: 1, duration: 300, easing: Easing.elastic(1), useNativeDriver: !isWeb };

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
    const grow = Animated.timing(scale, GROW);
    grow.start();
    return () => grow.stop();
  }, [scale]);

  const drawn = size * zoom;
  return (
    <Animated.View
      style={[s.aic, s.jcc, { width: size, height: size, transform: [{ scale }] }]}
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
