import { useIsFocused } from '@react-navigation/native';
import { useEffect, useMemo, useRef } from 'react';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { getNuvraAffiliateOffers, getOffers } from '../actions';
import { getOfferById } from '../offers/selectors';
import {
  getAffiliateOffersEnabled,
  getIsLoyaltyFetching,
  getLoyaltyV2FeaturedOffersEnabled,
} from '../selectors';

/** The offer that a sheet shows. One that isn't there is asked for once, as a link may come first of all; then the sheet leaves. */
export const useOfferOrLeave = (offerId: number | string) => {
  const dispatch = useAppDispatch();
  const offer = useAppSelector(useMemo(() => getOfferById(Number(offerId)), [offerId]));
  const areOffersOn = useAppSelector(getLoyaltyV2FeaturedOffersEnabled);
  const areDiscountsOn = useAppSelector(getAffiliateOffersEnabled);
  const isFetching = useAppSelector(getIsLoyaltyFetching);
  const isFocused = useIsFocused();
  const goBack = useGoBack();
  const hasAsked = useRef(false);

  const isMissing = !offer && !isFetching && isFocused;
  useEffect(() => {
    if (offer) hasAsked.current = true;
    if (!isMissing) return;
    if (hasAsked.current || !areOffersOn) {
      goBack();
      return;
    }
    hasAsked.current = true;
    dispatch(getOffers(true));
    dispatch(getNuvraAffiliateOffers(areDiscountsOn));
  });

  // A claim that failed here would be told in place of all offers, on the tabs too.
  const haveFailed = useAppSelector(state => Boolean(state.loyalty.offers.errorKey));
  const reload = useEffectEvent(() => {
    if (haveFailed) dispatch(getOffers(areOffersOn, 'claim'));
  });
  useEffect(() => () => reload(), []);
  return offer;
};
