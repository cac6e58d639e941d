import { keyById, resolveIds, uniqueById } from '#/core/helpers/byId';
import { listOf } from '#/core/helpers/listOf';
import type { Resource, StoreResource, StoresAnswer } from '#/features/shopping/stores/answers';
import {
  shapeStoreResponse,
  shapeStores,
  withLocations,
} from '#/features/shopping/stores/shapeStore';
import type { StoreItems } from '#/features/shopping/stores/types';
import type { CarouselsAnswer, LocationResource, PlaceDetailsResource } from './answers';
import { doDistanceToUserSorted } from './distance';
import { shapedLocation } from './shapedLocation';
import type { InStoreCarousel, LocationItems, LocationStore, PlaceDetailsRecord } from './types';

export const shapedPlaceDetails = ({
  id,
  type,
  attributes,
}: PlaceDetailsResource = {}): PlaceDetailsRecord => ({
  id,
  type,
  phoneNumber: attributes?.formatted_phone_number,
  businessStatus: attributes?.business_status,
  openNow: attributes?.open_now,
  openPeriods: attributes?.open_periods,
  googleMapUrl: attributes?.google_maps_url,
  rating: attributes?.rating,
  userRatingsTotal: attributes?.user_ratings_total,
  priceLevel: attributes?.price_level,
});

const storeIdOf = ({ relationships }: LocationResource) => String(relationships?.store?.data?.id);

export const doLocationStoresSorted = (
  locations: LocationItems,
  ids: readonly string[],
  stores: StoreItems,
): LocationStore[] =>
  doDistanceToUserSorted(
    resolveIds(locations, ids).map(location => ({
      ...stores[storeIdOf(location)],
      location: shapedLocation(location),
    })),
  );

/** Each store once, with its nearest location. */
export const getUniqSortedLocationStores: typeof doLocationStoresSorted = (...args) =>
  uniqueById(doLocationStoresSorted(...args));

export const getInStoreCarouselsFromResponse = (response?: CarouselsAnswer): InStoreCarousel[] => {
  const included = <Item extends Resource>(type: string) =>
    keyById(listOf(response?.included).filter(item => item.type === type) as Item[]);
  const locations = included<LocationResource>('locations');
  const stores = included<StoreResource>('stores');

  const storesAt = (near: Resource[]) =>
    resolveIds(
      locations,
      near.map(({ id }) => id),
    ).flatMap(location => {
      const store = stores[storeIdOf(location)];
      return store ? [shapeStoreResponse({ ...store, location: shapedLocation(location) })] : [];
    });

  return listOf(response?.data).flatMap(({ attributes, relationships }, position) =>
    attributes.carousel_type === 'curated_categories'
      ? {
          collectionKey: `${attributes.slug}|${position}`,
          categorySlug: attributes.slug,
          includeOffer: attributes.offers_only,
          title: attributes.title,
          stores: uniqueById(storesAt(listOf(relationships?.near_locations?.data))),
        }
      : [],
  );
};

export const getInStoreUniqueCarouselFromResponse = (
  response?: StoresAnswer,
): InStoreCarousel | undefined => {
  if (!response) return undefined;
  const { slug = '', name = '' } = response.meta?.category ?? {};
  return {
    collectionKey: `${slug}|unique`,
    categorySlug: slug,
    includeOffer: false,
    title: name,
    stores: shapeStores(withLocations(response)),
  };
};
