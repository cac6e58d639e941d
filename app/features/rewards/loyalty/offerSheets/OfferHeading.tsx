import { withColon } from '#/core/i18n/withColon';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { getIsAlreadyActive } from '../offers/offerRules';
import { getOfferEndsInText, getOfferTitle, getRemainingTime } from '../offers/offerTexts';
import type { LoyaltyOffer } from '../types';

/** What the offer is, and for how long; a discount code says instead where it is used. */
export const OfferHeading = ({ offer }: { offer: LoyaltyOffer }) => {
  const end = getIsAlreadyActive(offer) ? offer.expirationDate : offer.endDate;
  const renderEnd = () =>
    end ? (
      <LMText style={[s.f5, s.mt1]}>
        {`${withColon(getOfferEndsInText(offer.channels))} ${getRemainingTime(end)}`}
      </LMText>
    ) : null;
  return (
    <>
      <LMText accessibilityRole="header" semibold style={[s.f3, s.mt2]}>
        {getOfferTitle(offer)}
      </LMText>
      {offer.couponCode ? (
        <LMText
          I18nId="loyaltyV2.offers.affiliateOffers.couponInstructions"
          style={[s.f5, s.mt1]}
        />
      ) : (
        renderEnd()
      )}
    </>
  );
};
