import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { NavigationService } from '#/core/navigation/NavigationService';
import type { CashbackOfferLocation } from '../types';
import { LMOfferCard } from './LMOfferCard';
import type { OfferCardStyle } from './offerCardSizes';

interface Props {
  offer: CashbackOfferLocation;
  cardType: OfferCardStyle;
  context?: string;
  style?: StyleProp<ViewStyle>;
}

/** A merchant's offer, with its shop, that opens its details. */
export const LocationOfferCard = memo(function LocationOfferCard({
  offer,
  cardType,
  context,
  style,
}: Props) {
  const { offerId, merchantId, merchantName, offerTitle } = offer;
  const openOffer = () =>
    NavigationService.navigate('cashbackOfferDetailScreen', {
      offerId,
      merchantId,
      logParams: { context, offerSize: offerTitle, merchantName },
    });
  return (
    <LMOfferCard
      backgroundUrl={offer.backgroundUrl}
      cardType={cardType}
      isMembershipExclusive={offer.isMembershipExclusive}
      logoUrl={offer.logoUrl}
      merchantAddress={offer.fullAddress}
      merchantDistance={offer.distanceToUser}
      merchantName={merchantName}
      onPress={openOffer}
      style={style}
      title={offerTitle}
    />
  );
});
