import { useEffect, useRef } from 'react';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import type { ScreenProps } from './lazyScreen';

/**
 * Tells of the screen's removal from its stack, whatever removed it, just after it happened: a flow
 * that answers with a step back of its own then finds the stack as it is. Gives a way to ask whether it did.
 */
export const useOnLeave = (navigation: ScreenProps['navigation'], onLeave: () => void) => {
  const hasLeft = useRef(false);
  const tell = useEffectEvent(onLeave);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        hasLeft.current = true;
        queueMicrotask(() => tell());
      }),
    [navigation],
  );
  return () => hasLeft.current;
};
