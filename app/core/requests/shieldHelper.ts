import { shield } from '#/platform/security/shield';
import { endpointBaseRindale } from './servers';

/** Header names and values that the fraud service chose for one request. */
export type ShieldHeaders = Record<string, string>;

/** Milliseconds that a request waits for the fraud service, before it goes out without its headers. */
const HEADERS_TIMEOUT = 3000;

export const shieldHelper = {
  start: (userAgent: string) => shield.start(userAgent, new URL(endpointBaseRindale()).hostname),
  getHeaders: (): Promise<ShieldHeaders> =>
    new Promise((resolve, reject) => {
      const timer = setTimeout(() => resolve({}), HEADERS_TIMEOUT);
      shield
        .getHeaders()
        .then(resolve, reject)
        .finally(() => clearTimeout(timer));
    }),
  checkResponse: (status: number, headers: Record<string, string>) =>
    shield.checkResponse(status, headers),
};
