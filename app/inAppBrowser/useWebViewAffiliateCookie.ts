import { setCookie } from '../../platform/cookies';
import { recordError } from '../../platform/crashLog';
import { settings } from '../config/settings';
import { getIsGuest } from '../device/selectors';
import { getStore } from '../state/storeHolder';

/** The brand's own domain, so that its checkout pages get the cookie too. */
const domainOf = (hostname: string) => {
  const { lumora, varnelUK, varnelEurope } = settings.siteHosts;
  const domains = [lumora, varnelUK, varnelEurope].map(site =>
    new URL(site).hostname.replace(/^www\./, ''),
  );
  return domains.find(domain => hostname.endsWith(`.${domain}`)) ?? hostname;
};

/** Tells the checkout whether the consumer came by a paid link. */
const manageAffiliateCookie = (isAffiliate: boolean) => {
  if (getIsGuest(getStore().getState())) return;
  for (const host of Object.values(settings.portalHostByRegion)) {
    const { origin, hostname } = new URL(host);
    const attributes = `secure=true; SameSite=None; domain=${domainOf(hostname)};`;
    setCookie(origin, `is_affiliate=${isAffiliate}; ${attributes}`).catch(recordError);
  }
};

export const useWebViewAffiliateCookie = () => ({ manageAffiliateCookie });
