import { useEffect, useState } from 'react';
import { Animated, type LayoutChangeEvent } from 'react-native';

import { isWeb } from '#/core/helpers/platform';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';

interface Options {
  show?: boolean;
  autoClose?: boolean;
  /** Milliseconds before the panel closes by itself. */
  duration?: number;
  initialDelay?: number;
  onAutoClosed?: () => void;
}

const SLIDE_DURATION = 300;
const DEFAULT_DURATION = 6000;

/** The motion of a panel that slides down from above the top edge, and back when its time is over. */
export const useTopSlide = ({
  show = false,
  autoClose = false,
  duration,
  initialDelay = 0,
  onAutoClosed,
}: Options) => {
  const [progress] = useState(() => new Animated.Value(0));
  const [height, setHeight] = useState(0);
  const reportAutoClosed = useEffectEvent(() => onAutoClosed?.());

  useEffect(() => {
    const run = (toValue: number) =>
      Animated.timing(progress, { toValue, duration: SLIDE_DURATION, useNativeDriver: !isWeb });
    const closesByItself = show && autoClose;
    const steps = [Animated.delay(initialDelay), run(show ? 1 : 0)];
    if (closesByItself) steps.push(Animated.delay(duration || DEFAULT_DURATION), run(0));

    const motion = Animated.sequence(steps);
    motion.start(({ finished }) => {
      if (finished && closesByItself) reportAutoClosed();
    });
    return () => motion.stop();
  }, [progress, show, autoClose, duration, initialDelay]);

  return {
    onLayout: (event: LayoutChangeEvent) => setHeight(event.nativeEvent.layout.height),
    style: {
      opacity: show && height > 0 ? 1 : 0,
      transform: [
        { translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [-height, 0] }) },
      ],
    },
  };
};
