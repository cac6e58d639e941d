import { type StyleProp, View, type ViewStyle } from 'react-native';

import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMDefaultErrorCard } from '#/core/sharedComponents/containers/LMDefaultErrorCard';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import * as actions from '../actions';
import { getIsEnrolled, getLoyaltyV2FeaturedOffersEnabled } from '../selectors';
import { LoyaltyActivatedOfferCard } from './LoyaltyActivatedOfferCard';
import { LoyaltyActivatedOfferCardLoading } from './LoyaltyActivatedOfferCardLoading';
import { LoyaltySectionHeader } from './LoyaltySectionHeader';
import { getUserOffersCountText } from './offerTexts';
import { openOrdersToPay } from './openOrdersToPay';
import { getActivatedOffers, getOffers } from './selectors';
import { showAllActiveOffers } from './showAllActiveOffers';

interface Props {
  title: string;
  screenContext: string;
  maxOffersToShow?: number;
  style?: StyleProp<ViewStyle>;
}

const NoOffers = () => (
  <View style={[s.bg_gray96, s.br3, s.pa3, s.mh3, s.mt2]}>
    <LMText
      I18nId="loyaltyV2.activeOffersSection.emptyActiveOffersMessage"
      numberOfLines={2}
      style={s.f5}
    />
    <LMButton
      small
      semiRounded
      type="primary-dark"
      I18nId="loyaltyV2.activeOffersSection.emptyActiveOffersButton"
      onPress={openOrdersToPay}
      style={[s.asfs, s.mt2]}
    />
  </View>
);

/** The offers claimed last. */
export const LoyaltyActiveOffersSection = ({
  title,
  screenContext,
  maxOffersToShow = 3,
  style,
}: Props) => {
  const dispatch = useAppDispatch();
  const isOn = useAppSelector(getLoyaltyV2FeaturedOffersEnabled);
  const isEnrolled = useAppSelector(getIsEnrolled);
  const offers = useAppSelector(getActivatedOffers);
  const { isFetching, errorMessage, availableOffersCurrentCycle } = useAppSelector(getOffers);

  const isCountKnown = offers.length > 0 || !(isFetching || errorMessage);
  const isNeeded = screenContext !== 'shopTab' || offers.length > 0 || isFetching;
  if (!isOn || !isNeeded) return null;

  const renderBody = () => {
    if (errorMessage) {
      return <LMDefaultErrorCard onPress={() => dispatch(actions.getOffers(isOn))} />;
    }
    if (isFetching) return [0, 1, 2].map(key => <LoyaltyActivatedOfferCardLoading key={key} />);
    if (offers.length === 0) return <NoOffers />;
    return offers
      .slice(0, maxOffersToShow)
      .map((offer, position) => (
        <LoyaltyActivatedOfferCard
          key={offer.offerId}
          {...{ offer, position, screenContext, isEnrolled, availableOffersCurrentCycle }}
        />
      ));
  };
  return (
    <View style={[s.mt3, style]}>
      <LoyaltySectionHeader
        title={title}
        subTitle={isCountKnown ? getUserOffersCountText(offers.length) : ''}
        disableButton={isFetching || !!errorMessage}
        onPress={() => showAllActiveOffers(isEnrolled, screenContext)}
      />
      {renderBody()}
    </View>
  );
};
