import { recordCall } from '../measuring/calls.web';

/** A browser has no such service: requests go out without its headers. */
export const shield = {
  start: (userAgent: string, host: string) => recordCall('shield', 'start', userAgent, host),
  getHeaders: (): Promise<Record<string, string>> => Promise.resolve({}),
  checkResponse: (status: number, _headers: Record<string, string>) =>
    recordCall('shield', 'checkResponse', status),
};
