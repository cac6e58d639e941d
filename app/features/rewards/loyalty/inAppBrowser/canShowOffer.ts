import { getCanActivateOffer, getIsAlreadyActive } from '../offers/offerRules';
import { LOYALTY_OFFERS_STATUSES, type LoyaltyOffer } from '../types';

/** The older browser shows an offer only to who has claimed it, or can. */
export const canShowOffer = (offer: LoyaltyOffer | null): offer is LoyaltyOffer =>
  getIsAlreadyActive(offer) ||
  (offer?.status === LOYALTY_OFFERS_STATUSES.AVAILABLE && getCanActivateOffer(offer));
