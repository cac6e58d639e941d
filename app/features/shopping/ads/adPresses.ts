import { NavigationService } from '#/core/navigation/NavigationService';
import { openLinkingURL } from '#/features/service/links/openUrl';
import { deepLinkLookup, getDeepLinkName, isDeepLink } from '#/features/service/links/readDeepLink';
import {
  openAdInBrowser,
  openStoreInBrowser,
} from '#/features/shopping/stores/opening/openShopPages';
import { randomUUID } from '#/platform/security/randomUUID';
import { isStorefrontEvent } from './adKinds';
import { DEFAULT_AD_CONTEXT, DEFAULT_AD_FORMAT } from './constants';
import { type AdClick, logClickEvent } from './tracking';
import type { AdEventRecord, StorefrontAdAnalytics } from './types';

const EVENT_BY_COLLECTION_ROUTE: Partial<Record<string, string>> = {
  productCollectionModal: 'ShopDirectory - Collection List - Click',
  productCollectionListModal: 'ShopDirectory - Collection of Collections List - Click',
};

/** Says whether the address was a collection's, and so is dealt with. */
const trackAndOpenCollections = (click: AdClick, url: string): boolean => {
  const eventName = isDeepLink(url) && EVENT_BY_COLLECTION_ROUTE[getDeepLinkName(url) ?? ''];
  if (!eventName) return false;
  const { adId, campaignId, creativeId, advertiserId } = click.event;
  const analytics = {
    context: click.context ?? DEFAULT_AD_CONTEXT,
    adPosition: click.adPosition,
    actionArea: click.actionArea,
    adFormat: click.adFormat ?? DEFAULT_AD_FORMAT,
    adId,
    campaignId,
    creativeId,
    advertiserId,
  };
  logClickEvent({ ...click, eventName, shopUrl: url });
  openLinkingURL({ url, navigationParams: { analytics } });
  return true;
};

const trackAndOpenStorefront = ({ asSheet, ...click }: AdClick & { asSheet?: boolean }) => {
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

const logStoreClick = (click: AdClick, shopUrl: string, iabToken: string) =>
  logClickEvent({ ...click, eventName: 'ShopDirectory - Store - Click', shopUrl, iabToken });

const storeOfDeal = ({ singleUsePayment: singleUse, ...ad }: AdEventRecord) => ({
  id: singleUse?.storeId ?? ad.storeId ?? '',
  merchantId: Number(singleUse?.merchantId ?? ad.merchantId ?? ''),
  name: singleUse?.name ?? ad.name ?? '',
  logo: singleUse?.logo ?? ad.logo,
  mainImage: ad.imageUrl,
  storeUrl: ad.clickUrl,
  isSingleUseCardStore: Boolean(singleUse),
  offerTeaser: ad.dealTeaser ?? '',
  offerTerms: ad.dealTerms ?? '',
  offerText: ad.dealText ?? '',
  offerUrl: ad.dealUrl ?? '',
  offerCtaTitle: ad.dealCtaTitle ?? '',
});

const openClickUrl = (click: AdClick) => {
  const { event } = click;
  if (trackAndOpenCollections(click, event.clickUrl)) return;
  if (isStorefrontEvent(event)) {
    trackAndOpenStorefront(click);
    return;
  }
  const pressId = randomUUID();
  logStoreClick(click, event.clickUrl, pressId);
  openAdInBrowser(event, pressId);
};

export const onAdEventSelected = (ad: AdClick) => openClickUrl({ ...ad, actionArea: 'Banner' });

export const onAdCtaClicked = (ad: AdClick) => openClickUrl({ ...ad, actionArea: 'CTA' });

export const onAdShoppingBagClicked = (ad: AdClick) => {
  const click = { ...ad, actionArea: 'Shopping Bag' };
  const url = ad.event.shoppingBagUrl ?? '';
  if (trackAndOpenCollections(click, url)) return;
  const pressId = randomUUID();
  logStoreClick(click, url, pressId);
  if (isDeepLink(url)) openLinkingURL({ url, sessionId: pressId });
  else openAdInBrowser({ ...ad.event, clickUrl: url }, pressId);
};

export const onAdDealClicked = (ad: AdClick) => {
  const click = { ...ad, actionArea: 'Deals' };
  const url = ad.event.dealUrl ?? '';
  if (trackAndOpenCollections(click, url)) return;
  const pressId = randomUUID();
  if (isDeepLink(url)) openLinkingURL({ url });
  else openStoreInBrowser(storeOfDeal(ad.event), true, undefined, false, pressId);
  logStoreClick(click, url || ad.event.clickUrl, pressId);
};

export const onStorefrontClicked = (ad: AdClick) =>
  trackAndOpenStorefront({ ...ad, actionArea: 'Storefront Badge', asSheet: true });
