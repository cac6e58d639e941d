import { isValidURL, sanitizeUrl } from '#/features/service/links/addresses/urlText';
import { openLinkingURL, type OpenLinkOptions } from '#/features/service/links/openUrl';
import type { AdEventRecord } from '#/features/shopping/ads/types';
import type { FeedStoreRecord } from '#/features/shopping/feed/types';
import type { OfferSheetProps } from '#/features/shopping/offers/types';
import type { CardProduct } from '#/features/shopping/products/cards/types';
import type { SponsoredQuerySuggestion } from '#/features/shopping/search/sponsored/types';
import {
  type GhostCardMerchant,
  mapAdEventToGhostCardMerchant,
  mapAffiliateOfferToGhostCardMerchant,
  mapFeedStoreToGhostCardMerchant,
  mapProductToGhostCardMerchant,
  mapStoreToGhostCardMerchant,
  type OpenableStore,
} from '#/features/shopping/singleUseCard/merchant';
import { openGhostCardBrowser } from '#/features/shopping/singleUseCard/openGhostCardBrowser';
import { getStoreUrl } from '../getStoreUrl';

const toNumber = (id: string | number | undefined) => (id === undefined ? undefined : Number(id));

/** Stores that take the single-use card open in the browser that pays with it. */
const openItem = (
  url: string | undefined,
  options: Omit<OpenLinkOptions, 'url'>,
  toMerchant: false | undefined | (() => GhostCardMerchant),
): false | undefined => {
  if (!url) return false;
  // That browser opens web pages alone, and advertisers and editors write some of the addresses.
  const page = sanitizeUrl(url);
  if (toMerchant && isValidURL(page)) {
    return openGhostCardBrowser({ ...toMerchant(), url: page }, false, options.sessionId);
  }
  return openLinkingURL({ ...options, url });
};

export const openProductInBrowser = (
  product: CardProduct,
  isFavorited = false,
  categoryName?: string,
  sessionId?: string,
) =>
  openItem(
    product.productUrl,
    {
      categoryName,
      storeId: product.storeId,
      merchantId: product.merchantId,
      isFavorited,
      isProduct: true,
      productId: product.id,
      productName: product.name,
      sessionId,
    },
    product.isSingleUseCardStore && (() => mapProductToGhostCardMerchant(product, categoryName)),
  );

export const openAffiliateOfferInBrowser = (
  offer: OfferSheetProps,
  useOfferUrl = false,
  categoryName?: string,
  sessionId?: string,
) =>
  openItem(
    (useOfferUrl && offer.offerUrl) || offer.storeUrl,
    {
      storeId: offer.storeId,
      storeName: offer.storeName,
      merchantId: toNumber(offer.merchantId),
      categoryName,
      sessionId,
    },
    offer.isSUPStore &&
      (() => mapAffiliateOfferToGhostCardMerchant(offer, useOfferUrl, categoryName)),
  );

export const openFeedStoreInBrowser = (
  store: FeedStoreRecord,
  useOfferUrl = false,
  shouldReplaceCurrentRoute = false,
  categoryName?: string,
  sessionId?: string,
) =>
  openItem(
    (useOfferUrl && store.offer?.url) || store.url,
    {
      storeId: store.id,
      storeName: store.name,
      merchantId: toNumber(store.merchant?.id),
      categoryName,
      shouldReplaceCurrentRoute,
      sessionId,
    },
    store.isSingleUseCardStore &&
      (() => mapFeedStoreToGhostCardMerchant(store, useOfferUrl, categoryName)),
  );

export const openStoreInBrowser = (
  store: OpenableStore,
  useOfferUrl = false,
  categoryName?: string,
  shouldReplaceCurrentRoute = false,
  sessionId?: string,
) =>
  openItem(
    (useOfferUrl && store.offerUrl) || getStoreUrl(store),
    {
      storeId: store.id,
      storeName: store.name,
      merchantId: store.merchantId,
      categoryName,
      shouldReplaceCurrentRoute,
      sessionId,
    },
    store.isSingleUseCardStore &&
      (() => mapStoreToGhostCardMerchant(store, useOfferUrl, categoryName)),
  );

export const openSponsoredSuggestionInBrowser = (
  { clickUrl, merchant }: Pick<SponsoredQuerySuggestion, 'clickUrl' | 'merchant'>,
  sessionId?: string,
) =>
  openItem(
    clickUrl,
    merchant
      ? {
          storeId: merchant.storeId,
          storeName: merchant.name,
          merchantId: merchant.merchantId,
          sessionId,
        }
      : { hideBrowserMenuAndControls: true, sessionId },
    merchant?.isSingleUseCardStore &&
      (() =>
        mapStoreToGhostCardMerchant({ ...merchant, id: merchant.storeId, storeUrl: clickUrl })),
  );

export const openAdInBrowser = (ad: AdEventRecord, sessionId?: string) =>
  openItem(
    ad.clickUrl,
    ad.storeId && ad.merchantId
      ? { storeId: ad.storeId, merchantId: Number.parseInt(ad.merchantId, 10), sessionId }
      : { hideBrowserMenuAndControls: true, sessionId },
    ad.singleUsePayment && (() => mapAdEventToGhostCardMerchant(ad)),
  );
