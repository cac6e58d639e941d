import { settings } from '#/core/config/settings';

/** Where the portal sends its page at the end. The app catches both, and loads neither. */
export const getRedirectUrls = () => ({
  redirectConfirmUrl: `${settings.siteHosts.lumora}/confirmCheckout`,
  redirectCancelUrl: `${settings.siteHosts.lumora}/cancelCheckout`,
});
