import type { ComponentType } from 'react';

import { recordCall } from '../measuring/calls.web';
import { askLocalService } from './localService.web';
import type { UpdateMetadata, UpdateStatus } from './updates.types';

const INSTALLED = 'webShell:update';

/** The browser always loads the newest page. */
export const syncUpdates = async (onStatus: (status: UpdateStatus) => void) => {
  recordCall('updates', 'sync');
  onStatus('UP_TO_DATE');
};

export const restartApp = () => location.reload();

/** The browser keeps its own script: only the build's name is installed. */
export const installBuild = async (
  deploymentKey: string,
  onStatus: (status: UpdateStatus) => void,
) => {
  const build = await askLocalService(`/builds/${encodeURIComponent(deploymentKey)}`).catch(
    () => undefined,
  );
  if (!build) return onStatus('UNKNOWN_ERROR');
  onStatus('INSTALLING_UPDATE');
  localStorage.setItem(INSTALLED, JSON.stringify(build));
  onStatus('UPDATE_INSTALLED');
  return restartApp();
};

export const getUpdateMetadata = async (): Promise<UpdateMetadata | null> =>
  JSON.parse(localStorage.getItem(INSTALLED) ?? 'null');

export const withUpdates = <Props extends object>(Component: ComponentType<Props>) => Component;
