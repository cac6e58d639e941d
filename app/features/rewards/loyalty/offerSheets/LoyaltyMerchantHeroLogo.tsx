import { OfferMerchantLogo } from '#/features/shopping/offers/components/OfferMerchantLogo';
import type { LoyaltyOffer } from '../types';

export const LoyaltyMerchantHeroLogo = ({ offer }: { offer: LoyaltyOffer }) => (
  <OfferMerchantLogo
    offerMerchantShopId={offer.merchantShopId}
    offerMerchantLogoUrl={offer.merchantShopLogoUrl}
    offerMerchantName={offer.merchantName}
  />
);
