import type { SponsoredStoreAdvertiser } from '#/features/shopping/ads/types';
import type { ProductRecord } from '#/features/shopping/products/types';

/** An ad for a store. The optional fields come from the bidding search alone. */
export interface SponsoredSearchAd {
  id: string;
  term: string;
  clickUrl: string;
  imageUrl: string;
  impressionUrl: string;
  source?: string;
  name?: string;
  merchantId?: number;
  singleUsePayment?: boolean;
}

interface CatalogPrice {
  /** In minor units. */
  integral?: number;
  value?: string;
}

/** An offer of the outside product catalog. */
export interface CatalogOffer {
  id: string | number;
  title: string;
  merchantId: number;
  images?: { image?: ({ value?: string } | null)[] };
  url: { value: string };
  price: Required<CatalogPrice>;
  originalPrice?: CatalogPrice | null;
  stock?: string;
}

/** One of our stores that pays for its place in the search. */
export type Advertiser = Omit<SponsoredStoreAdvertiser, 'avd_id'>;

export interface SponsoredQuerySuggestion {
  id: string;
  querySuggestion: string;
  sponsored: true;
  imageUrl: string;
  source?: string;
  clickUrl: string;
  impressionUrl: string;
  merchant?: Advertiser;
}

export interface SponsoredStoreResult {
  id: string;
  key: string;
  logo: string;
  name: string;
  storeUrl: string;
  impressionUrl: string;
  sponsored: true;
  adNetwork?: string;
  isSingleUseCardStore?: boolean;
  merchantId?: number;
}

export type SponsoredProductResult = ProductRecord & { isSponsored: true };
