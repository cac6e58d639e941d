import { type RefObject, useEffect } from 'react';
import type { FlatList } from 'react-native';

import { isWeb } from '#/core/helpers/platform';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { GIFT_CARD_WIDTH_SCREEN } from './sizes';

const STEP_TIME = 30;

/** Moves a row of cards by a point at a time, once, until the last card has passed. */
export const useSlowScroll = <Item>(
  list: RefObject<FlatList<Item> | null>,
  isOn: boolean,
  count: number,
) => {
  const getEnd = useEffectEvent(() => count * GIFT_CARD_WIDTH_SCREEN);
  useEffect(() => {
    if (!isOn) return undefined;
    let offset = 0;
    const timer = setInterval(() => {
      offset += 1;
      if (offset > getEnd()) clearInterval(timer);
      // A browser begins its animation anew at each step, and hardly moves.
      else list.current?.scrollToOffset({ offset, animated: !isWeb });
    }, STEP_TIME);
    return () => clearInterval(timer);
  }, [list, isOn]);
};
