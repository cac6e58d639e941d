import { View } from 'react-native';

import { useAppSelector } from '#/core/state/hooks';
import { LoyaltyOfferCard } from '../offers/LoyaltyOfferCard';
import { LoyaltyOfferCardLoading } from '../offers/LoyaltyOfferCardLoading';
import { getAvailableOffersCurrentCycle } from '../offers/selectors';
import { getIsEnrolled } from '../selectors';
import type { LoyaltyOffer } from '../types';
import { gridStyle } from './gridStyle';

export const OffersGrid = ({ offers }: { offers: readonly LoyaltyOffer[] }) => {
  const isEnrolled = useAppSelector(getIsEnrolled);
  const availableOffersCurrentCycle = useAppSelector(getAvailableOffersCurrentCycle);
  return (
    <View style={gridStyle}>
      {offers.map((offer, position) => (
        <LoyaltyOfferCard
          key={offer.offerId}
          offer={offer}
          position={position}
          screenContext="activeOffers"
          isEnrolled={isEnrolled}
          availableOffersCurrentCycle={availableOffersCurrentCycle}
        />
      ))}
    </View>
  );
};

export const OffersGridLoading = ({ count }: { count: number }) => (
  <View aria-busy style={gridStyle}>
    {Array.from({ length: count }, (_, index) => (
      <LoyaltyOfferCardLoading key={index} />
    ))}
  </View>
);
