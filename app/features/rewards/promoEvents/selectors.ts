import { createSelector } from 'reselect';

import { isFeatureFlagEnabled } from '#/core/featureFlags/readFlags';
import { resolveIds } from '#/core/helpers/byId';
import { addProtocolIfNotPresent } from '#/core/helpers/url';
import type { RootState } from '#/core/state/types';
import type { ResolvedCategoryRecord } from '#/features/shopping/stores/categories/types';
import type { AssignedPromotion, PromoEventResource, ShapedPromoEvent } from './types';

/** The group of the shop's home, beside those of the categories. */
export const HOME = 'home';

const IN_STORE_TYPES = ['in-store', 'in-store || online', 'online || in-store'];

const getInStorePromoEnabled = (state: RootState) => isFeatureFlagEnabled(state, 'in-store-promo');

export const getActivePromo = (state: RootState) => state.promoEvents.latestAssignedPromotion;

export const getErrorMessage = (state: RootState) => state.promoEvents.errorMessage;

/** Whether a purchase in a store would get a discount. */
export const getIsInStorePromoVisible = (state: RootState) => {
  const { promoType = '', promoDiscount } = getActivePromo(state) ?? {};
  return (
    getInStorePromoEnabled(state) && IN_STORE_TYPES.includes(promoType) && Number(promoDiscount) > 0
  );
};

/** The promotion that the shop announces in a tip. */
export const getInStorePromo = (state: RootState): AssignedPromotion | null => {
  const promotion = getActivePromo(state);
  const isDue = state.promoEvents.showPromoTooltip && getInStorePromoEnabled(state);
  return isDue && promotion?.promoType === 'in-store' && Number(promotion.promoDiscount) > 0
    ? promotion
    : null;
};

const shapePromoEvent = (
  { id, type, attributes, relationships }: PromoEventResource,
  categories: Record<string, ResolvedCategoryRecord>,
): ShapedPromoEvent => ({
  id,
  type,
  category: resolveIds(categories, [relationships?.category?.data?.id ?? '']).at(0),
  title: attributes.title,
  url: attributes.url,
  imageUrl: addProtocolIfNotPresent(attributes.mobile_image_url),
});

const getGroups = ({ attributes }: PromoEventResource) =>
  new Set([
    ...Object.values(attributes.display_category_ids ?? {}),
    ...(attributes.display_on_home_page ? [HOME] : []),
  ]);

/** An event stands in each group that it names. */
export const getPromoEventsByCategory = createSelector(
  [
    (state: RootState) => state.promoEvents.fetchedIds,
    (state: RootState) => state.promoEvents.items,
    (state: RootState) => state.promoEvents.categories,
  ],
  (fetchedIds, items, categories) => {
    const byCategory: Partial<Record<string, ShapedPromoEvent[]>> = {};
    for (const item of resolveIds(items, fetchedIds)) {
      const event = shapePromoEvent(item, categories);
      for (const group of getGroups(item)) (byCategory[group] ??= []).push(event);
    }
    return byCategory;
  },
);
