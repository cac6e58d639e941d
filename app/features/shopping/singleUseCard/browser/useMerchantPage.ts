import { useRef, useState } from 'react';

import {
  getPassCheckoutTokenEnabled,
  getSkipLoginInAppBrowserEnabled,
} from '#/core/featureFlags/selectors';
import { useAppSelector } from '#/core/state/hooks';
import { isLumoraLink } from '#/features/service/links/addresses/hosts';
import { isValidURL } from '#/features/service/links/addresses/urlText';
import { useWebViewCheckoutLogin } from '#/features/shopping/inAppBrowser/checkoutLogin/useWebViewCheckoutLogin';
import { useAddressLine } from '#/features/shopping/inAppBrowser/chrome/useAddressLine';
import { InAppBrowserType } from '#/features/shopping/inAppBrowser/constants';
import { getBrowserEventProps } from '#/features/shopping/inAppBrowser/events/browserEventProps';
import { logWebError } from '#/features/shopping/inAppBrowser/events/pageErrors';
import { usePageLoads } from '#/features/shopping/inAppBrowser/events/usePageLoads';
import { answerPages } from '#/features/shopping/inAppBrowser/page/pageRequests';
import { CAPABILITY_STATEMENT } from '#/features/shopping/inAppBrowser/page/scripts';
import { shouldLoad } from '#/features/shopping/inAppBrowser/page/shouldLoad';
import type { WebViewEvents } from '#/platform/pages/webView.types';
import { randomUUID } from '#/platform/security/randomUUID';
import type { GhostCardBrowserParams } from '../types';
import type { PaymentFormMark, ViewRef } from './types';
import { useCardSites } from './useCardSites';
import { usePostCheckoutOffers } from './usePostCheckoutOffers';

const inAppBrowserType = InAppBrowserType.GhostCardBrowser;
const EVERY_ADDRESS = ['.*'];

const isSamePage = (one: string, other: string) => {
  if (!one || !other) return false;
  const [a, b] = [new URL(one), new URL(other)];
  return a.host === b.host && a.pathname === b.pathname;
};

/** Follows the merchant's pages: their loads, their address and what they post. */
export const useMerchantPage = (params: GhostCardBrowserParams, view: ViewRef) => {
  const { id: storeId, name: storeName, url: openingUrl, productId, productName } = params.merchant;
  const passesToken = useAppSelector(getPassCheckoutTokenEnabled);
  const skipsLogin = useAppSelector(getSkipLoginInAppBrowserEnabled);
  const [sessionId] = useState(() => params.sessionId ?? randomUUID());
  const [paymentForm, setPaymentForm] = useState<PaymentFormMark>();
  // Several reports may come before the next drawing.
  const currentUrl = useRef('');

  const address = useAddressLine();
  const cardSites = useCardSites(openingUrl);
  const { doLoginCookieCheck, handleCheckoutLoginToken } = useWebViewCheckoutLogin(view);
  const offerAfterCheckout = usePostCheckoutOffers(params);
  const loads = usePageLoads(openingUrl, () =>
    getBrowserEventProps({
      inAppBrowserType,
      sessionId,
      url: currentUrl.current || openingUrl,
      storeId,
      storeName,
      productId,
      productName,
    }),
  );

  const onMessage = answerPages({
    CHECKOUT_TOKEN_REQUEST: skipsLogin ? handleCheckoutLoginToken : undefined,
  });

  const events: WebViewEvents = {
    ...loads.events,
    injectedJavaScript: passesToken ? CAPABILITY_STATEMENT : '',
    onMessage: passesToken ? onMessage : undefined,
    onShouldStartLoadWithRequest: request => shouldLoad(request, EVERY_ADDRESS),
    onNavigationStateChange: page => {
      const { url, isPending } = page;
      cardSites.follow(page);
      doLoginCookieCheck();
      // Judged by the address before this report, so the mark goes one report after its page.
      const urlBefore = currentUrl.current;
      setPaymentForm(mark => (mark && isSamePage(mark.url, urlBefore) ? mark : undefined));
      if (isLumoraLink(url)) return;
      address.update(url, isPending);
      if (!isValidURL(url)) return;
      currentUrl.current = url;
      offerAfterCheckout(url);
    },
    onError: ({ url, description, title }) =>
      logWebError({
        url: openingUrl,
        redirectedUrl: url,
        errorMessage: description,
        errorTitle: title,
        inAppBrowserType,
        merchantId: params.merchant.shopDirectoryMerchantId,
        storeId: storeId?.toString(),
        productId,
        productName,
      }),
  };

  return {
    events,
    header: { ...address.line, ...loads.history },
    progressBar: loads.progressBar,
    paymentForm,
    markPaymentForm: () => setPaymentForm({ url: currentUrl.current }),
    cardSites,
    doLoginCookieCheck,
  };
};
