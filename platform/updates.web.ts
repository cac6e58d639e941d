import type { ComponentType } from 'react';

import { recordCall } from './calls.web';
import type { UpdateStatus } from './updates.types';

/** The browser always loads the newest page. */
export const syncUpdates = async (onStatus: (status: UpdateStatus) => void) => {
  recordCall('updates', 'sync');
  onStatus('UP_TO_DATE');
};

export const getUpdateMetadata = async (): Promise<{ label: string } | null> => null;

export const withUpdates = <Props extends object>(Component: ComponentType<Props>) => Component;
