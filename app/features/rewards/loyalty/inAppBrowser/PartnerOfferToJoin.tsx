import { View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { changeEnrollment } from '../actions';
import { LoyaltyOptInTerms } from '../joining/LoyaltyOptInTerms';
import { getOffers } from '../offers/selectors';
import { LoyaltyPointsToEarnSection } from '../offerSheets/LoyaltyPointsToEarnSection';
import { OfferButton } from '../offerSheets/OfferButton';
import { OfferError } from '../offerSheets/OfferError';
import { usePointsText } from '../offerSheets/usePointsText';
import { getCurrentTierName, getLoyaltyStatus } from '../selectors';
import type { LoyaltyOffer } from '../types';
import { PartnerOffer } from './PartnerOffer';

interface Props {
  offer: LoyaltyOffer;
  onLearnMorePressed: () => void;
}

const JoinButton = () => {
  const dispatch = useAppDispatch();
  const offers = useAppSelector(getOffers);
  const status = useAppSelector(getLoyaltyStatus);
  const tier = useAppSelector(getCurrentTierName);
  const isBusy = offers.isFetching || status.isFetching;
  const [joinProgramHandler] = useActOnce(() => {
    amplitudeClient.logEventWithProps('Loyalty V2 - Join Nuvra Rewards - Pressed', {
      triggerContext: 'Affiliate offer bottom sheet',
      context: 'Affiliate offer in-app browser opt-in bottom sheet',
      currentScreen: 'In-app browser',
      tier,
    });
    dispatch(changeEnrollment(true));
  }, isBusy);
  return (
    <>
      <OfferError message={status.errorMessage} />
      <OfferButton
        type="primary-dark"
        label={t('loyaltyV2.offers.affiliateOffers.joinButton')}
        isBusy={isBusy}
        disabled={isBusy}
        onPress={joinProgramHandler}
      />
    </>
  );
};

/** A partner's discount, with what the program adds to it. */
export const PartnerOfferToJoin = ({ offer, onLearnMorePressed }: Props) => {
  const { isEnrolled } = useAppSelector(getLoyaltyStatus);
  const pointsText = usePointsText();
  return (
    <PartnerOffer offer={offer}>
      <LoyaltyPointsToEarnSection
        explanationText={pointsText}
        onLearnMorePressed={onLearnMorePressed}
      />
      {isEnrolled ? null : <JoinButton />}
      <View style={s.mt2}>
        <LoyaltyOptInTerms color={palette.gray60} />
      </View>
    </PartnerOffer>
  );
};
