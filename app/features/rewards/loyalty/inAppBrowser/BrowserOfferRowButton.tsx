import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { activateOffers, enrollAndActivateOffers } from '../actions';
import { getIsAlreadyActive } from '../offers/offerRules';
import { getOffers } from '../offers/selectors';
import { useCopyCouponCode } from '../offerSheets/useCopyCouponCode';
import { getCurrentTierName, getLoyaltyStatus } from '../selectors';
import { LOYALTY_OFFERS_STATUSES, type LoyaltyOffer } from '../types';

const spinner = { width: 24 };

/** Copies a discount code, or claims an offer of the program. */
export const BrowserOfferRowButton = ({ offer }: { offer: LoyaltyOffer }) => {
  const dispatch = useAppDispatch();
  const { isFetching } = useAppSelector(getOffers);
  const status = useAppSelector(getLoyaltyStatus);
  const tier = useAppSelector(getCurrentTierName);
  const copy = useCopyCouponCode(offer, 'in-store');
  const isBusy = isFetching || status.isFetching;
  const joins = !status.isEnrolled && offer.status === LOYALTY_OFFERS_STATUSES.AVAILABLE;

  const [claim] = useActOnce(() => {
    if (!joins) {
      dispatch(activateOffers([offer.offerId]));
      return;
    }
    amplitudeClient.logEventWithProps('Loyalty V2 - Join Nuvra Rewards - Pressed', {
      triggerContext: 'Affiliate offer stacking bottom sheet',
      context: 'Affiliate offer in-app browser opt-in bottom sheet',
      currentScreen: 'In-app browser',
      tier,
    });
    dispatch(enrollAndActivateOffers([offer.offerId]));
  }, isBusy);

  const renderButton = (label: string, onPress: () => void, disabled = false) => (
    <LMButton small semiRounded type="primary-dark" disabled={disabled} onPress={onPress}>
      {label}
    </LMButton>
  );
  if (offer.couponCode) return renderButton(t('loyaltyV2.offers.affiliateOffers.copy'), copy);
  if (offer.isAffiliateOffer) return null;
  if (isBusy) return <LMActivityIndicator color={palette.black} style={spinner} />;
  if (joins) {
    return renderButton(t('loyaltyV2.inAppBrowser.bottomSheet.joinAndClaimLabelShort'), claim);
  }
  return getIsAlreadyActive(offer)
    ? renderButton(t('loyaltyV2.offers.activateOffer.offerClaimedButton'), claim, true)
    : renderButton(t('loyaltyV2.offers.buttonText'), claim);
};
