import { nativeModule } from '../nativeModule';

interface NativeSeon {
  getDeviceInfo(sessionId: string, done: (deviceInfo: string | null) => void): void;
}

/** What the service knows of the device, as an opaque text; empty when the profiling failed. */
export const getSeonDeviceInfo = (sessionId: string): Promise<string | null> =>
  new Promise(resolve => {
    const service = nativeModule<NativeSeon>('SeonHelper');
    if (service) service.getDeviceInfo(sessionId, resolve);
    else resolve(null);
  });
