import { useEffect, useState } from 'react';

import { settings } from '#/core/config/settings';
import { rindaleClient } from '#/core/requests/kestro/clients/rindaleClient';
import { getStore } from '#/core/state/storeHolder';
import { getIsAuthenticated } from '#/features/comingIn/auth/selectors';
import { setCookie } from '#/platform/pages/cookies';
import type { PageRef } from '../types';
import { CHECKOUT_PORTAL_API_ORIGINS, CHECKOUT_PORTAL_ORIGINS } from './origins';

const MOST_FAILURES = 3;
const RENEWAL_MARGIN_MS = 600_000;

const isPortal = (origin: string) =>
  [...CHECKOUT_PORTAL_ORIGINS, ...(settings.checkoutPortalOrigins ?? [])].includes(origin);

const isSignedIn = () => getIsAuthenticated(getStore().getState());

const deliveryScript = (token: string, origin: string) => {
  const message = JSON.stringify({ type: 'LUMORA_CHECKOUT_LOGIN_TOKEN', payload: token });
  return `(function () {
    var container = document.getElementById('lumora__iframe-checkout-container');
    var frame = container && container.getElementsByTagName('iframe')[0];
    if (frame) frame.contentWindow.postMessage(${JSON.stringify(message)}, ${JSON.stringify(origin)});
  })();`;
};

const createCheckoutLogin = (view: PageRef) => {
  let expiresAt = 0;
  let isFetching = false;
  let failures = 0;
  let isOpen = true;

  /** An answer that comes after the screen has closed may be the token of who has signed out. */
  const fetchToken = async () => {
    if (!isSignedIn() || failures > MOST_FAILURES) return undefined;
    try {
      const { data } = await rindaleClient.postCheckoutLoginToken();
      failures = 0;
      return isOpen && isSignedIn() ? data : undefined;
    } catch {
      failures += 1;
      return undefined;
    }
  };

  const fetchTokenAndSetAsCookie = async () => {
    isFetching = true;
    const login = await fetchToken();
    isFetching = false;
    if (!login) return;
    const { checkoutLoginToken, expiresInSeconds } = login;
    expiresAt = Date.now() + expiresInSeconds * 1000;
    const cookie = `pl_colt=${checkoutLoginToken}; Max-Age=${expiresInSeconds}; SameSite=None; Secure; HttpOnly`;
    for (const origin of CHECKOUT_PORTAL_API_ORIGINS) setCookie(origin, cookie).catch(() => {});
  };

  const deliverToken = async (origin: string) => {
    const login = await fetchToken();
    if (login) view.current?.injectJavaScript(deliveryScript(login.checkoutLoginToken, origin));
  };

  return {
    open: () => {
      isOpen = true;
      return () => {
        isOpen = false;
      };
    },
    doLoginCookieCheck: () => {
      const isDue = expiresAt - Date.now() < RENEWAL_MARGIN_MS;
      if (isDue && !isFetching) void fetchTokenAndSetAsCookie();
    },
    handleCheckoutLoginToken: (origin: string) => {
      if (isPortal(origin)) void deliverToken(origin);
    },
  };
};

/** Lets the checkout portal know the consumer without a second log-in. Both functions are stable. */
export const useWebViewCheckoutLogin = (view: PageRef) => {
  const [{ open, ...login }] = useState(() => createCheckoutLogin(view));
  useEffect(() => open(), [open]);
  return login;
};
