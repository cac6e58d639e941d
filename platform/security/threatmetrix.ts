import { nativeModule } from '../nativeModule';

interface NativeThreatmetrix {
  configure(config: Record<string, unknown>): void;
  doProfileRequest(sessionId: string, done: (sessionId: string | null) => void): void;
}

const native = () => nativeModule<NativeThreatmetrix>('ThreatmetrixHelper');

export const configureThreatmetrix = (config: Record<string, unknown>) =>
  native()?.configure(config);

/** The id of the profiled session; empty when the profiling failed. */
export const doProfileRequest = (sessionId: string): Promise<string | null> =>
  new Promise(resolve => {
    const service = native();
    if (service) service.doProfileRequest(sessionId, resolve);
    else resolve(null);
  });
