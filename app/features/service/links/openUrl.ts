import { Keyboard } from 'react-native';

import type { EventProperties } from '#/core/analytics/facade';
import { getIsADeniedMerchantOnInAppBrowser } from '#/core/featureFlags/merchantSelectors';
import { getInAppBrowserEnabled, getLogInAppBrowserEvents } from '#/core/featureFlags/selectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { getStore } from '#/core/state/storeHolder';
import { recordError } from '#/platform/measuring/crashLog';
import { openInBrowser, openURL } from '#/platform/system/linking';
import { SERVICE_DOMAINS } from './addresses/hosts';
import { isUrlForceInOsBrowser, isValidURL, sanitizeUrl } from './addresses/urlText';
import { logDeeplinkAmplitude } from './linkEvents';
import { openDeepLink } from './openDeepLink';
import { isDeepLink } from './readDeepLink';

export interface OpenLinkOptions {
  url: string;
  /** Event that counts openings from this source. */
  amplitudeEventTag?: string;
  amplitudeProperties?: EventProperties;
  /** For the screen, when the address names one. */
  navigationParams?: Record<string, unknown>;
  forceExternalBrowser?: boolean;
  hideBrowserMenuAndControls?: boolean;
  shouldReplaceCurrentRoute?: boolean;
  onBrowserClose?: () => void;
  storeId?: string | number;
  storeName?: string;
  merchantId?: string | number;
  categoryName?: string;
  productId?: string;
  productName?: string;
  isProduct?: boolean;
  isFavorited?: boolean;
  /** Names one visit in the events of the tap and of the browser. */
  sessionId?: string;
}

interface BrowserFlags {
  isInAppBrowserEnabled: boolean;
  logAmplitudeEvents: boolean;
  /** The merchant's pages don't work inside the app. */
  isDenyList: boolean;
}

const openInAppBrowser = (url: string, options: OpenLinkOptions & BrowserFlags) => {
  const params = {
    url,
    logAmplitudeEvents: options.logAmplitudeEvents,
    amplitudeEventTag: options.amplitudeEventTag,
    amplitudeProperties: options.amplitudeProperties,
    categoryName: options.categoryName,
    onBrowserClose: options.onBrowserClose,
    hideBrowserMenuAndControls: options.hideBrowserMenuAndControls,
    storeId: options.storeId,
    storeName: options.storeName,
    merchantId: options.merchantId,
    productId: options.productId,
    productName: options.productName,
    isFavorited: options.isFavorited,
    isProduct: options.isProduct,
    sessionId: options.sessionId,
  };
  if (options.shouldReplaceCurrentRoute) {
    NavigationService.navigateReplace({ routeName: 'inAppBrowser', params });
  } else {
    NavigationService.navigate('inAppBrowser', params);
  }
};

const openValidUrl = (url: string, options: OpenLinkOptions & BrowserFlags) => {
  const { amplitudeEventTag: tag, amplitudeProperties: properties } = options;
  const log = (success: boolean, extra: EventProperties) =>
    logDeeplinkAmplitude(success, tag, properties, extra);
  const openOutside = async (way: EventProperties) => {
    try {
      await (SERVICE_DOMAINS.includes(new URL(url).hostname) ? openInBrowser : openURL)(url);
    } catch (error) {
      log(false, { canOpen: false });
      throw error;
    }
    log(true, way);
  };

  if (options.isInAppBrowserEnabled && isUrlForceInOsBrowser(url))
    return openOutside({ forceOSBrowser: true });
  if (isDeepLink(url)) return openDeepLink(url, options.navigationParams, tag, properties);
  if (options.isInAppBrowserEnabled && !options.forceExternalBrowser && !options.isDenyList) {
    log(true, { inAppBrowser: true });
    return openInAppBrowser(url, options);
  }
  return openOutside({ inAppBrowser: false, external: true });
};

export const openLinkingURLWithFlags = (
  options: OpenLinkOptions & BrowserFlags,
): false | undefined => {
  const url = sanitizeUrl(options.url);
  if (!isValidURL(url)) {
    recordError(new Error(`OpenLinkingURL error - Malformation URL ${String(url)}`));
    logDeeplinkAmplitude(false, options.amplitudeEventTag, options.amplitudeProperties, {
      invalidUrl: url,
      isValidURL: false,
    });
    return false;
  }
  // A caller may still close the screen that the link stood on.
  Promise.resolve()
    .then(() => openValidUrl(url, options))
    .catch(recordError);
  return undefined;
};

/** Opens a web address where it belongs: on a screen of the app, in its browser, or outside. */
export const openLinkingURL = (options: OpenLinkOptions): false | undefined => {
  const state = getStore().getState();
  Keyboard.dismiss();
  return openLinkingURLWithFlags({
    ...options,
    isInAppBrowserEnabled: getInAppBrowserEnabled(state),
    logAmplitudeEvents: getLogInAppBrowserEvents(state),
    isDenyList:
      options.merchantId !== undefined &&
      getIsADeniedMerchantOnInAppBrowser(state)(options.merchantId),
  });
};

/** A page of the content service. */
export const openBuilderInBrowser = (options: OpenLinkOptions) =>
  openLinkingURL({ hideBrowserMenuAndControls: true, ...options });
