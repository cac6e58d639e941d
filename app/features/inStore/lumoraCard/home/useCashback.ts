import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import {
  getCashbackBalancesRoutine,
  loadCashbackInStore,
} from '#/features/rewards/cashback/actions';
import {
  getHasJoinedCashback,
  getIsCashbackEnabled,
  getIsCashbackLoaded,
} from '#/features/rewards/cashback/selectors';
import { getIsLumoraCardAdded, getIsLumoraCardTabLoaded } from '../selectors';

/** Loads what the tab shows of the in-store offers. Tells whether it waits: the first visit enrols the consumer. */
export const useCashback = () => {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isOnShow = useAppSelector(getIsLumoraCardTabLoaded) && isFocused;
  const isCardAdded = useAppSelector(getIsLumoraCardAdded);
  const isEnabled = useAppSelector(getIsCashbackEnabled);
  const isLoaded = useAppSelector(getIsCashbackLoaded);
  const hasJoined = useAppSelector(getHasJoinedCashback);
  const isWaiting = isCardAdded && isEnabled && !isLoaded;
  const hasEarnings = isEnabled && hasJoined;

  useEffect(() => {
    if (isOnShow && isWaiting) dispatch(loadCashbackInStore());
  }, [dispatch, isOnShow, isWaiting]);

  useEffect(() => {
    if (isOnShow && hasEarnings)
      dispatch(getCashbackBalancesRoutine.request({ shouldShowEarningsToast: true }));
  }, [dispatch, isOnShow, hasEarnings]);

  return isWaiting;
};
