import { Platform, View } from 'react-native';
import Animated, { FadeInDown, FadeInUp, LinearTransition } from 'react-native-reanimated';

import type { AnimatedViewProps } from './animatedView.types';

// The library names these for the side that the view comes from.
const ENTERING = { fadeInDownwards: FadeInUp, fadeInUpwards: FadeInDown };
const LAYOUT = { spring: LinearTransition.springify() };

/** Only iPhones play the animations. */
export const AnimatedView = ({ entering, layout, ...rest }: AnimatedViewProps) =>
  Platform.OS === 'ios' ? (
    <Animated.View
      {...rest}
      entering={entering && ENTERING[entering]}
      layout={layout && LAYOUT[layout]}
    />
  ) : (
    <View {...rest} />
  );
