/*
 * Brings tapped stores, offers, feed stores, products and ads into the one merchant shape of the
 * single-use-card browser. Offers and feed stores are first renamed to fit a TappedStore and then
 * go through mapStoreToGhostCardMerchant, which holds the rules for defaults and for the choice of
 * URL. Products and ads are built directly. The mappers leave config unset;
 * extractGhostCardMerchantConfig looks it up separately by merchant id.
 */
import type { CardProduct } from '../products/cards/types';

/** A store as the single-use-card browser takes it. */
export interface GhostCardMerchant {
  name: string;
  logo: string;
  /** The store's id. */
  id?: string | number;
  shopDirectoryMerchantId: string;
  url: string;
  categoryName?: string;
  productId?: string;
  productName?: string;
  /** How the card works at this merchant. */
  config?: unknown;
}

export interface TappedStore {
  name?: string;
  logo?: string;
  id?: string | number;
  merchantId?: string | number;
  storeUrl?: string;
  offerUrl?: string;
  isSingleUseCardStore?: boolean;
}

export interface TappedOffer {
  storeName?: string;
  logo?: string;
  storeId?: string | number;
  merchantId?: string | number;
  storeUrl?: string;
  offerUrl?: string;
  isSUPStore?: boolean;
}

export interface TappedFeedStore {
  name: string;
  id?: string | number;
  url?: string;
  merchant?: { id: string };
  resources?: { logoUrl?: string };
  offer?: { url?: string };
  isSingleUseCardStore?: boolean;
}

export interface TappedAd {
  clickUrl?: string;
  storeId?: string | number;
  merchantId?: string | number;
  singleUsePayment?: {
    name: string;
    logo?: string;
    storeId: string | number;
    merchantId: string | number;
  };
}

/**
 * Keys are strings, so the id is converted first: 42 and '42' find the same entry. An id without
 * an entry gives undefined.
 */
export const extractGhostCardMerchantConfig = (
  merchantId: string | number,
  configs: Record<string, unknown>,
): unknown => configs[String(merchantId)];

/**
 * The offer's URL is used only when the caller asks for it and it is not empty. With useOfferUrl
 * true, a storeUrl 'a' and an offerUrl '', the result is 'a'.
 */
export const mapStoreToGhostCardMerchant = (
  { name = '', logo = '', id, merchantId, storeUrl, offerUrl }: TappedStore,
  useOfferUrl = false,
  categoryName?: string,
): GhostCardMerchant => ({
  name,
  logo,
  id,
  shopDirectoryMerchantId: String(merchantId),
  url: String((useOfferUrl && offerUrl) || storeUrl),
  categoryName,
});

/**
 * Only the name and the id are called differently in an offer, so these are renamed and the rest
 * is spread. The URL rule of the store mapper applies unchanged.
 */
export const mapAffiliateOfferToGhostCardMerchant = (
  { storeName, storeId, ...offer }: TappedOffer,
  useOfferUrl = false,
  categoryName?: string,
) =>
  mapStoreToGhostCardMerchant(
    { ...offer, name: storeName, id: storeId },
    useOfferUrl,
    categoryName,
  );

/**
 * Flattens the nested merchant, resources and offer, each of which may be absent. A missing logo
 * arrives as undefined, so the store mapper's default of '' applies.
 */
export const mapFeedStoreToGhostCardMerchant = (
  { name, url, id, merchant, resources, offer }: TappedFeedStore,
  useOfferUrl = false,
  categoryName?: string,
) =>
  mapStoreToGhostCardMerchant(
    {
      name,
      id,
      logo: resources?.logoUrl,
      merchantId: merchant?.id,
      storeUrl: url,
      offerUrl: offer?.url,
    },
    useOfferUrl,
    categoryName,
  );

/**
 * There is no offer URL to choose here, so productUrl is the address. The ?? turns null into '' as
 * well, which a default in the destructuring would not do.
 */
export const mapProductToGhostCardMerchant = (
  { merchantName, merchantLogoUrl, storeId, merchantId, productUrl, id, name }: CardProduct,
  categoryName?: string,
): GhostCardMerchant => ({
  name: merchantName ?? '',
  logo: merchantLogoUrl ?? '',
  id: String(storeId),
  shopDirectoryMerchantId: String(merchantId),
  url: String(productUrl),
  productId: id,
  productName: name,
  categoryName,
});

/**
 * Both ids come from singleUsePayment, not from the fields of the same name on the ad itself.
 */
export const mapAdEventToGhostCardMerchant = ({
  clickUrl,
  singleUsePayment,
}: TappedAd): GhostCardMerchant => ({
  name: singleUsePayment?.name ?? '',
  logo: singleUsePayment?.logo ?? '',
  id: String(singleUsePayment?.storeId),
  shopDirectoryMerchantId: String(singleUsePayment?.merchantId),
  url: String(clickUrl),
});
