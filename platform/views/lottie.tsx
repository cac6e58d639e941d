import LottieView, { type AnimationObject } from 'lottie-react-native';
import { type ComponentRef, useImperativeHandle, useRef } from 'react';

import type { LottieProps } from './lottie.types';

export const Lottie = ({ source, loop = true, onAnimationFinish, ref, ...rest }: LottieProps) => {
  const view = useRef<ComponentRef<typeof LottieView>>(null);
  const startedAt = useRef(0);
  useImperativeHandle(ref, () => ({
    play: () => {
      startedAt.current = Date.now();
      view.current?.reset();
      view.current?.play();
    },
    reset: () => {
      // What Android reports after this is no end.
      startedAt.current = Infinity;
      view.current?.pause();
      view.current?.reset();
    },
  }));
  const length = (1000 * (source.op - source.ip)) / source.fr / (rest.speed ?? 1);
  return (
    <LottieView
      {...rest}
      ref={view}
      source={source as unknown as AnimationObject}
      loop={loop}
      onAnimationFinish={isCancelled => {
        // The player also reports a run that was cut short. On Android an end follows each reset, so also each start, and
        // comes at once where animations are off.
        const isWhole = !isCancelled && Date.now() - startedAt.current > length / 2;
        if (isWhole) onAnimationFinish?.();
      }}
    />
  );
};
