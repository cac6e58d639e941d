import type { InStoreCarousel } from './types';

const definitions = (popularSlug: string): InStoreCarousel[] => [
  {
    collectionKey: 'topDeals',
    categorySlug: 'all-stores',
    includeOffer: true,
    title: 'Top Deals nearby',
    stores: [],
  },
  {
    collectionKey: 'new',
    categorySlug: 'new',
    includeOffer: false,
    title: 'New to in-store',
    stores: [],
  },
  {
    collectionKey: 'popular',
    categorySlug: popularSlug,
    includeOffer: false,
    title: 'Popular nearby',
    stores: [],
  },
];

const IN_US_AND_GB = definitions('most-popular');
const ELSEWHERE = definitions('most-popular-retailers');

/** The same list at every call, so that an effect may depend on it. */
export const getInStoreCarouselCategoryList = (countryCode?: string | null) =>
  countryCode === 'US' || countryCode === 'GB' ? IN_US_AND_GB : ELSEWHERE;
