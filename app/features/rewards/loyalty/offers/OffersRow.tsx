import type { ReactElement } from 'react';
import { View } from 'react-native';

import { LMDefaultErrorCard } from '#/core/sharedComponents/containers/LMDefaultErrorCard';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { StoreRow } from '#/features/shopping/stores/carousels/StoreRow';
import { getIsEnrolled } from '../selectors';
import type { LoyaltyOffer } from '../types';
import { LoyaltyOfferCard } from './LoyaltyOfferCard';
import { LoyaltyOfferCardLoading } from './LoyaltyOfferCardLoading';
import { getAvailableOffersCurrentCycle } from './selectors';
import { OFFER_IMAGE_CARD_WIDTH } from './sizes';
import type { useViewedOffers } from './useViewedOffers';

interface Props extends ReturnType<typeof useViewedOffers> {
  offers: LoyaltyOffer[];
  isFetching: boolean;
  hasFailed: boolean;
  onRetry: () => void;
  screenContext: string;
  /** In place of no offers. */
  empty?: ReactElement;
}

const keyOf = ({ offerId }: LoyaltyOffer) => String(offerId);

/** Offers side by side, or what stands in while they load or fail. */
export const OffersRow = ({
  offers,
  isFetching,
  hasFailed,
  onRetry,
  screenContext,
  empty,
  viewed,
  listProps,
}: Props) => {
  const isEnrolled = useAppSelector(getIsEnrolled);
  const availableOffersCurrentCycle = useAppSelector(getAvailableOffersCurrentCycle);

  if (hasFailed) return <LMDefaultErrorCard onPress={onRetry} />;
  if (isFetching) {
    return (
      <View aria-busy style={[s.flx_row, s.of_hidden, s.pl3, s.pv2]}>
        {[0, 1, 2].map(index => (
          <View key={index} style={s.mr2}>
            <LoyaltyOfferCardLoading />
          </View>
        ))}
      </View>
    );
  }
  if (offers.length === 0 && empty) return empty;
  return (
    <StoreRow
      {...listProps}
      data={offers}
      itemWidth={OFFER_IMAGE_CARD_WIDTH}
      keyExtractor={keyOf}
      contentContainerStyle={[s.pl3, s.pr2, s.pt2, s.pb4]}
      renderItem={({ item, index }) => (
        <View style={s.mr2}>
          <LoyaltyOfferCard
            offer={item}
            position={index}
            screenContext={screenContext}
            isEnrolled={isEnrolled}
            availableOffersCurrentCycle={availableOffersCurrentCycle}
            viewed={viewed}
          />
        </View>
      )}
    />
  );
};
