import { amplitudeClient } from '#/core/analytics/facade';
import { isNativeDisplayEvent } from './adKinds';
import { ADS_SHOP_AD_SLOT4, DEFAULT_AD_CONTEXT, DEFAULT_AD_FORMAT } from './constants';
import type { AdEventRecord } from './types';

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
