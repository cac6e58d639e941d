import type { AnimationItem } from 'lottie-web';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import type { LottieProps } from './lottie.types';
import { withoutPictureFiles } from './withoutPictureFiles';

const RATIOS = { cover: 'xMidYMid slice', contain: 'xMidYMid meet' };

/** The player is fetched when an animation is first drawn. */
export const Lottie = ({
  source,
  autoPlay = false,
  loop = true,
  speed = 1,
  resizeMode = 'contain',
  style,
  testID,
  onAnimationFinish,
  ref,
}: LottieProps) => {
  const box = useRef<View>(null);
  const animation = useRef<AnimationItem>(undefined);
  const isPlaying = useRef(autoPlay);
  const reportFinish = useEffectEvent(() => onAnimationFinish?.());

  useImperativeHandle(ref, () => ({
    play: () => {
      isPlaying.current = true;
      animation.current?.goToAndPlay(0, true);
    },
    reset: () => {
      isPlaying.current = false;
      animation.current?.goToAndStop(0, true);
    },
  }));

  useEffect(() => {
    // Tests draw without a document.
    if (typeof document === 'undefined') return undefined;
    let removed = false;
    // An endless one would go on being drawn out of sight. Others have an end to reach.
    const sight = new IntersectionObserver(changes => {
      if (changes.at(-1)?.isIntersecting === false) animation.current?.pause();
      else if (isPlaying.current) animation.current?.play();
    });
    const load = async () => {
      const { default: player } = await import('lottie-web/build/player/lottie_light');
      if (removed || !box.current) return;
      const item = player.loadAnimation({
        container: box.current as unknown as Element,
        // The player writes into the document that it plays.
        animationData: structuredClone(withoutPictureFiles(source)),
        renderer: 'svg',
        loop,
        autoplay: isPlaying.current,
        rendererSettings: { preserveAspectRatio: RATIOS[resizeMode] },
      });
      item.setSpeed(speed);
      // At the animation's own rate, and not with each frame of the display.
      item.setSubframe(false);
      item.addEventListener('complete', reportFinish);
      animation.current = item;
      if (loop) sight.observe(box.current as unknown as Element);
    };
    void load();
    return () => {
      removed = true;
      sight.disconnect();
      animation.current?.destroy();
      animation.current = undefined;
    };
  }, [source, loop, speed, resizeMode]);

  return <View ref={box} style={style} testID={testID} />;
};
