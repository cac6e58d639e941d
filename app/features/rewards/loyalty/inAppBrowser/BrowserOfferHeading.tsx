import { getIsLoyaltyPointsAppBrowserEnabled } from '#/core/featureFlags/selectors';
import { withColon } from '#/core/i18n/withColon';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getIsAlreadyActive } from '../offers/offerRules';
import {
  getChannelsText,
  getOfferEndsInText,
  getRemainingTime,
  getTimeRemainingText,
} from '../offers/offerTexts';
import type { LoyaltyOffer } from '../types';

const TimeRow = ({ offer }: { offer: LoyaltyOffer }) => {
  const isNewer = useAppSelector(getIsLoyaltyPointsAppBrowserEnabled);
  const { channels } = offer;
  const end = getIsAlreadyActive(offer) ? offer.expirationDate : offer.endDate;
  if (!isNewer) {
    const details = [getTimeRemainingText(end), getChannelsText(channels)];
    return <LMText style={[s.f6, s.gray50]}>{details.filter(Boolean).join(' • ')}</LMText>;
  }
  return end ? (
    <LMText style={[s.f6, s.gray50]}>
      {`${withColon(getOfferEndsInText(channels))} `}
      <LMText style={[s.f6, s.b, s.gray50]}>{getRemainingTime(end)}</LMText>
    </LMText>
  ) : null;
};

/** What an offer of the program gives, and for how long. */
export const BrowserOfferHeading = ({ offer }: { offer: LoyaltyOffer }) => {
  const { headlineTitle, headlineText, description } = offer;
  const isInTwoParts = headlineTitle && headlineText;
  return (
    <>
      <LMText accessibilityRole="header" style={[s.f3, s.mt2, s.mb1]}>
        <LMText semibold style={s.f3}>
          {isInTwoParts ? headlineTitle : description}
        </LMText>
        {isInTwoParts ? ` ${headlineText}` : ''}
      </LMText>
      <TimeRow offer={offer} />
    </>
  );
};
