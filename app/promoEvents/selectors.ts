import { isFeatureFlagEnabled } from '../featureFlags/readFlags';
import type { RootState } from '../state/types';
import type { AssignedPromotion } from './types';

interface PromoEventsSlice {
  promoEvents?: { latestAssignedPromotion: AssignedPromotion | null; showPromoTooltip: boolean };
}

/** The promotion that the shop announces in a tip. */
export const getInStorePromo = (state: RootState & PromoEventsSlice): AssignedPromotion | null => {
  const promotion = state.promoEvents?.latestAssignedPromotion;
  const isDue =
    state.promoEvents?.showPromoTooltip && isFeatureFlagEnabled(state, 'in-store-promo');
  return isDue && promotion?.promoType === 'in-store' && Number(promotion.promoDiscount) > 0
    ? promotion
    : null;
};
