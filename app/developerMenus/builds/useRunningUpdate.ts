import { useEffect, useState } from 'react';

import { recordError } from '../../../platform/crashLog';
import { getUpdateMetadata } from '../../../platform/updates';
import type { UpdateMetadata } from '../../../platform/updates.types';

/** Undefined while it isn't known; null in the build as the store delivered it. */
export const useRunningUpdate = () => {
  const [update, setUpdate] = useState<UpdateMetadata | null>();
  useEffect(() => {
    getUpdateMetadata().then(setUpdate, recordError);
  }, []);
  return update;
};
