import { useEffect, useState } from 'react';

import { rindaleClient } from '#/core/requests/kestro/clients/rindaleClient';
import { getStore } from '#/core/state/storeHolder';
import { getIsAuthenticated } from '#/features/comingIn/auth/selectors';
import { setCookie } from '#/platform/pages/cookies';
import type { PageRef } from '../types';
import { CHECKOUT_PORTAL_API_ORIGINS } from './origins';

const MOST_FAILURES = 3;
const RENEWAL_MARGIN_MS = 600_000;

const isSignedIn = () => getIsAuthenticated(getStore().getState());

/**
 * Runs among the scripts of a page that may want the token for itself, so it calls nothing that the page can have
 * replaced. A window lists its frames before all else, under numbers that the page can't take. One whose document can
 * be read is the page's own; into any other the browser lets the message only if the portal is there.
 */
const deliveryScript = (token: string, portal: string) => {
  const message = JSON.stringify({ type: 'LUMORA_CHECKOUT_LOGIN_TOKEN', payload: token });
  return `(function () {
    'use strict';
    var count = 0;
    for (var key in window) {
      if (key !== '' + count) return;
      count += 1;
      try { if (window[key].document) continue; } catch (error) {}
      window[key].postMessage(${JSON.stringify(message)}, ${JSON.stringify(portal)});
    }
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

  const deliverToken = async (portal: string) => {
    const login = await fetchToken();
    if (login) view.current?.injectJavaScript(deliveryScript(login.checkoutLoginToken, portal));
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
    handleCheckoutLoginToken: (portal: string) => void deliverToken(portal),
  };
};

/** Lets the checkout portal know the consumer without a second log-in. Both functions are stable. */
export const useWebViewCheckoutLogin = (view: PageRef) => {
  const [{ open, ...login }] = useState(() => createCheckoutLogin(view));
  useEffect(() => open(), [open]);
  return login;
};
