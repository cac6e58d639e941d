import { useEffect, useRef } from 'react';

import { amplitudeClient } from '#/core/analytics/facade';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { activateOffers, changeEnrollment, enrollAndActivateOffers } from '../actions';
import { getIsAlreadyActive } from '../offers/offerRules';
import { getOffers } from '../offers/selectors';
import { getCurrentTierName, getLoyaltyStatus } from '../selectors';
import type { LoyaltyOffer } from '../types';

const logClick = (context: string) =>
  amplitudeClient.logEventWithProps('Loyalty in-app browser - Offers CTA - Click', { context });

/** Claims an offer, for who isn't a member after joining, and tells once it is claimed. */
export const useOfferClaim = (
  offer: LoyaltyOffer,
  isClaimable: boolean,
  onOfferActivated: () => void,
) => {
  const dispatch = useAppDispatch();
  const offers = useAppSelector(getOffers);
  const status = useAppSelector(getLoyaltyStatus);
  const tier = useAppSelector(getCurrentTierName);
  const isBusy = offers.isFetching || status.isFetching;
  const hasPressed = useRef(false);

  const isActive = getIsAlreadyActive(offer);
  const tellClaimed = useEffectEvent(() => {
    if (!hasPressed.current) return;
    hasPressed.current = false;
    onOfferActivated();
  });
  useEffect(() => {
    if (isActive) tellClaimed();
  }, [isActive]);

  const [claim] = useActOnce(() => {
    logClick('claim-offer');
    hasPressed.current = true;
    dispatch(activateOffers([offer.offerId]));
  }, isBusy);

  const [join] = useActOnce(() => {
    hasPressed.current = true;
    amplitudeClient.logEventWithProps('Loyalty V2 - Join Nuvra Rewards - Pressed', {
      triggerContext: 'In-app browser offers',
      tier,
    });
    logClick(isClaimable ? 'nuvra-opt-in-and-claim-offer' : 'nuvra-opt-in');
    dispatch(isClaimable ? enrollAndActivateOffers([offer.offerId]) : changeEnrollment(true));
  }, isBusy);

  return { claim, join, isBusy, errorMessage: offers.errorMessage || status.errorMessage };
};
