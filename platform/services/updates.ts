import { type ComponentType, createElement, useEffect } from 'react';

import { nativeModule, onNativeEvent } from '../nativeModule';
import type { UpdateMetadata, UpdateStatus } from './updates.types';

interface SyncOptions {
  installMode: 'ON_NEXT_RESTART' | 'IMMEDIATE';
  /** Of another build than the app's own. */
  deploymentKey?: string;
}

interface NativeUpdates {
  sync(options: SyncOptions): Promise<void>;
  getUpdateMetadata(): Promise<UpdateMetadata | null>;
  restartApp(): void;
  notifyAppReady(): void;
}

// The native half downloads over the air and installs only packages signed with the release key.
const native = nativeModule<NativeUpdates>('CodePushHelper');

const sync = async (options: SyncOptions, onStatus: (status: UpdateStatus) => void) => {
  if (!native) return;
  const stop = onNativeEvent('CodePushHelper', 'status', onStatus);
  try {
    await native.sync(options);
  } finally {
    stop();
  }
};

/** Downloads an update, when there is one, for the next start of the app. */
export const syncUpdates = (onStatus: (status: UpdateStatus) => void) =>
  sync({ installMode: 'ON_NEXT_RESTART' }, onStatus);

/** Installs that build and restarts into it. */
export const installBuild = (deploymentKey: string, onStatus: (status: UpdateStatus) => void) =>
  sync({ installMode: 'IMMEDIATE', deploymentKey }, onStatus);

/** Starts the script layer anew. */
export const restartApp = () => native?.restartApp();

/** The update that is running, or null in the build as the store delivered it. */
export const getUpdateMetadata = async () => (await native?.getUpdateMetadata()) ?? null;

/** Tells the update service once the component stands. An update whose start fails before is rolled back. */
export const withUpdates = <Props extends object>(Component: ComponentType<Props>) => {
  const Updated = (props: Props) => {
    useEffect(() => {
      native?.notifyAppReady();
    }, []);
    return createElement(Component, props);
  };
  return Updated;
};
