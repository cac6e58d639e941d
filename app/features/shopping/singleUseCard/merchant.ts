import type { AdEventRecord } from '#/features/shopping/ads/types';
import type { FeedStoreRecord } from '#/features/shopping/feed/types';
import type { OfferSheetProps } from '#/features/shopping/offers/types';
import type { CardProduct } from '#/features/shopping/products/cards/types';
import { getStoreUrl } from '#/features/shopping/stores/getStoreUrl';
import type { StoreRecord } from '#/features/shopping/stores/types';

/** How the card works at one merchant. */
export interface GhostCardMerchantConfig {
  proxyCheckUrl?: string;
  /** A cart with a total but no products still counts. */
  emptyCartCheckoutAllowed?: boolean;
  /** For so long after its date an order counts as pending. */
  finalizedOrderDelayHours?: number | string;
  /** An order shows the card's transactions. */
  loadOrderDetails?: boolean;
}

/** By the merchant's id in the shop directory. */
export type GhostCardMerchantConfigs = Partial<Record<string, GhostCardMerchantConfig>>;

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
  config?: GhostCardMerchantConfig;
}

/** A store of the directory, or what an ad or a suggestion knows of one. */
export type OpenableStore = Partial<
  Pick<StoreRecord, 'name' | 'logo' | 'storeUrl' | 'organicStoreUrl' | 'offerUrl'>
> & { id?: string | number; merchantId?: string | number; isSingleUseCardStore?: boolean };

export const extractGhostCardMerchantConfig = (
  merchantId: string | number | null | undefined,
  configs: GhostCardMerchantConfigs,
) => (merchantId ? configs[merchantId] : undefined);

export const mapStoreToGhostCardMerchant = (
  { name = '', logo = '', id, merchantId, offerUrl, ...links }: OpenableStore,
  useOfferUrl = false,
  categoryName?: string,
): GhostCardMerchant => ({
  name,
  logo,
  id,
  shopDirectoryMerchantId: String(merchantId ?? ''),
  url: (useOfferUrl && offerUrl) || getStoreUrl(links) || '',
  categoryName,
});

export const mapAffiliateOfferToGhostCardMerchant = (
  { storeName, storeId, ...offer }: OfferSheetProps,
  useOfferUrl = false,
  categoryName?: string,
) =>
  mapStoreToGhostCardMerchant(
    { ...offer, name: storeName, id: storeId },
    useOfferUrl,
    categoryName,
  );

export const mapFeedStoreToGhostCardMerchant = (
  { name, url, id, merchant, resources, offer }: FeedStoreRecord,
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

export const mapAdEventToGhostCardMerchant = ({
  clickUrl,
  singleUsePayment,
}: AdEventRecord): GhostCardMerchant => ({
  name: singleUsePayment?.name ?? '',
  logo: singleUsePayment?.logo ?? '',
  id: String(singleUsePayment?.storeId),
  shopDirectoryMerchantId: String(singleUsePayment?.merchantId),
  url: clickUrl,
});
