import { settings } from '#/core/config/settings';

/** A challenge ends by sending its page to one of the service's own hosts. */
export const isReturnUrl = (url: string) => {
  try {
    return Object.values(settings.threeDSReturnHosts).includes(new URL(url).hostname);
  } catch {
    return false;
  }
};
