import { amplitudeClient } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';
import { openLinkingURL } from '#/features/service/links/openUrl';
import { deepLinkLookup } from '#/features/service/links/readDeepLink';
import { isNativeDisplayEvent } from './adKinds';
import { ADS_SHOP_AD_SLOT4, DEFAULT_AD_CONTEXT, DEFAULT_AD_FORMAT } from './constants';
import type { AdEventRecord, StorefrontAdAnalytics } from './types';

const WEB_ADDRESS = /^https?:\/\//i;

/** Tells the ad's owner of a view or a click. Nobody waits for it, and it is never repeated. */
export const fireImpression = (url: string | null | undefined) => {
  if (url && WEB_ADDRESS.test(url)) fetch(url, { method: 'GET', mode: 'no-cors' }).catch(() => {});
};

export const adIdsOf = (event?: AdEventRecord) => ({
  adId: event?.adId,
  creativeId: event?.creativeId,
  flightId: event?.flightId,
  campaignId: event?.campaignId,
  advertiserId: event?.advertiserId,
});

/** Where and how an ad was pressed. */
export interface AdClick {
  event: AdEventRecord;
  /** The ad's index in its carousel. */
  position?: number;
  /** The slot. */
  adPosition?: string;
  /** The part of the ad that was pressed. */
  actionArea?: string;
  context?: string;
  adFormat?: string;
  spotlightVideoEnabled?: boolean;
}

interface LoggedClick extends AdClick {
  eventName: string;
  shopUrl?: string;
  /** The `sessionId` of the browser that the click opens. */
  iabToken?: string;
}

export const logClickEvent = ({ event, eventName, ...click }: LoggedClick) => {
  const { storeId, merchantId } = event.singleUsePayment ?? event;
  fireImpression(event.clickImpressionUrl);
  amplitudeClient.logEventWithProps(eventName, {
    ...adIdsOf(event),
    context: click.context ?? DEFAULT_AD_CONTEXT,
    shopUrl: click.shopUrl,
    storeId,
    merchantId,
    merchantName: event.singleUsePayment?.name,
    adPosition: click.adPosition,
    adFormat: click.adFormat ?? DEFAULT_AD_FORMAT,
    actionArea: click.actionArea,
    position: click.position,
    video: isNativeDisplayEvent(event) && click.spotlightVideoEnabled ? event.videoUrl : '',
    iab_token: click.iabToken,
  });
};

export const logAdmobClickEvent = (
  adPosition: string = ADS_SHOP_AD_SLOT4,
  event?: AdEventRecord,
  position?: number,
) => {
  fireImpression(event?.clickImpressionUrl);
  amplitudeClient.logEventWithProps('Ads - Banner - Click', {
    ...adIdsOf(event),
    adPosition,
    adFormat: 'Admob',
    position,
    tabName: 'Store Directory',
  });
};

export const trackAndOpenStorefront = ({ asSheet, ...click }: AdClick & { asSheet?: boolean }) => {
  const { event: adEvent } = click;
  const analytics: StorefrontAdAnalytics = {
    adsPosition: click.adPosition,
    adFormat: click.adFormat ?? DEFAULT_AD_FORMAT,
    actionArea: click.actionArea,
    position: click.position,
    context: click.context ?? DEFAULT_AD_CONTEXT,
  };
  if (asSheet) {
    const storeId = String(deepLinkLookup(adEvent.clickUrl)?.options.storeId);
    NavigationService.navigate('storefrontsBottomSheet', { storeId, adEvent, analytics });
  } else {
    openLinkingURL({ url: adEvent.clickUrl, navigationParams: { adEvent, analytics } });
  }
  logClickEvent({
    ...click,
    shopUrl: adEvent.clickUrl,
    eventName: asSheet
      ? 'ShopDirectory - Storefront Drawer - Open'
      : 'ShopDirectory - Storefront Entry - Click',
  });
};
