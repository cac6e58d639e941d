import { useAppSelector } from '#/core/state/hooks';
import { getIsFRITES } from '#/features/account/consumer/selectors';
import type { AlignPayDayRecord } from './types';

const NO_RECORD: AlignPayDayRecord = { isEligible: false, preferredPaymentDay: null };

export const useAlignPayDayData = () =>
  useAppSelector(state => state.alignPayDay.get.data ?? NO_RECORD);

export const useIsLoading = () => useAppSelector(state => state.alignPayDay.loading);

export const useSetError = () => useAppSelector(state => state.alignPayDay.set.error);

export const useIsEntryPointIterable = () =>
  useAppSelector(state => state.alignPayDay.isEntryPointIterable);

/** Into how many instalments a purchase is split. */
export const useInstalmentCount = () => (useAppSelector(getIsFRITES) ? 3 : 4);
