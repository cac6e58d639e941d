/*
 * Flattens an offer resource and its store into the one record kept in the state. Texts, dates and
 * the offer's link come from the offer; name, images, button title and affiliate network come from
 * the store.
 */
import { addProtocolIfNotPresent } from '#/core/helpers/url';
import type { Converted } from '#/core/state/stateFromResponse';
import type { OfferResource, OfferStoreResource } from './types';

interface Resources {
  offer: OfferResource;
  store?: OfferStoreResource;
}

export const shapeOfferResponse = ({ offer, store }: Resources) => {
  // Missing attributes become an empty object, so the fields end up undefined instead of throwing.
  const own = offer.attributes ?? {};
  const merchant = store?.attributes ?? {};
  return {
    id: offer.id,
    type: offer.type,
    teaser: own.teaser,
    text: own.text,
    amount: own.amount,
    exclusive: own.exclusive,
    inStore: own.in_store,
    online: own.online,
    terms: own.terms,
    url: own.url,
    storeId: own.store_id,
    merchantId: merchant.merchant_id,
    storeName: merchant.name,
    merchantLogoUrl: addProtocolIfNotPresent(merchant.new_logo_url),
    startsAt: own.starts_at,
    endsAt: own.ends_at,
    ctaTitle: merchant.offer_cta_title,
    mainImage: addProtocolIfNotPresent(merchant.main_image_url),
    storeUrl: merchant.shop_url,
    isSingleUseCardStore: merchant.single_use_payment,
    affiliateNetwork: merchant.offer_affiliate_network,
  };
};

/**
 * Derived from the function, so a field added there reaches the state's type too.
 */
export type StoreOfferRecord = Converted<ReturnType<typeof shapeOfferResponse>>;
