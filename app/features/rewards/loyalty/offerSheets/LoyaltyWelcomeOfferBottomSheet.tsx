import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { useSheetRoute } from '#/core/sharedComponents/sheets/useSheetRoute';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { activateOffers } from '../actions';
import { FINAL_PAYMENT_POINTS } from '../constants';
import { LoyaltyOfferTermsAndConditions } from '../joining/LoyaltyOfferTermsAndConditions';
import { getIsAlreadyActive } from '../offers/offerRules';
import { getPurchaseAmountByCountry } from '../offers/offerTexts';
import { getOffers } from '../offers/selectors';
import { useDealSharingScreenshotListener } from '../sharing/useDealSharingScreenshotListener';
import type { LoyaltyOffer } from '../types';
import { LoyaltyHeroBottomSheet } from './LoyaltyHeroBottomSheet';
import { LoyaltyMerchantHeroLogo } from './LoyaltyMerchantHeroLogo';
import { LoyaltyPointsToEarnSection } from './LoyaltyPointsToEarnSection';
import { OfferButton } from './OfferButton';
import { OfferError } from './OfferError';
import { OfferHeading } from './OfferHeading';
import { useOfferOrLeave } from './useOfferOrLeave';

interface Props {
  /** A text where a link gives it. */
  offerId: number | string;
  /** Names the opener. */
  screenContext: string;
}

const WelcomeOfferSheet = ({
  offer,
  screenContext,
}: {
  offer: LoyaltyOffer;
  screenContext: string;
}) => {
  const dispatch = useAppDispatch();
  const { isFetching, errorMessage } = useAppSelector(getOffers);
  const purchaseAmount = getPurchaseAmountByCountry(useAppSelector(getCountryCode));
  const { offerId, merchantShopId, merchantIds } = offer;
  const isAlreadyActive = getIsAlreadyActive(offer);
  const facts = { offerId, screenContext, isAlreadyActive };

  const { sheetRef, handleClose: handleClosePress } = useSheetRoute(undefined, () =>
    amplitudeClient.logEventWithProps('Loyalty - Welcome offer bottomSheet - Dismissed', facts),
  );
  const [claim] = useActOnce(() => {
    amplitudeClient.logEventWithProps(
      'Loyalty - Activate offer bottomSheet - Activate offer button - Pressed',
      { ...facts, merchantShopId, merchantIds },
    );
    dispatch(activateOffers([offerId]));
  }, isFetching);

  return (
    <LoyaltyHeroBottomSheet
      ref={sheetRef}
      chipText={t('loyaltyV2.claimableOffersSection.welcomeChip')}
      heroImage={require('../assets/nuvraRewardsHero.png')}
      heroLogo={<LoyaltyMerchantHeroLogo offer={offer} />}
      offerId={offerId}
      onClosePress={handleClosePress}
    >
      <OfferHeading offer={offer} />
      <OfferError message={errorMessage} />
      <LoyaltyPointsToEarnSection
        explanationText={t('loyaltyV2.inAppBrowserV2.bottomSheet.doesntMeetPointsThreshold', {
          points: FINAL_PAYMENT_POINTS,
          purchaseAmount,
        })}
      />
      <OfferButton
        type="primary"
        label={t(
          `loyaltyV2.offers.activateOffer.${isAlreadyActive ? 'offerClaimedButton' : 'activateButton'}`,
        )}
        isBusy={isFetching}
        disabled={isAlreadyActive || isFetching}
        onPress={claim}
        style={[s.mb3, isAlreadyActive && [s.bg_accessory3, s.b__accessory3]]}
      />
      <LoyaltyOfferTermsAndConditions offer={offer} />
    </LoyaltyHeroBottomSheet>
  );
};

/** Gives a new member their first offer. */
export const LoyaltyWelcomeOfferBottomSheet = ({ offerId, screenContext }: Props) => {
  const offer = useOfferOrLeave(offerId);
  useDealSharingScreenshotListener(offer);
  return offer ? <WelcomeOfferSheet offer={offer} screenContext={screenContext} /> : null;
};
