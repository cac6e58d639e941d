import { useEffect } from 'react';

import type { CountryCode } from '#/core/constants/regions';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { getLumoraCardRoutine } from '#/features/inStore/lumoraCard/actions';
import { getHasLumoraCardWalletToken } from '#/features/inStore/lumoraCard/selectors';
import { listOrdersWithApiFilter } from '#/features/paying/orders/actions';
import { getSixtyDayQuestInfo } from '../actions';
import { getSweepstakesIdStatus } from '../sweepstakes/actions';
import { getQuestSweepstakesId } from '../sweepstakes/ids';
import { getNeedsOlderOrders } from './selectors';
import { useQuest } from './useQuest';

/** The consumer's entry, orders and card, by which the achievements are judged. */
export const useQuestProgressLoad = (country: CountryCode) => {
  const dispatch = useAppDispatch();
  const sweepstakesId = getQuestSweepstakesId(country);
  const hasCard = useAppSelector(getHasLumoraCardWalletToken);
  const { isEnabled, isEligible, hasEnded } = useQuest(country);
  const isRunning = isEnabled && isEligible && !hasEnded;
  const needsOlderOrders = useAppSelector(getNeedsOlderOrders);

  useEffect(() => {
    dispatch(getSweepstakesIdStatus(sweepstakesId, false));
  }, [dispatch, sweepstakesId]);
  useEffect(() => {
    dispatch(listOrdersWithApiFilter());
  }, [dispatch]);
  useEffect(() => {
    if (isRunning && needsOlderOrders) dispatch(listOrdersWithApiFilter(true));
  }, [dispatch, isRunning, needsOlderOrders]);
  useEffect(() => {
    if (!hasCard) dispatch(getLumoraCardRoutine.trigger({ showErrorOnFailure: false }));
  }, [dispatch, hasCard]);
};

/** Also who may take part. */
export const useQuestLoads = (country: CountryCode) => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(getSixtyDayQuestInfo());
  }, [dispatch]);
  useQuestProgressLoad(country);
};
