import type { Ref } from 'react';
import { View, type ViewStyle } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { Lottie } from '#/platform/views/lottie';
import type { LottieHandle } from '#/platform/views/lottie.types';
import { confettiAnimation } from './confettiAnimation';

const belowToasts: ViewStyle = { zIndex: 9 };

/** Lies over the screens, unseen until it is played. */
const Confetti = ({ ref }: { ref: Ref<LottieHandle> }) => (
  <View pointerEvents="none" style={[s.absolute_fill, s.of_hidden, belowToasts]}>
    <Lottie
      ref={ref}
      source={confettiAnimation}
      loop={false}
      speed={0.75}
      resizeMode="cover"
      style={[s.w_100, s.h_100]}
    />
  </View>
);

export default Confetti;
