import { useEffect } from 'react';

import { amplitudeClient } from './facade';

/** Logs the event once, when the screen opens. */
export const useViewEvent = (name: string) => {
  useEffect(() => {
    amplitudeClient.logEvent(name);
  }, [name]);
};
