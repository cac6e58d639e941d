/*
 * Passes each tracking call to the native module `RadarHelper`, asked for anew at every call;
 * where the lookup gives nothing, the call is skipped.
 */
import { nativeModule } from './nativeModule';

interface NativeLocationTracking {
  setUserId(id: string): void;
  startTrackingCustom(options: Record<string, unknown>): void;
  stopTracking(): void;
}

const native = () => nativeModule<NativeLocationTracking>('RadarHelper');

export const locationTracking = {
  setUserId: (id: string) => native()?.setUserId(id),
  start: (options: Record<string, unknown>) => native()?.startTrackingCustom(options),
  stop: () => native()?.stopTracking(),
};
