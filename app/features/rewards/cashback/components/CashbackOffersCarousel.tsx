import isEqual from 'fast-deep-equal';
import { memo, useEffect } from 'react';
import { View } from 'react-native';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { CategoryHeader } from '#/core/sharedComponents/rows/CategoryHeader';
import { useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { getAreStoresKnown } from '#/features/inStore/locations/selectors';
import { StoreRow } from '#/features/shopping/stores/carousels/StoreRow';
import { getCashbackOffersLocations } from '../selectors';
import type { CashbackOfferLocation } from '../types';
import { useOffersNearby } from '../useOffersNearby';
import { LMOfferCardLoading } from './LMOfferCardLoading';
import { LocationOfferCard } from './LocationOfferCard';
import { CARD_GAP, CARD_SIZES, OfferCardStyle } from './offerCardSizes';

const MOST_OFFERS = 10;

const headerStyle = [s.mh3, s.mt3, s.mb2, s.pb1];
/** Room for the cards' shadows. */
const listStyle = [s.pl3, s.pr2, s.pb2];
const cardStyle = { marginRight: CARD_GAP };

const renderOffer = ({ item }: { item: CashbackOfferLocation }) => (
  <LocationOfferCard
    cardType={OfferCardStyle.Carousel}
    context="in-store"
    offer={item}
    style={cardStyle}
  />
);

const Offers = memo(function Offers({ offers }: { offers: CashbackOfferLocation[] }) {
  return (
    <StoreRow
      contentContainerStyle={listStyle}
      data={offers.slice(0, MOST_OFFERS)}
      itemWidth={CARD_SIZES[OfferCardStyle.Carousel].width}
      keyExtractor={({ offerId }) => offerId}
      renderItem={renderOffer}
    />
  );
});

/** The offers around the place that the app knows. It never looks for the consumer itself. */
export const CashbackOffersCarousel = memo(function CashbackOffersCarousel({
  onPress,
}: {
  onPress: () => void;
}) {
  const isAsking = useOffersNearby({ start: false });
  const offers = useAppSelector(getCashbackOffersLocations, isEqual) ?? [];
  const hasOffers = offers.length > 0;
  const areKnown = useAppSelector(getAreStoresKnown) && hasOffers;
  const isLoading = isAsking && !areKnown;

  useEffect(() => {
    if (hasOffers) amplitudeClient.logEvent(analyticsEventNames.CASHBACK_OFFERS_CAROUSEL_VIEWED);
  }, [hasOffers]);

  if (!isLoading && !hasOffers) return null;
  return (
    <View testID="cashbackOffersCarousel">
      <CategoryHeader
        categoryName={t('cashback.inStore.title')}
        displayRightButton={!isLoading}
        fontSize={sizes.f4}
        onPress={onPress}
        style={headerStyle}
      />
      {isLoading ? (
        <View style={[s.flx_row, s.of_hidden, s.pl3, s.pb2, { gap: CARD_GAP }]}>
          <LMOfferCardLoading />
          <LMOfferCardLoading />
        </View>
      ) : (
        <Offers offers={offers} />
      )}
    </View>
  );
});
