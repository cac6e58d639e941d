import { useEffect, useState } from 'react';

import { recordError } from '#/platform/measuring/crashLog';
import { getUpdateMetadata } from '#/platform/services/updates';
import type { UpdateMetadata } from '#/platform/services/updates.types';

/** Undefined while it isn't known; null in the build as the store delivered it. */
export const useRunningUpdate = () => {
  const [update, setUpdate] = useState<UpdateMetadata | null>();
  useEffect(() => {
    getUpdateMetadata().then(setUpdate, recordError);
  }, []);
  return update;
};
