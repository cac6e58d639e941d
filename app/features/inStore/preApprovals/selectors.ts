import { createSelector } from 'reselect';

import { CURRENCY_CODE_BY_COUNTRY_CODE } from '#/core/constants/currencies';
import type { RootState } from '#/core/state/types';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { timeLeft } from './expiry';
import type { PreApprovalRecord } from './types';

/** Expired or not. */
export const getHeldSummary = (state: RootState) => state.preApprovals.preApprovalSummary;

/** None once its time has run out. */
export const getCurrentPreApprovalSummary = (state: RootState) => {
  const summary = getHeldSummary(state);
  return summary && timeLeft(summary) >= 0 ? summary : null;
};

export const getCurrentPreApproval = (state: RootState) => state.preApprovals.preApproval;
export const getCurrentPreApprovalId = (state: RootState) => getCurrentPreApproval(state)?.id;

export const isPreApprovalActive = (preApproval?: PreApprovalRecord | null) =>
  preApproval?.status === 'ACTIVATED';

export const getIsPreApprovalActive = (state: RootState) =>
  isPreApprovalActive(getCurrentPreApproval(state));

export const getAmountToSpend = createSelector(
  [getHeldSummary, getCurrentPreApproval, getCountryCode],
  (summary, preApproval, country) =>
    summary?.amount ??
    preApproval?.amount ?? { amount: 0, currency: CURRENCY_CODE_BY_COUNTRY_CODE[country] },
);

export const getPreApprovalError = (state: RootState) => state.preApprovals.error;
export const getErrorMessage = (state: RootState) => getPreApprovalError(state)?.message;
