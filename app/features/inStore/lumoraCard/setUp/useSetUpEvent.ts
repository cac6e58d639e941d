import { useCallback } from 'react';

import type { EventProperties } from '#/core/analytics/facade';
import { useCardAmplitudeEvent } from '#/core/analytics/useCardAmplitudeEvent';

const toEvent = (name: string, properties?: EventProperties) => ({
  name,
  properties: { category: 'Instore', ...properties },
});

/** Logs the set-up's card events; `viewed` once, when the screen has mounted. */
export const useSetUpEvent = (viewed?: string) => {
  const log = useCardAmplitudeEvent(viewed ? toEvent(viewed) : undefined);
  return useCallback(
    (name: string, properties?: EventProperties) => log(toEvent(name, properties)),
    [log],
  );
};
