import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { removeChannelNotifications } from '#/features/account/notices/actions';
import { getNotificationsCountByChannels } from '#/features/account/notices/selectors';
import { getCashbackBalancesRoutine } from '#/features/rewards/cashback/actions';
import { getHasJoinedCashback, getIsCashbackEnabled } from '#/features/rewards/cashback/selectors';
import * as actions from '../actions';
import { getLoyaltyV2FeaturedOffersEnabled } from '../selectors';

const getLoyaltyNotices = getNotificationsCountByChannels(['loyalty']);

/** What the hub asks for itself. Its sections ask for the rest. */
export const useHubLoads = (isPainted: boolean, reloadOffers: boolean) => {
  const dispatch = useAppDispatch();
  const hasFeaturedOffers = useAppSelector(getLoyaltyV2FeaturedOffersEnabled);
  const noticeCount = useAppSelector(getLoyaltyNotices);
  const hasCashback = useAppSelector(
    state => getIsCashbackEnabled(state) && getHasJoinedCashback(state),
  );

  useEffect(() => {
    if (isPainted) dispatch(actions.getLoyaltyStatus());
  }, [dispatch, isPainted]);

  useEffect(() => {
    if (isPainted && reloadOffers) dispatch(actions.getOffers(hasFeaturedOffers));
  }, [dispatch, isPainted, reloadOffers, hasFeaturedOffers]);

  // Whoever looks at the hub needs no dot on its tab.
  useEffect(() => {
    dispatch(removeChannelNotifications('loyalty'));
  }, [dispatch, noticeCount]);

  useFocusEffect(
    useCallback(() => {
      if (!isPainted || !hasCashback) return;
      dispatch(getCashbackBalancesRoutine.request({ shouldShowEarningsToast: false }));
    }, [dispatch, isPainted, hasCashback]),
  );
};
