import { isAndroid, isIOS } from '#/core/helpers/platform';

/**
 * Addresses come out of messages and mails: some are missing, and line breaks, tabs and invisible signs are none
 * of theirs.
 */
export const sanitizeUrl = (url: unknown): unknown =>
  typeof url === 'string' ? url.replaceAll(/[^\u0020-\u007E\u00C0-\u017E]/g, '').trim() : url;

export const isValidURL = (value: unknown): value is string => {
  if (typeof value !== 'string' || !/^https?:\/\//.test(value)) return false;
  try {
    return Boolean(new URL(value));
  } catch {
    return false;
  }
};

const PLAY_STORE_PAGE = /^https?:\/\/play\.google\.com\/store\/apps\/details/;

/** Pages that only the phone's own store application shows rightly. */
export const isUrlForceInOsBrowser = (url: string): boolean =>
  (isIOS && url.includes('apple.com/') && url.includes('action=write-review')) ||
  (isAndroid && PLAY_STORE_PAGE.test(url));
