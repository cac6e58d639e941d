type Text = string | null;

export interface OfferResource {
  id: string;
  type: string;
  attributes: {
    teaser?: Text;
    text?: Text;
    amount?: Text;
    exclusive?: boolean | null;
    in_store?: boolean | null;
    online?: boolean | null;
    terms?: Text;
    url?: Text;
    store_id?: number | string;
    starts_at?: Text;
    ends_at?: Text;
  };
}

export interface OfferStoreResource {
  attributes: {
    merchant_id?: number;
    name?: string;
    new_logo_url?: Text;
    offer_cta_title?: Text;
    main_image_url?: Text;
    shop_url?: string;
    single_use_payment?: boolean;
    offer_affiliate_network?: Text;
  };
}

export interface StoreOfferAnswer {
  data: OfferResource;
  /** The offer's store comes first. */
  included?: OfferStoreResource[];
}

/** One store's offer, whether the store came from the directory or from the feed. */
export interface OfferSheetProps {
  storeId: string;
  storeName?: string;
  logo?: string;
  storeUrl?: string;
  bannerImage?: Text;
  mainImage?: string;
  merchantId?: string | number;
  merchantName?: string;
  offerUrl?: Text;
  offerText?: Text;
  offerTerms?: Text;
  offerCouponCode?: Text;
  offerActive?: boolean | null;
  offerEndDate?: Text;
  offerMinPurchase?: number | null;
  offerInStore?: boolean | null;
  offerOnline?: boolean | null;
  affiliateNetwork?: Text;
  isSUPStore?: boolean;
}

/** Where the offer was pressed, for the sheet's events. */
export interface OfferOrigin {
  context?: string;
  openedWithInAppBrowser?: boolean;
  categoryName?: string;
  position?: number;
}
