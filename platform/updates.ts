import type { ComponentType } from 'react';
import { NativeEventEmitter, NativeModules } from 'react-native';

import { nativeModule } from './nativeModule';
import type { UpdateStatus } from './updates.types';

interface NativeUpdates {
  sync(options: { installMode: 'ON_NEXT_RESTART' }): Promise<void>;
  getUpdateMetadata(): Promise<{ label: string } | null>;
  notifyAppReady(): void;
}

// The native half downloads over the air and installs only packages signed with the release key.
const native = nativeModule<NativeUpdates>('CodePushHelper');

/** Downloads an update, when there is one, for the next start of the app. */
export const syncUpdates = async (onStatus: (status: UpdateStatus) => void) => {
  if (!native) return;
  const events = new NativeEventEmitter(NativeModules.CodePushHelper);
  const subscription = events.addListener('status', onStatus);
  try {
    await native.sync({ installMode: 'ON_NEXT_RESTART' });
  } finally {
    subscription.remove();
  }
};

/** The update that is running, or null in the build as the store delivered it. */
export const getUpdateMetadata = async () => (await native?.getUpdateMetadata()) ?? null;

/** Tells the update service that this start worked, or it rolls the update back. */
export const withUpdates = <Props extends object>(Component: ComponentType<Props>) => {
  native?.notifyAppReady();
  return Component;
};
