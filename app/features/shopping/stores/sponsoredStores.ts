import type { FeedStoreRecord } from '#/features/shopping/feed/types';
import { getStoreUrl } from './getStoreUrl';
import type { SponsoredStoreRecord, StoreRecord } from './types';

const hasOffer = ({ offerText, offerUrl }: StoreRecord) => Boolean(offerText || offerUrl);

/** Any one of the active filters lets a sponsored store through. */
export const passesFilters = (store: StoreRecord, filters: readonly string[] = []) =>
  filters.length === 0 ||
  (filters.includes('has_in_store') && store.hasLocations) ||
  (filters.includes('has_offer') && hasOffer(store));

export const toFeedStore = ({ adEvent, ...store }: SponsoredStoreRecord): FeedStoreRecord => ({
  id: store.id,
  url: getStoreUrl(store) ?? '',
  name: store.name,
  isSingleUseCardStore: store.isSingleUseCardStore,
  resources: { logoUrl: store.logo, imageUrl: store.mainImage },
  merchant: { id: String(store.merchantId) },
  inStore: store.hasLocations
    ? { isInStoreOnly: store.inStoreOnly, isSelectLocationsOnly: store.selectLocationsOnly }
    : null,
  offer: hasOffer(store)
    ? {
        text: store.offerText,
        url: store.offerUrl,
        teaser: store.offerTeaser,
        terms: store.offerTerms,
        ctaTitle: store.offerCtaTitle,
        affiliateNetwork: store.affiliateNetwork,
        isInStore: store.offerInStore,
        isOnline: store.offerOnline,
      }
    : null,
  ads: {
    adId: adEvent.adId,
    creativeId: adEvent.creativeId,
    flightId: adEvent.flightId,
    campaignId: adEvent.campaignId,
    advertiserId: adEvent.advertiserId,
    impressionUrl: adEvent.impressionUrl,
    clickImpressionUrl: adEvent.clickImpressionUrl,
  },
});
