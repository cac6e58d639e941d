import LottieView, { type AnimationObject } from 'lottie-react-native';
import { type ComponentRef, useImperativeHandle, useRef } from 'react';

import type { LottieProps } from './lottie.types';

export const Lottie = ({ source, loop = true, onAnimationFinish, ref, ...rest }: LottieProps) => {
  const view = useRef<ComponentRef<typeof LottieView>>(null);
  useImperativeHandle(ref, () => ({
    play: () => {
      view.current?.reset();
      view.current?.play();
    },
    reset: () => {
      view.current?.pause();
      view.current?.reset();
    },
  }));
  return (
    <LottieView
      {...rest}
      ref={view}
      source={source as unknown as AnimationObject}
      loop={loop}
      // The player also reports a run that was cut short.
      onAnimationFinish={isCancelled => isCancelled || onAnimationFinish?.()}
    />
  );
};
