import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';

/** Runs with each focus, and with each change of the inputs while the screen has it. */
export const useWhileFocused = (run: () => void, ...inputs: readonly unknown[]) => {
  const isFocused = useIsFocused();
  const runNow = useEffectEvent(run);
  useEffect(() => {
    if (isFocused) runNow();
    // oxlint-disable-next-line react-hooks/exhaustive-deps -- the caller names them
  }, [isFocused, ...inputs]);
};
