import { memo, type Ref } from 'react';
import { View } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { Lottie } from '#/platform/views/lottie';
import type { LottieDocument, LottieHandle } from '#/platform/views/lottie.types';

interface Props {
  data: LottieDocument;
  width: number;
  onAnimationFinish: () => void;
  ref: Ref<LottieHandle>;
}

export const GhostCardHelpAnimationSlide = memo(function GhostCardHelpAnimationSlide({
  data,
  width,
  onAnimationFinish,
  ref,
}: Props) {
  return (
    <View aria-hidden style={[s.ph3, { width }]}>
      <View style={[s.of_hidden, { borderRadius: 20 }]}>
        <Lottie
          ref={ref}
          source={data}
          loop={false}
          onAnimationFinish={onAnimationFinish}
          style={[s.w_100, { aspectRatio: data.w / data.h }]}
        />
      </View>
    </View>
  );
});
