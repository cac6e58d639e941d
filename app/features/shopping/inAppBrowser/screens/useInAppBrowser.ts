import { useEffect, useRef, useState } from 'react';
import { useThrottledCallback } from 'use-debounce';

import { amplitudeClient } from '#/core/analytics/facade';
import { getInAppBrowserOriginWhitelist } from '#/core/featureFlags/fieldSelectors';
import { getIsAMerchantSPA } from '#/core/featureFlags/merchantSelectors';
import {
  getIabOnErrorPreventDefaultEnabled,
  getOtbInApBrowserEnabled,
  getPassCheckoutTokenEnabled,
  getSkipLoginInAppBrowserEnabled,
} from '#/core/featureFlags/selectors';
import { isAndroid } from '#/core/helpers/platform';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackButton } from '#/core/navigation/useBackButton';
import { useAppSelector, useAppStore } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { getCreditLimit } from '#/features/account/creditLimit/actions';
import { reloadAfterShopping } from '#/features/paying/orders/state/loadingActions';
import { isLumoraLink } from '#/features/service/links/addresses/hosts';
import type { WebViewEvents, WebViewHandle } from '#/platform/pages/webView.types';
import { randomUUID } from '#/platform/security/randomUUID';
import { useWebViewCheckoutLogin } from '../checkoutLogin/useWebViewCheckoutLogin';
import { openActionsSheet } from '../chrome/browserActions';
import { useAddressLine } from '../chrome/useAddressLine';
import { InAppBrowserType } from '../constants';
import { getBrowserEventProps } from '../events/browserEventProps';
import { logWebError } from '../events/pageErrors';
import { usePageLoads } from '../events/usePageLoads';
import { useBrowserFavorite } from '../favorites/useBrowserFavorite';
import { CAPABILITY_STATEMENT, LOCATION_CHANGE_SCRIPT } from '../page/scripts';
import { shouldLoad } from '../page/shouldLoad';
import { usePageMessages } from '../page/usePageMessages';
import type { InAppBrowserParams } from '../types';
import { useWebViewAffiliateCookie } from '../useWebViewAffiliateCookie';
import { menuActions } from './menuActions';

const inAppBrowserType = InAppBrowserType.InAppBrowser;
/** Between two loads that a page brings about. */
const PURCHASE_PAUSE = 5000;

const getInjectedScript = (state: RootState, merchantId: string | number = 0) =>
  (isAndroid && getIsAMerchantSPA(merchantId)(state) ? LOCATION_CHANGE_SCRIPT : '') +
  (getPassCheckoutTokenEnabled(state) ? CAPABILITY_STATEMENT : '');

const logVisit = (step: 'Viewed' | 'Dismissed', params: InAppBrowserParams) => {
  if (!params.logAmplitudeEvents) return;
  const name = [step, '-', params.amplitudeEventTag, 'Web view'].filter(Boolean).join(' ');
  amplitudeClient.logEventWithProps(name, params.amplitudeProperties);
};

/** Runs once: a second press would close the screen underneath too. */
const useClose = (params: InAppBrowserParams) => {
  const { manageAffiliateCookie } = useWebViewAffiliateCookie();
  const isClosed = useRef(false);
  return () => {
    if (isClosed.current) return;
    isClosed.current = true;
    manageAffiliateCookie(false);
    logVisit('Dismissed', params);
    params.onBrowserClose?.();
    if (NavigationService.canGoBack()) NavigationService.goBack();
  };
};

/** Everything that happens between the opening of the browser and its close. */
export const useInAppBrowser = (params: InAppBrowserParams) => {
  const { url, storeId, merchantId, productId, productName } = params;
  const store = useAppStore();
  const view = useRef<WebViewHandle>(null);
  const [sessionId] = useState(() => params.sessionId ?? randomUUID());
  const lastUrl = useRef(url);
  const getEventProps = () =>
    getBrowserEventProps({ ...params, inAppBrowserType, sessionId, url: lastUrl.current });

  const address = useAddressLine();
  const loads = usePageLoads(url, getEventProps);
  const login = useWebViewCheckoutLogin(view);
  const favorite = useBrowserFavorite(params, address.url, view);
  const injectedJavaScript = useAppSelector(state => getInjectedScript(state, merchantId));
  const reload = () => void store.dispatch(reloadAfterShopping());
  const onPurchase = useThrottledCallback(reload, PURCHASE_PAUSE);
  const onMessage = usePageMessages({
    params,
    showsFavorites: favorite.isShown,
    getEventProps,
    getLastUrl: () => lastUrl.current,
    onTokenRequest: login.handleCheckoutLoginToken,
    onLocationChange: address.update,
    onPageHtml: favorite.onPageHtml,
    onPurchase,
  });

  useEffect(() => {
    if (getOtbInApBrowserEnabled(store.getState())) store.dispatch(getCreditLimit());
  }, [store]);
  // As the browser closes.
  useEffect(() => () => void store.dispatch(reloadAfterShopping()), [store]);

  const close = useClose(params);
  useBackButton(() => (loads.history.canGoBack ? view.current?.goBack() : close()));

  const pageEvents: WebViewEvents = {
    ...loads.events,
    injectedJavaScript: injectedJavaScript || undefined,
    onMessage,
    onShouldStartLoadWithRequest: request =>
      shouldLoad(request, getInAppBrowserOriginWhitelist(store.getState())),
    onLoadEnd: page => {
      loads.events.onLoadEnd(page);
      logVisit('Viewed', params);
    },
    onNavigationStateChange: page => {
      lastUrl.current = page.url;
      if (getSkipLoginInAppBrowserEnabled(store.getState())) login.doLoginCookieCheck();
      if (!isLumoraLink(page.url)) address.update(page.url, page.isPending);
    },
    onError: error => {
      if (getIabOnErrorPreventDefaultEnabled(store.getState())) error.preventDefault();
      logWebError({
        url,
        redirectedUrl: error.url,
        errorMessage: error.description,
        errorTitle: error.title,
        inAppBrowserType,
        merchantId: merchantId?.toString(),
        storeId: storeId?.toString(),
        productId,
        productName,
      });
    },
  };

  const header = {
    ...address.line,
    ...loads.history,
    onBackPress: () => view.current?.goBack(),
    onForwardPress: () => view.current?.goForward(),
    onMenuPress: () => openActionsSheet(view, menuActions(params, view, getEventProps)),
    onClosePress: close,
  };

  return { view, pageEvents, header, progressBar: loads.progressBar, favorite };
};
