import { type ReactNode, useEffect } from 'react';

import { announce } from '#/platform/device/screenReader';

/** The props of a text that screen readers say as soon as it shows or changes. */
export const useAlertProps = (message: ReactNode, priority?: 'high') => {
  useEffect(() => {
    if (message && typeof message === 'string') announce(message, priority);
  }, [message, priority]);
  return { accessibilityRole: message ? 'alert' : undefined, 'aria-live': 'polite' } as const;
};
