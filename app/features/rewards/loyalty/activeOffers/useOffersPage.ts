import { useEffect, useRef } from 'react';

import { NavigationService } from '#/core/navigation/NavigationService';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { getOffers } from '../actions';
import * as offersSelectors from '../offers/selectors';
import { getLoyaltyV2FeaturedOffersEnabled } from '../selectors';

/** Loads the offers where nothing has so far. Who came here first of all has the program's tab behind them. */
export const useOffersPage = () => {
  const dispatch = useAppDispatch();
  const isOn = useAppSelector(getLoyaltyV2FeaturedOffersEnabled);
  const { hasDoneFirstFetch, errorMessage, offers } = useAppSelector(offersSelectors.getOffers);
  const hasFetched = useRef(false);
  const goBack = useGoBack();

  useEffect(() => {
    if (!isOn || hasDoneFirstFetch) return;
    hasFetched.current = true;
    dispatch(getOffers(true));
  }, [dispatch, isOn, hasDoneFirstFetch]);

  const leave = () => (hasFetched.current ? NavigationService.navigate('loyalty') : goBack());
  // Without it, a failure would read as having no offers.
  const retry = errorMessage && !offers.length ? () => dispatch(getOffers(true)) : undefined;
  return { isOn, leave, retry };
};
