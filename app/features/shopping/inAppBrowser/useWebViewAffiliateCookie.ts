import { getStore } from '#/core/state/storeHolder';
import { getIsGuest } from '#/features/service/device/selectors';
import { recordError } from '#/platform/measuring/crashLog';
import { setCookie } from '#/platform/pages/cookies';
import { AFFILIATE_COOKIE_ORIGINS } from './checkoutLogin/origins';

const setAffiliateFlagToCookie = (isAffiliate: boolean) => {
  for (const { origin, domain } of AFFILIATE_COOKIE_ORIGINS) {
    const attributes = `secure=true; SameSite=None; domain=${domain};`;
    setCookie(origin, `is_affiliate=${isAffiliate}; ${attributes}`).catch(recordError);
  }
};

/** Tells the checkout whether the consumer came by a paid link. */
const manageAffiliateCookie = (isAffiliate: boolean) => {
  if (!getIsGuest(getStore().getState())) setAffiliateFlagToCookie(isAffiliate);
};

export const useWebViewAffiliateCookie = () => ({ manageAffiliateCookie });
