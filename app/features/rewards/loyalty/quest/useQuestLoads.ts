import { useEffect } from 'react';

import type { CountryCode } from '#/core/constants/regions';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { getLumoraCardRoutine } from '#/features/inStore/lumoraCard/actions';
import { getHasLumoraCardWalletToken } from '#/features/inStore/lumoraCard/selectors';
import { listOrdersWithApiFilter } from '#/features/paying/orders/actions';
import { getSixtyDayQuestInfo } from '../actions';
import { getSweepstakesIdStatus } from '../sweepstakes/actions';
import { getQuestSweepstakesId } from '../sweepstakes/ids';

/** The consumer's entry, orders and card, by which the achievements are judged. */
export const useQuestProgressLoad = (country: CountryCode) => {
  const dispatch = useAppDispatch();
  const sweepstakesId = getQuestSweepstakesId(country);
  const hasCard = useAppSelector(getHasLumoraCardWalletToken);

  useEffect(() => {
    dispatch(getSweepstakesIdStatus(sweepstakesId, false));
  }, [dispatch, sweepstakesId]);
  useEffect(() => {
    dispatch(listOrdersWithApiFilter());
  }, [dispatch]);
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
