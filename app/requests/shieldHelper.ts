import { shield } from '../../platform/security/shield';
import { endpointBaseRindale } from './servers';

/** Header names and values that the fraud service chose for one request. */
export type ShieldHeaders = Record<string, string>;

export const shieldHelper = {
  start: (userAgent: string) => shield.start(userAgent, new URL(endpointBaseRindale()).hostname),
  getHeaders: (): Promise<ShieldHeaders> => shield.getHeaders(),
  checkResponse: (status: number, headers: Record<string, string>) =>
    shield.checkResponse(status, headers),
};
