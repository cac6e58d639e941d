import type { AdEventRecord } from '#/features/shopping/ads/types';
import type { FeedStoreOffer, FeedStoreRecord } from '#/features/shopping/feed/types';
import type { StoreRecord } from '#/features/shopping/stores/types';
import { recordedCalls } from '#/platform/measuring/calls.web';

export const SHOP_URL = 'https://fern.test/';
export const OFFER_URL = 'https://fern.test/sale';

export const AD = {
  adId: 41,
  flightId: 42,
  impressionUrl: 'https://ads.test/seen',
  clickImpressionUrl: 'https://ads.test/clicked',
} as AdEventRecord;

export const aStore = (fields?: Partial<StoreRecord>): StoreRecord => ({
  id: '20002',
  name: 'Fern',
  merchantId: 100_002,
  storeUrl: SHOP_URL,
  mainImage: 'https://pictures.test/main',
  featuredImage: 'https://pictures.test/featured',
  logo: 'https://pictures.test/logo',
  hasLocations: false,
  isSingleUseCardStore: false,
  ...fields,
});

export const aFeedStore = (fields?: Partial<FeedStoreRecord>): FeedStoreRecord => ({
  id: '20002',
  name: 'Fern',
  merchant: { id: '100002' },
  url: SHOP_URL,
  resources: {
    imageUrl: 'https://pictures.test/main',
    logoUrl: 'https://pictures.test/logo',
    bannerImageUrl: '',
  },
  isSingleUseCardStore: false,
  ...fields,
});

export const aFeedOffer = (fields?: Partial<FeedStoreOffer>) =>
  ({ text: 'Half off', url: OFFER_URL, endsAt: '2999-01-01', ...fields }) as FeedStoreOffer;

/** The properties of each product-analytics event of this name. */
export const eventsNamed = (name: string) =>
  recordedCalls('productAnalytics')
    .filter(({ details }) => details[0] === name)
    .map(({ details }) => details[1] as Record<string, unknown>);

export const storeClicks = () => eventsNamed('ShopDirectory - Store - Click');
