import { useEffect } from 'react';

import { amplitudeClient } from '#/core/analytics/facade';

export const useLogEveryDrawing = (event: string | undefined) =>
  useEffect(() => {
    if (event) amplitudeClient.logEvent(event);
  });
