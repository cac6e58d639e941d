import { useEffect } from 'react';

import { amplitudeClient } from '../analytics/facade';

/** The screens of a return have no tracked names: each tells of its own opening. */
export const useViewEvent = (name: string) => {
  useEffect(() => {
    amplitudeClient.logEvent(name);
  }, [name]);
};
