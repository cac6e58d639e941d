import { analyticsEventNames as names } from '#/core/analytics/eventNames';
import { amplitudeClient, type EventProperties } from '#/core/analytics/facade';
import { getIsADeniedMerchantOnPostCheckoutAdsInn } from '#/core/featureFlags/merchantSelectors';
import {
  getPassCheckoutTokenEnabled,
  getPostCheckoutAdsInnEnabled,
  getSkipLoginInAppBrowserEnabled,
} from '#/core/featureFlags/selectors';
import { isRecord } from '#/core/helpers/foreignValues';
import { useAppSelector } from '#/core/state/hooks';
import { getPersonalizedAdsEnabledAndOptin } from '#/features/account/consumer/preferenceSelectors';
import { handlePostCheckoutAds } from '#/features/shopping/ads/postCheckout/handlePostCheckoutAds';
import { PaymentMethod } from '../constants';
import type { BrowserEventProps } from '../events/browserEventProps';
import type { InAppBrowserParams } from '../types';
import { answerPages } from './pageRequests';

interface Browser {
  params: InAppBrowserParams;
  showsFavorites: boolean;
  getEventProps: () => BrowserEventProps;
  /** Where the view itself last navigated to. */
  getLastUrl: () => string;
  onTokenRequest: (origin: string) => void;
  onLocationChange: (url: string) => void;
  onPageHtml: (html: string) => void;
  onPurchase: () => void;
}

/** The handler of what pages post, or none while no feature listens to them. */
export const usePageMessages = (browser: Browser) => {
  const { url, merchantId, storeId, productId, productName, isProduct, categoryName } =
    browser.params;
  const passesToken = useAppSelector(getPassCheckoutTokenEnabled);
  const skipsLogin = useAppSelector(getSkipLoginInAppBrowserEnabled);
  const hasAds = useAppSelector(getPostCheckoutAdsInnEnabled);
  const isDeniedAds = useAppSelector(getIsADeniedMerchantOnPostCheckoutAdsInn(merchantId ?? 0));
  const wantsAds = useAppSelector(getPersonalizedAdsEnabledAndOptin);
  if (!browser.showsFavorites && !hasAds && !passesToken) return undefined;

  const logCheckout = (name: string, properties?: EventProperties) =>
    amplitudeClient.logEventWithProps(name, {
      ...properties,
      ...browser.getEventProps(),
      payment_method: PaymentMethod.LUMORA,
    });

  const offerAds = () => {
    if (!hasAds || isDeniedAds || !wantsAds) return;
    const product = { productId, productName, isProduct: Boolean(isProduct) };
    handlePostCheckoutAds({ url, merchantId, storeId, categoryName, ...product });
  };

  return answerPages(
    {
      CHECKOUT_TOKEN_REQUEST: skipsLogin && passesToken ? browser.onTokenRequest : undefined,
      locationChange: browser.onLocationChange,
      innerHTML: browser.onPageHtml,
      checkoutCompleted: offerAds,
      onCheckoutLoaded: () => logCheckout(names.BROWSER_CHECKOUT_LOADED),
      onCheckoutError: payload => {
        const { error, errorCode } = isRecord(payload) ? payload : {};
        logCheckout(names.BROWSER_CHECKOUT_ERROR, { error, error_code: errorCode });
      },
      onOrderComplete: () => {
        browser.onPurchase();
        logCheckout(names.BROWSER_CHECKOUT_COMPLETED);
        amplitudeClient.logEvent('Completed Order Transaction - Track Guest ID');
      },
      onSignUpStart: () => amplitudeClient.logEvent('Start Sign Up - Track Guest ID'),
      onSignUpComplete: () => amplitudeClient.logEvent('Completed Sign Up - Track Guest ID'),
    },
    browser.getLastUrl,
  );
};
