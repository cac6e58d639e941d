import { amplitudeClient } from '#/core/analytics/facade';
import { getIsLoyaltyClaimableOffersEnabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { getStore } from '#/core/state/storeHolder';
import type { LoyaltyOffer } from '../types';
import { getIsAlreadyActive, getIsUnlocked, getIsWelcomeOffer } from './offerRules';
import type { ViewedOffers } from './useViewedOffers';

interface Place extends ViewedOffers {
  /** In its list, from 0. */
  position: number;
  screenContext: string;
  isEnrolled: boolean;
  availableOffersCurrentCycle: number;
}

const kindOf = (offer: LoyaltyOffer) => {
  if (offer.isAffiliateOffer) return 'affiliate';
  if (getIsAlreadyActive(offer)) return 'activeNuvra';
  return getIsWelcomeOffer(offer) ? 'welcome' : 'nuvra';
};

export const pressOfferCard = (
  offer: LoyaltyOffer,
  { availableOffersCurrentCycle, ...place }: Place,
) => {
  const { offerId, merchantName, merchantShopId, merchantIds } = offer;
  const { screenContext, isEnrolled } = place;
  const areFreeOffersOn = getIsLoyaltyClaimableOffersEnabled(getStore().getState());
  const kind = t(`loyaltyV2.offers.types.${kindOf(offer)}`);
  amplitudeClient.logEventWithProps(`Loyalty - ${kind} offer card - Pressed`, {
    offerId,
    merchantName,
    merchantShopId,
    merchantIds,
    isUnlocked: getIsUnlocked(offer, areFreeOffersOn),
    context: 'card',
    ...place,
  });

  if (!isEnrolled && !offer.isAffiliateOffer) {
    NavigationService.navigate('loyaltyOptInBottomSheet', {
      logParams: { currentScreen: screenContext, triggerContext: 'Available offers carousel' },
    });
    return;
  }
  const params = { offerId, availableOffersCurrentCycle, screenContext };
  if (areFreeOffersOn && getIsWelcomeOffer(offer)) {
    NavigationService.navigate('loyaltyWelcomeOfferBottomSheet', params);
  } else {
    NavigationService.navigate('loyaltyOfferBottomSheet', {
      ...params,
      isAlreadyActive: getIsAlreadyActive(offer),
    });
  }
};
