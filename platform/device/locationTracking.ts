import { nativeModule } from '../nativeModule';

interface NativeLocationTracking {
  setUserId(id: string): void;
  startTrackingCustom(options: Record<string, unknown>): void;
  stopTracking(): void;
  trackOnce(options: {
    beacons: boolean;
  }): Promise<{ location?: { latitude: number; longitude: number } }>;
}

const native = () => nativeModule<NativeLocationTracking>('RadarHelper');

export const locationTracking = {
  setUserId: (id: string) => native()?.setUserId(id),
  start: (options: Record<string, unknown>) => native()?.startTrackingCustom(options),
  stop: () => native()?.stopTracking(),
  /** One position fix. Rejects where there is none. */
  trackOnce: async (options: { beacons: boolean }) => {
    const fix = await native()?.trackOnce(options);
    if (!fix?.location) throw new Error('No position');
    return fix.location;
  },
};
