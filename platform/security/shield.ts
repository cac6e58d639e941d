import { nativeModule } from '../nativeModule';

interface NativeShield {
  start(userAgent: string, host: string): void;
  getHeaders(done: (headers: Record<string, string> | null) => void): void;
  checkResponse(status: number, headers: Record<string, string>): void;
}

const native = () => nativeModule<NativeShield>('ShieldHelper');

/** The fraud service that guards single requests: it signs them with headers and reads their answers. */
export const shield = {
  start: (userAgent: string, host: string) => native()?.start(userAgent, host),
  getHeaders: () =>
    new Promise<Record<string, string>>(resolve => {
      const service = native();
      if (service) service.getHeaders(headers => resolve(headers ?? {}));
      else resolve({});
    }),
  checkResponse: (status: number, headers: Record<string, string>) =>
    native()?.checkResponse(status, headers),
};
