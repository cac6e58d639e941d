/*
 * Draws the pill that leads from a shop's page to its loyalty sheet. The shop's offer and the
 * welcome offer are reduced to three flags, and these, with the membership, settle the content,
 * the ground colour and the mark at the corner. A press sends its analytics first and then calls
 * onPress; opening the sheet is left to the parent.
 */
import { Pressable, View, type ViewStyle } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { getIsLoyaltyClaimableOffersEnabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { OfferBadgeIcon } from '#/core/icons/OfferBadgeIcon';
import { HIT_SLOP } from '#/core/sharedComponents/buttons/hitSlop';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { FINAL_PAYMENT_POINTS } from '../constants';
import {
  getCanActivateOffer,
  getIsAlreadyActive,
  getIsFreeToActivateOffer,
} from '../offers/offerRules';
import { getInAppBrowserWelcomeOffer } from '../offers/selectors';
import { getIsEnrolled, getIsLoyaltyEnabled } from '../selectors';
import { LOYALTY_OFFERS_STATUSES, type LoyaltyOffer } from '../types';
import { OfferMark } from './OfferMark';
import { useShopOffer, useStackableOffers } from './useShopOffers';

interface Props {
  shopId: number;
  onPress: () => void;
}

/**
 * The radius is half the height, so the ends are fully round.
 */
const pill: ViewStyle = { height: 32, borderRadius: 16, paddingHorizontal: 8, columnGap: 4 };

/**
 * Membership picks the event's name, and together with hasOffer it picks one of four contexts: a
 * member with an offer logs claim-offer, a non-member without one logs points-opt-in.
 */
const logOpening = (isEnrolled: boolean, hasOffer: boolean) => {
  const memberContext = hasOffer ? 'claim-offer' : 'points';
  const joinContext = hasOffer ? 'opt-in-and-claim-offer' : 'points-opt-in';
  amplitudeClient.logEventWithProps(
    `Loyalty in-app browser V2 - ${isEnrolled ? 'Earn Points' : 'Join Nuvra'} - Click`,
    {
      context: `nuvra-open-${isEnrolled ? memberContext : joinContext}-bottom-sheet`,
      hasOffer,
    },
  );
};

/**
 * Accepts null for a shop without an offer. It holds hooks, so it has to be called before the
 * button's early return.
 */
const useOfferState = (shopOffer: LoyaltyOffer | null) => {
  const areFreeOffersOn = useAppSelector(getIsLoyaltyClaimableOffersEnabled);
  const anyWelcomeOffer = useAppSelector(getInAppBrowserWelcomeOffer);
  // The selector above runs whatever the flag says, since a hook can't be called conditionally;
  // its result is dropped here when free offers are off.
  const welcomeOffer = areFreeOffersOn ? anyWelcomeOffer : undefined;
  const isAffiliate = !!shopOffer?.isAffiliateOffer;
  // Being free isn't enough: the offer must also have the status AVAILABLE, and the flag must be
  // on.
  const isFreeToClaim =
    areFreeOffersOn &&
    getIsFreeToActivateOffer(shopOffer) &&
    shopOffer?.status === LOYALTY_OFFERS_STATUSES.AVAILABLE;
  // A partner's offer is never marked as applied, not even when the welcome offer is active; it
  // gets a count instead. The welcome offer alone is enough for hasOffer and hasCount, with
  // shopOffer null.
  return {
    hasOffer: !!(shopOffer || welcomeOffer),
    isApplied: !isAffiliate && (getIsAlreadyActive(shopOffer) || getIsAlreadyActive(welcomeOffer)),
    hasCount: !!welcomeOffer || getCanActivateOffer(shopOffer) || isAffiliate || isFreeToClaim,
  };
};

/** Says in a shop what a purchase earns and whether there are offers, and opens them. */
export const LoyaltyInAppBrowserButtonV2 = ({ shopId, onPress }: Props) => {
  const isOn = useAppSelector(getIsLoyaltyEnabled);
  const isEnrolled = useAppSelector(getIsEnrolled);
  const shopOffer = useShopOffer(shopId);
  const stackableOffers = useStackableOffers(shopId);
  const { hasOffer, isApplied, hasCount } = useOfferState(shopOffer);
  // It would open nothing.
  if (!isOn && !hasOffer) return null;

  // A partner's offer among the stackable ones adds an event of its own before the usual one, so
  // such a press logs two. The merchant's fields are undefined when the shop has no single offer.
  const handleOnPress = () => {
    if (stackableOffers.some(({ isAffiliateOffer }) => isAffiliateOffer)) {
      amplitudeClient.logEventWithProps(
        'Loyalty - Affiliate offer - in-app browser bottom sheet - Opened',
        {
          offers: stackableOffers,
          merchantShopId: shopOffer?.merchantShopId,
          merchantName: shopOffer?.merchantName,
        },
      );
    }
    logOpening(isEnrolled, hasOffer);
    onPress();
  };

  const points = (
    <LMText
      I18nId="loyaltyV2.inAppBrowserV2.pointsToEarn"
      interpolationValues={{ points: FINAL_PAYMENT_POINTS }}
      numberOfLines={1}
      maxFontSizeMultiplier={1.2}
      style={[s.f8, s.b]}
    />
  );
  // An empty stack counts as one, because the offer may come from outside it: a length of 0 gives
  // "1" and 3 gives "3". Once an offer is applied, OfferMark shows its tick and ignores the count.
  const renderContent = () => {
    if (hasOffer) {
      return (
        <>
          <OfferBadgeIcon size={16} />
          {points}
          <OfferMark
            isApplied={isApplied}
            count={hasCount ? String(stackableOffers.length || 1) : undefined}
          />
        </>
      );
    }
    if (isEnrolled) return points;
    return (
      <LMText numberOfLines={1} maxFontSizeMultiplier={1.2} style={[s.f8, s.b, s.white]}>
        {`${t('loyaltyV2.inAppBrowserV2.button.join')} `}
        <LMText I18nId="loyaltyV2.inAppBrowserV2.button.nuvra" style={[s.f8, s.b, s.primary]} />
      </LMText>
    );
  };
  // Offers outrank membership here, in the same order as in renderContent, so that each text lands
  // on the ground meant for it.
  const getGround = () => {
    if (hasOffer) return isApplied ? s.bg_primary : s.bg_gray96;
    return isEnrolled ? s.bg_accessory3 : s.bg_black;
  };

  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={HIT_SLOP}
      onPress={handleOnPress}
      style={({ pressed }) => ({ opacity: pressed ? 0.2 : 1 })}
      testID="loyaltyBrowserButton"
    >
      <View style={[s.flx_row, s.aic, pill, getGround()]}>{renderContent()}</View>
    </Pressable>
  );
};
