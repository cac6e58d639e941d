import { createRef, useCallback, useEffect, useRef, useState } from 'react';
import type { FlatList } from 'react-native';

import type { LottieDocument, LottieHandle } from '#/platform/views/lottie.types';
import { HELP_STEPS } from '../../constants';

const START_DELAY_MS = 250;
const SECOND_RESET_MS = 100;

/** Plays the slides in turn, and follows the one that a press or a drag chooses. */
export const useHelpSlides = (playing: boolean, width: number) => {
  const list = useRef<FlatList<LottieDocument>>(null);
  const [players] = useState(() => HELP_STEPS.map(() => createRef<LottieHandle>()));
  const [index, setIndex] = useState(0);
  const offset = useRef(0);
  // A browser tells of no drag, so every scroll counts as one, except on the way to this offset.
  const ownTarget = useRef<number>(undefined);
  const secondReset = useRef<ReturnType<typeof setTimeout>>(undefined);

  const scrollTo = useCallback(
    (slide: number) => {
      const target = slide * width;
      ownTarget.current = Math.abs(target - offset.current) < 1 ? undefined : target;
      list.current?.scrollToOffset({ offset: target });
    },
    [width],
  );

  if (!playing && index !== 0) setIndex(0);

  useEffect(() => {
    if (!playing) {
      scrollTo(0);
      return undefined;
    }
    const player = players[index];
    const start = setTimeout(() => player.current?.play(), START_DELAY_MS);
    return () => {
      clearTimeout(start);
      player.current?.reset();
    };
  }, [playing, index, players, scrollTo]);

  useEffect(() => () => clearTimeout(secondReset.current), []);

  const show = useCallback(
    (slide: number) => {
      scrollTo(slide);
      setIndex(slide);
    },
    [scrollTo],
  );

  const onStepPress = (slide: number) => {
    show(slide);
    // A player that had only just begun may miss the first.
    clearTimeout(secondReset.current);
    secondReset.current = setTimeout(() => players[index].current?.reset(), SECOND_RESET_MS);
  };

  const onScroll = (x: number) => {
    offset.current = x;
    if (ownTarget.current === undefined) {
      const slide = Math.round((x + 1) / width);
      if (slide >= 0 && slide < players.length) setIndex(slide);
    } else if (Math.abs(ownTarget.current - x) < 1) {
      ownTarget.current = undefined;
    }
  };

  const onScrollBeginDrag = () => {
    ownTarget.current = undefined;
  };

  return { list, players, index, show, onStepPress, onScroll, onScrollBeginDrag };
};
