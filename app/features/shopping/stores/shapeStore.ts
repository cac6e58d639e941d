import { keyById } from '#/core/helpers/byId';
import { listOf } from '#/core/helpers/listOf';
import { addProtocolIfNotPresent } from '#/core/helpers/url';
import { shapedLocation } from '#/features/inStore/locations/shapedLocation';
import type { StoreResource, StoresAnswer } from './answers';
import type { StoreRecord } from './types';

const baseShapeStoreResponse = ({ id, attributes, location }: StoreResource): StoreRecord => ({
  id,
  name: attributes.name,
  highlight: attributes.highlight,
  mainImage: addProtocolIfNotPresent(attributes.main_image_url),
  featuredImage: addProtocolIfNotPresent(attributes.featured_image_url || ''),
  logo: addProtocolIfNotPresent(attributes.new_logo_url),
  bannerImage: addProtocolIfNotPresent(attributes.banner_image_url),
  hasLocations: attributes.has_locations,
  hasServices: attributes.service,
  offerText: attributes.offer_text,
  offerTerms: attributes.offer_terms,
  offerUrl: attributes.offer_url,
  offerCtaTitle: attributes.offer_cta_title,
  offerActive: attributes.offer_active,
  offerStartDate: attributes.offer_starts_at,
  offerEndDate: attributes.offer_ends_at,
  offerCouponCode: attributes.offer_coupon_code,
  offerMinPurchase: attributes.offer_min_purchase_threshold,
  offerTeaser: attributes.offer_teaser,
  merchantId: attributes.merchant_id,
  inStoreOnly: attributes.in_store_only,
  selectLocationsOnly: attributes.select_locations_only,
  isSingleUseCardStore: attributes.single_use_payment,
  location,
  offerInStore: attributes.offer_in_store,
  offerOnline: attributes.offer_online,
  affiliateNetwork: attributes.offer_affiliate_network,
  tierLevel: attributes.tier_level,
  description: attributes.description,
});

export const shapeStoreResponse = (resource: StoreResource): StoreRecord => ({
  ...baseShapeStoreResponse(resource),
  storeUrl: resource.attributes.shop_url,
});

/** `storeUrl` is the address that another list gave the same store, if one did. */
export const shapeStoreFromSearchResponse = (
  resource: StoreResource,
  storeUrl?: string,
): StoreRecord => ({
  ...baseShapeStoreResponse(resource),
  ...(storeUrl ? { storeUrl } : {}),
  organicStoreUrl: resource.attributes.shop_url,
});

export const shapeStores = (resources: StoreResource[] | undefined) =>
  listOf(resources).map(shapeStoreResponse);

/** The answer's stores, each with the location that the answer includes for it. */
export const withLocations = (answer: StoresAnswer | undefined): StoreResource[] => {
  const locations = keyById(listOf(answer?.included).filter(({ type }) => type === 'locations'));
  return listOf(answer?.data).map(store => {
    const location = locations[String(store.relationships?.locations?.data?.id)];
    return location ? { ...store, location: shapedLocation(location) } : store;
  });
};
