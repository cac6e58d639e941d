/*
 * Shows a single offer with the action that suits it. A partner's offer is handed to PartnerOffer;
 * an offer of the program gets a heading, an error line, a part for members or for joining, and
 * its terms. Whether it can be claimed is worked out once, then drives the labels, the texts and
 * the hook that claims or joins. That hook also receives onOfferActivated, which lets the parent
 * close its sheet.
 */
import { View } from 'react-native';

import {
  getIsLoyaltyClaimableOffersEnabled,
  getIsLoyaltyPointsAppBrowserEnabled,
} from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { LoyaltyOfferTermsAndConditions } from '../joining/LoyaltyOfferTermsAndConditions';
import { LoyaltyOptInTerms } from '../joining/LoyaltyOptInTerms';
import { useJoinPromptEvent } from '../joining/useJoinPromptEvent';
import {
  getCanActivateOffer,
  getIsAlreadyActive,
  getIsFreeToActivateOffer,
} from '../offers/offerRules';
import { LoyaltyEarnPointsToUnlock } from '../offerSheets/LoyaltyEarnPointsToUnlock';
import { LoyaltyPointsToEarnSection } from '../offerSheets/LoyaltyPointsToEarnSection';
import { OfferButton } from '../offerSheets/OfferButton';
import { OfferError } from '../offerSheets/OfferError';
import { usePointsText } from '../offerSheets/usePointsText';
import { getIsEnrolled } from '../selectors';
import { LOYALTY_OFFERS_STATUSES, type LoyaltyOffer } from '../types';
import { AppliedMark } from './AppliedMark';
import { BrowserOfferHeading } from './BrowserOfferHeading';
import { PartnerOffer } from './PartnerOffer';
import { useOfferClaim } from './useOfferClaim';

interface Props {
  offer: LoyaltyOffer;
  /**
   * Reaches only the points section, which is drawn under the newer flag, so a parent without a
   * learn-more sheet can leave it out.
   */
  onLearnMorePressed?: () => void;
  /** After a press here has claimed the offer. */
  onOfferActivated: () => void;
}

/**
 * The newer flag matters only for a claimable offer; otherwise the label speaks of earning points
 * in both cases.
 */
const getJoinLabel = (isClaimable: boolean, isNewer: boolean) => {
  if (!isClaimable) return t('loyaltyV2.inAppBrowser.bottomSheet.joinAndEarnPointsButton');
  return isNewer
    ? t('loyaltyV2.inAppBrowserV2.bottomSheet.joinNuvraAndClaimOffer')
    : t('loyaltyV2.inAppBrowser.bottomSheet.joinAndClaimLabel');
};

const ProgramOffer = ({ offer, onLearnMorePressed, onOfferActivated }: Props) => {
  const isMember = useAppSelector(getIsEnrolled);
  const isNewer = useAppSelector(getIsLoyaltyPointsAppBrowserEnabled);
  const areFreeOffersOn = useAppSelector(getIsLoyaltyClaimableOffersEnabled);
  const pointsText = usePointsText();

  // With the flag off this is false, and an offer is then claimable only if getCanActivateOffer
  // says so.
  const isFree = areFreeOffersOn && getIsFreeToActivateOffer(offer);
  const isActive = getIsAlreadyActive(offer);
  // Either way is enough: the offer can be activated by the general rule, or it is free and still
  // AVAILABLE.
  const isClaimable =
    getCanActivateOffer(offer) || (isFree && offer.status === LOYALTY_OFFERS_STATUSES.AVAILABLE);
  // The hook gets the same isClaimable that picks the labels, so wording and action rest on one
  // test. Members press claim and others press join, but both share isBusy and errorMessage.
  const { claim, join, isBusy, errorMessage } = useOfferClaim(offer, isClaimable, onOfferActivated);

  // The active state is tested first: an applied offer that is no longer claimable would otherwise
  // show the points still to earn.
  const memberPart = () => {
    if (isActive) return <AppliedMark />;
    if (!isClaimable) return <LoyaltyEarnPointsToUnlock offer={offer} style={s.mt3} />;
    return (
      <OfferButton
        type="primary"
        label={t('loyaltyV2.offers.activateOffer.activateButton')}
        isBusy={isBusy}
        onPress={claim}
      />
    );
  };
  // Joining is offered even when the offer can't be claimed yet; a message about earning points
  // then stands above the button.
  const joinPart = () => (
    <>
      {isClaimable ? null : (
        <LMText
          I18nId="loyaltyV2.inAppBrowser.bottomSheet.joinAndEarnPointsMessage"
          style={[s.f6, s.mt3]}
        />
      )}
      <OfferButton
        type="primary"
        label={getJoinLabel(isClaimable, isNewer)}
        isBusy={isBusy}
        onPress={join}
      />
      <LoyaltyOptInTerms color={palette.gray60} style={s.mt2} />
    </>
  );
  return (
    <>
      <BrowserOfferHeading offer={offer} />
      <OfferError message={errorMessage} />
      {isNewer ? (
        <LoyaltyPointsToEarnSection
          explanationText={pointsText}
          onLearnMorePressed={onLearnMorePressed}
        />
      ) : null}
      {isMember ? memberPart() : joinPart()}
      <View style={s.mt2}>
        <LoyaltyOfferTermsAndConditions offer={offer} />
      </View>
    </>
  );
};

/** One offer in a sheet of the browser. */
export const LoyaltyInAppBrowserOffer = (props: Props) => {
  // Runs ahead of the branch, so it covers both kinds of offer. ProgramOffer is a separate
  // component because its own hooks would otherwise have to run for partners' offers too.
  useJoinPromptEvent({ triggerContext: 'In-app browser offers' });
  return props.offer.isAffiliateOffer ? (
    <PartnerOffer offer={props.offer} />
  ) : (
    <ProgramOffer {...props} />
  );
};
