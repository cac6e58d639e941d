import { createSelector } from 'reselect';

import { RECOMMENDED_CATEGORY_ID } from '#/core/config/shopDirectory';
import { getShopRecommendedStoresFlag } from '#/core/featureFlags/fieldSelectors';
import { getRecommendedStores } from '../selectors';
import type { RecommendedCategoryRecord } from './types';

interface RecommendedStoresFlag {
  'category-slug'?: string;
  'category-name'?: string;
  position?: number;
  'excluded-merchant-ids'?: (string | number)[];
}

/** The recommended stores as a category, which its flag names. */
export const getCategoryOfRecommendedStores = createSelector(
  [getShopRecommendedStoresFlag, getRecommendedStores],
  (record, stores): RecommendedCategoryRecord => {
    const flag = (record ?? {}) as RecommendedStoresFlag;
    const excluded = new Set(flag['excluded-merchant-ids']?.map(String));
    return {
      id: RECOMMENDED_CATEGORY_ID,
      highlighted: true,
      slug: flag['category-slug'] ?? '',
      name: flag['category-name'] ?? '',
      position: flag.position,
      topStores: stores.filter(({ merchantId }) => !excluded.has(String(merchantId ?? ''))),
    };
  },
);
