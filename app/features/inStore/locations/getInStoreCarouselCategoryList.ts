import { t } from '#/core/i18n/I18n';
import type { InStoreCarousel } from './types';

export const getInStoreCarouselCategoryList = (countryCode?: string | null): InStoreCarousel[] => [
  {
    collectionKey: 'topDeals',
    categorySlug: 'all-stores',
    includeOffer: true,
    title: t('stores.inStoreCarousels.topDeals'),
    stores: [],
  },
  {
    collectionKey: 'new',
    categorySlug: 'new',
    includeOffer: false,
    title: t('stores.inStoreCarousels.new'),
    stores: [],
  },
  {
    collectionKey: 'popular',
    categorySlug:
      countryCode === 'US' || countryCode === 'GB' ? 'most-popular' : 'most-popular-retailers',
    includeOffer: false,
    title: t('stores.inStoreCarousels.popular'),
    stores: [],
  },
];
