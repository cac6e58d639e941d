import { type ReactNode, useEffect } from 'react';

import { announce } from '#/platform/device/screenReader';

/** The props of a text that screen readers say as soon as it shows or changes. */
export const useAlertProps = (message: ReactNode) => {
  useEffect(() => {
    if (message && typeof message === 'string') announce(message);
  }, [message]);
  return { accessibilityRole: message ? 'alert' : undefined, 'aria-live': 'polite' } as const;
};
