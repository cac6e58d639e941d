import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { amplitudeClient } from '#/core/analytics/facade';
import { settings } from '#/core/config/settings';
import { getIsLoyaltyClaimableOffersEnabled } from '#/core/featureFlags/selectors';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { useSheetRoute } from '#/core/sharedComponents/sheets/useSheetRoute';
import { queueSnackBar } from '#/core/sharedComponents/snackBar/actions';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { randomUUID } from '#/platform/security/randomUUID';
import { activateOffers, changeEnrollment } from '../actions';
import { LOYALTY_SNACKBAR_DURATION } from '../constants';
import { getIsAlreadyActive, getIsFreeToActivateOffer } from '../offers/offerRules';
import { getOffers } from '../offers/selectors';
import {
  getAffiliateOffersEnabled,
  getCurrentTierName,
  getIsEnrolled,
  getLoyaltyStatus,
} from '../selectors';
import type { LoyaltyOffer } from '../types';
import type { OfferSituation } from './offerButtonRules';
import { openOfferStore } from './openOfferStore';

export interface OfferSheetProps {
  offer: LoyaltyOffer;
  /** How many offers the opener saw left to claim in this cycle. */
  availableOffersCurrentCycle?: number;
  screenContext: string;
  isAlreadyActive: boolean;
}

const BOTTOM_SHEET = 'Loyalty - Activate offer bottomSheet';

/** What both designs of an offer's sheet know and do. */
export const useLoyaltyOfferSheet = (
  { offer, availableOffersCurrentCycle, screenContext, isAlreadyActive }: OfferSheetProps,
  isRedesigned: boolean,
) => {
  const dispatch = useAppDispatch();
  const offers = useAppSelector(getOffers);
  const status = useAppSelector(getLoyaltyStatus);
  const isMember = useAppSelector(getIsEnrolled);
  const tier = useAppSelector(getCurrentTierName);
  const areDiscountsOn = useAppSelector(getAffiliateOffersEnabled);
  const areFreeOffersOn = useAppSelector(getIsLoyaltyClaimableOffersEnabled);
  const isFocused = useIsFocused();

  const { offerId, merchantShopId, merchantIds, isAffiliateOffer: isAffiliate } = offer;
  // A link tells of the consumer who shared it.
  const [wasActive] = useState(() => isAlreadyActive && getIsAlreadyActive(offer));
  const isActivated = getIsAlreadyActive(offer);
  const isFree = areFreeOffersOn && getIsFreeToActivateOffer(offer);
  const offersLeft = availableOffersCurrentCycle ?? offers.availableOffersCurrentCycle;
  const isUnlocked = (offersLeft > 0 || isFree) && !wasActive;
  const situation: OfferSituation = { isAffiliate, isMember, isUnlocked, isActivated, wasActive };

  const { sheetRef, handleClose } = useSheetRoute(undefined);
  const hasLeft = useRef(false);
  /** True for the first who asks: the store opens once. */
  const leave = () => {
    if (hasLeft.current) return false;
    hasLeft.current = true;
    handleClose();
    return true;
  };

  const facts = { offerId, isUnlocked, screenContext, isAlreadyActive: wasActive };
  const offerFacts = { ...facts, merchantShopId, merchantIds };
  const notify = (text: string) =>
    dispatch(
      queueSnackBar({
        message: t(`loyaltyV2.offers.activateOffer.${text}`, { appName: settings.appName }),
        duration: LOYALTY_SNACKBAR_DURATION,
        channel: 'loyalty',
      }),
    );

  /** What the consumer has asked for here: no other failure is told. */
  const [asked, setAsked] = useState<'claim' | 'join'>();

  const [claim] = useActOnce(() => {
    setAsked('claim');
    amplitudeClient.logEventWithProps(
      `${BOTTOM_SHEET} - Activate offer button - Pressed`,
      offerFacts,
    );
    dispatch(activateOffers([offerId]));
  }, offers.isFetching);

  const [join] = useActOnce(() => {
    setAsked('join');
    const kind = isRedesigned && isAffiliate ? 'Affiliate offer' : 'Offer';
    amplitudeClient.logEventWithProps('Loyalty V2 - Join Nuvra Rewards - Pressed', {
      triggerContext: `${kind} bottom sheet`,
      context: isRedesigned ? 'Affiliate offer opt-in bottom sheet' : 'Offer bottom sheet',
      currentScreen: 'hub',
      tier,
    });
    dispatch(changeEnrollment(true));
  }, offers.isFetching || status.isFetching);

  const useOffer = () => {
    if (!leave()) return;
    const sessionId = isRedesigned ? randomUUID() : undefined;
    amplitudeClient.logEventWithProps(
      `${isRedesigned && isAffiliate ? 'Loyalty - Affiliate offer' : BOTTOM_SHEET} - Continue to store button - Pressed`,
      { ...offerFacts, ...(sessionId && { iab_token: sessionId }) },
    );
    if (screenContext === 'in-store') {
      NavigationService.navigate('lumoraCardInStoreCheckout');
      return;
    }
    openOfferStore(offer, sessionId);
    if (wasActive && !(isRedesigned && isAffiliate)) notify('toastMessage');
  };

  /** Who has just claimed an offer goes on to use it. */
  const goOn = useEffectEvent(() => {
    if (!leave()) return;
    if (screenContext === 'in-store') {
      notify('successfullyActivated');
      return;
    }
    notify('toastMessage');
    openOfferStore(offer, isRedesigned ? randomUUID() : undefined);
  });
  const isJustClaimed = isActivated && !wasActive && !areDiscountsOn;
  useEffect(() => {
    if (isJustClaimed && isFocused) goOn();
  }, [isJustClaimed, isFocused]);

  return {
    situation,
    isFree,
    offersLeft,
    isBusy: offers.isFetching,
    // Who has joined gets offers of their own, which can fail to load.
    errorMessage:
      (asked && offers.errorMessage) || (asked === 'join' && status.errorMessage) || null,
    actions: { claim, join, useOffer },
    sheetRef,
    handleClose,
    logDismissal: () => amplitudeClient.logEventWithProps(`${BOTTOM_SHEET} - Dismissed`, facts),
  };
};
