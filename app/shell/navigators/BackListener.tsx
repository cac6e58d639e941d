import { useEffect } from 'react';

import { isIOS } from '#/core/helpers/platform';
import { onHardwareBack } from '#/platform/system/backHandler';
import { handleBack } from './handleBack';

/** Android's back button. */
export const BackListener = () => {
  useEffect(() => {
    if (isIOS) return undefined;
    let stop: (() => void) | undefined;
    // The last listener is asked first, and the navigation container adds its own after this has mounted.
    const timer = setTimeout(() => {
      stop = onHardwareBack(handleBack);
    });
    return () => {
      clearTimeout(timer);
      stop?.();
    };
  }, []);

  return null;
};
