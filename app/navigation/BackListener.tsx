import { useEffect, useState } from 'react';

import { onHardwareBack } from '../../platform/backHandler';
import { isIOS } from '../helpers/platform';
import { handleBack } from './handleBack';

/**
 * The last listener is asked first, and the navigation container adds one of its own after this has
 * mounted: so it waits for one more round.
 */
export const BackListener = () => {
  const [isContainerListening, setContainerListening] = useState(false);

  useEffect(() => setContainerListening(true), []);

  useEffect(
    () => (isContainerListening && !isIOS ? onHardwareBack(handleBack) : undefined),
    [isContainerListening],
  );

  return null;
};
