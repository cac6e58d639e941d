import { useCallback, useEffect, useRef } from 'react';

import { useAppDispatch } from '#/core/state/hooks';
import { logCardAmplitudeEvent } from './actions';
import type { EventProperties } from './facade';

interface CardEvent {
  name: string;
  properties?: EventProperties;
}

/** Logs service-card events; the event given at the first render is logged once, when the screen has mounted. */
export const useCardAmplitudeEvent = (initialEvent?: CardEvent) => {
  const dispatch = useAppDispatch();
  const firstEvent = useRef(initialEvent);
  const logEvent = useCallback(
    ({ name, properties }: CardEvent) => {
      dispatch(logCardAmplitudeEvent(name, properties));
    },
    [dispatch],
  );

  useEffect(() => {
    const event = firstEvent.current;
    firstEvent.current = undefined;
    if (event) logEvent(event);
  }, [logEvent]);

  return logEvent;
};
