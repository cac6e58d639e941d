import { recordCall } from '../measuring/calls.web';

/** A page can't set another origin's cookies. The value may tell who the consumer is, so only the name is noted. */
export const setCookie = async (origin: string, cookie: string) =>
  recordCall('cookies', 'set', origin, cookie.split('=')[0]);

export const clearCookies = async () => {
  recordCall('cookies', 'clearAll');
  if (typeof document === 'undefined') return;
  for (const cookie of document.cookie.split(';')) {
    document.cookie = `${cookie.split('=')[0]}=; Path=/; Max-Age=0`;
  }
};
