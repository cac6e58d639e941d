import type { FeedStoreRecord } from '#/features/shopping/feed/types';
import { getStoreUrl } from '#/features/shopping/stores/getStoreUrl';
import type { StoreRecord } from '#/features/shopping/stores/types';
import type { OfferSheetProps } from './types';

const fromDirectory = (store: StoreRecord): OfferSheetProps => ({
  storeId: store.id ?? '',
  storeName: store.name,
  logo: store.logo,
  storeUrl: getStoreUrl(store),
  bannerImage: store.bannerImage,
  mainImage: store.mainImage,
  merchantId: store.merchantId,
  merchantName: store.name,
  offerUrl: store.offerUrl,
  offerText: store.offerText,
  offerTerms: store.offerTerms,
  offerCouponCode: store.offerCouponCode,
  offerActive: store.offerActive,
  offerEndDate: store.offerEndDate,
  offerMinPurchase: store.offerMinPurchase,
  offerInStore: store.offerInStore,
  offerOnline: store.offerOnline,
  affiliateNetwork: store.affiliateNetwork,
  isSUPStore: store.isSingleUseCardStore,
});

const fromFeed = ({ resources, ...store }: FeedStoreRecord): OfferSheetProps => {
  const offer = store.offer ?? {};
  return {
    storeId: store.id ?? '',
    storeName: store.name,
    logo: resources?.logoUrl,
    storeUrl: store.url,
    bannerImage: resources?.bannerImageUrl,
    mainImage: resources?.imageUrl,
    merchantId: store.merchant?.id,
    merchantName: store.name,
    offerUrl: offer.url,
    offerText: offer.text,
    offerTerms: offer.terms,
    offerCouponCode: offer.couponCode,
    offerActive: offer.isActive,
    offerEndDate: offer.endsAt,
    offerMinPurchase: offer.minimumPurchaseThreshold,
    offerInStore: offer.isInStore,
    offerOnline: offer.isOnline,
    affiliateNetwork: offer.affiliateNetwork,
    isSUPStore: store.isSingleUseCardStore,
  };
};

/** `fromCategory` says that the store is the directory's, and not the feed's. */
export const bottomSheetPropConvert = (
  store: StoreRecord | FeedStoreRecord | null | undefined,
  fromCategory: boolean,
): OfferSheetProps => {
  if (!store) return { storeId: '' };
  return fromCategory ? fromDirectory(store as StoreRecord) : fromFeed(store as FeedStoreRecord);
};
