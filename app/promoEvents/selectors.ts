import { isFeatureFlagEnabled } from '../featureFlags/readFlags';
import type { RootState } from '../state/types';
import type { AssignedPromotion } from './types';

interface PromoEventsSlice {
  promoEvents?: { latestAssignedPromotion: AssignedPromotion | null; showPromoTooltip: boolean };
}

const IN_STORE_TYPES = ['in-store', 'in-store || online', 'online || in-store'];

export const getInStorePromoEnabled = (state: RootState) =>
  isFeatureFlagEnabled(state, 'in-store-promo');

export const getActivePromo = (state: RootState & PromoEventsSlice) =>
  state.promoEvents?.latestAssignedPromotion ?? null;

/** Whether a purchase in a store would get a discount. */
export const getIsInStorePromoVisible = (state: RootState) => {
  const { promoType = '', promoDiscount } = getActivePromo(state) ?? {};
  return (
    getInStorePromoEnabled(state) && IN_STORE_TYPES.includes(promoType) && Number(promoDiscount) > 0
  );
};

/** The promotion that the shop announces in a tip. */
export const getInStorePromo = (state: RootState & PromoEventsSlice): AssignedPromotion | null => {
  const promotion = getActivePromo(state);
  const isDue = state.promoEvents?.showPromoTooltip && getInStorePromoEnabled(state);
  return isDue && promotion?.promoType === 'in-store' && Number(promotion.promoDiscount) > 0
    ? promotion
    : null;
};
