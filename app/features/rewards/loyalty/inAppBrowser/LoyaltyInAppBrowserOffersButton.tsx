/*
 * Draws a badge for a shop's offer, with a tick once it is applied or a count while it can be
 * activated. A press is logged and then passed to the parent, which opens the sheet.
 */
import { TouchableOpacity } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { OfferBadgeIcon } from '#/core/icons/OfferBadgeIcon';
import { HIT_SLOP } from '#/core/sharedComponents/buttons/hitSlop';
import { useAppSelector } from '#/core/state/hooks';
import { getCanActivateOffer, getIsAlreadyActive } from '../offers/offerRules';
import { getIsLoyaltyEnabled } from '../selectors';
import { canShowOffer } from './canShowOffer';
import { OfferMark } from './OfferMark';
import { useShopOffer } from './useShopOffers';

interface Props {
  shopId: number;
  onPress: () => void;
}

/** Opens the offer of a shop that has one. */
export const LoyaltyInAppBrowserOffersButton = ({ shopId, onPress }: Props) => {
  const isOn = useAppSelector(getIsLoyaltyEnabled);
  const shopOffer = useShopOffer(shopId);
  // The same two conditions hide the older offer sheet, so the badge doesn't appear without a
  // sheet to open.
  if (!isOn || !canShowOffer(shopOffer)) return null;
  const open = () => {
    amplitudeClient.logEvent('Loyalty in-app browser - Offers badge - Click');
    onPress();
  };
  // An offer that is neither active nor ready to be activated keeps the plain badge, as OfferMark
  // draws nothing without a count.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={t('loyaltyV2.offers.nuvraOffer')}
      hitSlop={HIT_SLOP}
      onPress={open}
    >
      <OfferBadgeIcon size={28} />
      <OfferMark
        isApplied={getIsAlreadyActive(shopOffer)}
        count={
          getCanActivateOffer(shopOffer)
            ? t('loyaltyV2.inAppBrowser.offersButton.oneOffer')
            : undefined
        }
      />
    </TouchableOpacity>
  );
};
