import { FlatList } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { getIsLoyaltyClaimableOffersEnabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { LMMarkupText } from '#/core/sharedComponents/text/LMMarkupText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { LoyaltyOfferCard } from '../offers/LoyaltyOfferCard';
import {
  getFreeMerchantOffers,
  getNonFreeOffers,
  getOffers,
  getOffersAvailable,
  getWelcomeOffers,
} from '../offers/selectors';
import { useViewedOffers } from '../offers/useViewedOffers';
import { getIsEnrolled, getPointsPerOffer } from '../selectors';
import type { LoyaltyOffer } from '../types';
import { gridStyle } from './gridStyle';
import { OffersGridLoading } from './OffersGrid';
import { OffersPage } from './OffersPage';
import { useOffersPage } from './useOffersPage';

const keyOf = ({ offerId }: LoyaltyOffer) => String(offerId);

/** A welcome offer goes first, and the free ones before those that cost points. */
const useSortedOffers = () => {
  const all = useAppSelector(getOffersAvailable);
  const welcome = useAppSelector(getWelcomeOffers);
  const freeOfMerchants = useAppSelector(getFreeMerchantOffers);
  const others = useAppSelector(getNonFreeOffers);
  const areFreeOffersOn = useAppSelector(getIsLoyaltyClaimableOffersEnabled);
  return areFreeOffersOn && welcome.length > 0 ? [...welcome, ...freeOfMerchants, ...others] : all;
};

/** Every offer that can be claimed. */
export const LoyaltyAvailableOffersScreen = () => {
  const { isOn, leave, retry } = useOffersPage();
  const { isFetching, availableOffersCurrentCycle } = useAppSelector(getOffers);
  const offers = useSortedOffers();
  const isEnrolled = useAppSelector(getIsEnrolled);
  const pointsPerOffer = useAppSelector(getPointsPerOffer);
  const { viewed, listProps } = useViewedOffers();

  if (!isOn || retry) return <OffersPage onBack={leave} onRetry={retry} />;

  const tellAndLeave = () => {
    amplitudeClient.logEventWithProps('Loyalty - Available offers - Offer - Viewed', {
      ...viewed.current,
      viewedOffersQuantity: viewed.current.viewedOffersIds.length,
    });
    leave();
  };
  return (
    <OffersPage onBack={tellAndLeave} shareContext="Available offers leaf page">
      <LMTitleText I18nId="loyaltyV2.offers.selectOffers.title" style={s.ph3} />
      <LMMarkupText style={[s.f5, s.ph3, s.mt1, s.mb3]}>
        {t('loyaltyV2.offers.pointsPerOffer', { pointsPerOffer })}
      </LMMarkupText>
      {isFetching ? (
        <OffersGridLoading count={2} />
      ) : (
        <FlatList
          {...listProps}
          data={offers}
          keyExtractor={keyOf}
          numColumns={2}
          columnWrapperStyle={gridStyle}
          renderItem={({ item, index }) => (
            <LoyaltyOfferCard
              offer={item}
              position={index}
              screenContext="selectOffer"
              isEnrolled={isEnrolled}
              availableOffersCurrentCycle={availableOffersCurrentCycle}
              viewed={viewed}
            />
          )}
          style={s.flx_i}
        />
      )}
    </OffersPage>
  );
};
