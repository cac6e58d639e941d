import { useCallback, useEffect, useRef } from 'react';

import type { ScreenProps } from '#/core/navigation/lazyScreen';

/** Gives a way to ask whether an instalment's sheet lay on top since it was last asked. Such a sheet changes nothing. */
export const useIsBackFromSheet = (navigation: ScreenProps['navigation']) => {
  const wasOnTop = useRef(false);
  useEffect(
    () =>
      navigation.addListener('state', ({ data: { state } }) => {
        if (state.routes.at(-1)?.name.includes('PaymentScheduleDetails')) wasOnTop.current = true;
      }),
    [navigation],
  );
  return useCallback(() => {
    const was = wasOnTop.current;
    wasOnTop.current = false;
    return was;
  }, []);
};
