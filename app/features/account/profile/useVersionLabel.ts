import { useEffect, useState } from 'react';

import { getBuildNumber, getVersion } from '#/core/config/deviceFacts';
import { recordError } from '#/platform/measuring/crashLog';
import { getUpdateMetadata } from '#/platform/services/updates';

/** "1.2.0.345", followed by the number of the running over-the-air update: its label "v7" adds ".7". */
export const useVersionLabel = () => {
  const [label, setLabel] = useState('');

  useEffect(() => {
    let isGone = false;
    const read = async () => {
      const update = await getUpdateMetadata();
      const parts = [getVersion(), getBuildNumber(), ...(update ? [update.label.slice(1)] : [])];
      if (!isGone) setLabel(parts.join('.'));
    };
    read().catch(recordError);
    return () => {
      isGone = true;
    };
  }, []);

  return label;
};
