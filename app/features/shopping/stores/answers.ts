import type { LocationResource } from '#/features/inStore/locations/answers';
import type { LocationRecord } from '#/features/inStore/locations/types';

/** Any resource of the store directory, or a reference to one. */
export interface Resource {
  id: string;
  type?: string;
}

export interface StoreAttributes {
  name: string;
  highlight?: unknown;
  main_image_url: string;
  featured_image_url?: string | null;
  new_logo_url: string;
  banner_image_url?: string | null;
  has_locations: boolean;
  service?: boolean;
  offer_text?: string | null;
  offer_terms?: string | null;
  offer_url?: string | null;
  offer_cta_title?: string | null;
  offer_active?: boolean | null;
  offer_starts_at?: string | null;
  offer_ends_at?: string | null;
  offer_coupon_code?: string | null;
  offer_min_purchase_threshold?: number | null;
  offer_teaser?: string | null;
  offer_in_store?: boolean | null;
  offer_online?: boolean | null;
  offer_affiliate_network?: string | null;
  merchant_id: number;
  in_store_only?: boolean;
  select_locations_only?: boolean;
  single_use_payment: boolean;
  tier_level?: string | null;
  description?: string | null;
  shop_url: string;
}

export interface StoreResource extends Resource {
  attributes: StoreAttributes;
  relationships?: { locations?: { data?: Resource | null } };
  /** Never sent: the app joins it in from the answer's included locations. */
  location?: LocationRecord;
}

export interface PageLinks {
  /** The whole address of the next page. */
  next?: string | null;
}

export interface StoresAnswer {
  data?: StoreResource[];
  included?: LocationResource[];
  links?: PageLinks;
  meta?: {
    total?: number;
    /** Never sent: set where stores were taken out of the page, and `total` no longer tells. */
    hasMorePages?: boolean;
    category?: { slug: string; name: string };
  };
}

export interface StoreAnswer {
  data?: StoreResource;
}
