/*
 * Reads the agreements' part of the state. Selectors for one agreement take its id first and
 * return the function that reads the state, while those that build a new array or object are
 * memoised.
 */
import { createSelector } from 'reselect';

import type { RootState } from '#/core/state/types';
import type { BillingAgreementId } from './types';

export const isActive = (status?: string) => status === 'ACTIVE';

export const getIsFetching = (state: RootState) => state.recurringPayments.isFetching;
export const getBillingAgreements = (state: RootState) => state.recurringPayments.billingAgreements;

export const getActiveBillingAgreements = createSelector([getBillingAgreements], agreements =>
  agreements.filter(({ status }) => isActive(status)),
);

/**
 * Memoised because a fresh object on each call would look like a change to the store hook and
 * cause needless renders.
 */
export const getErrorDetails = createSelector(
  [
    (state: RootState) => state.recurringPayments.errorKey,
    (state: RootState) => state.recurringPayments.errorMessage,
  ],
  (errorKey, errorMessage) => ({ errorKey, errorMessage }),
);

/**
 * Undefined until a first request or post has made an entry, so callers must allow for that.
 */
export const getBillingAgreementByIdData = (id: BillingAgreementId) => (state: RootState) =>
  state.recurringPayments.billingAgreementDetails[id];

export const getIsPosting = (id: BillingAgreementId) => (state: RootState) =>
  Boolean(state.recurringPayments.isPosting[id]);

export const getBillingAgreementStatus = (id: BillingAgreementId) => (state: RootState) =>
  getBillingAgreementByIdData(id)(state)?.details?.status;

export const getOrdersForBillingAgreementSelector =
  (id: BillingAgreementId) => (state: RootState) =>
    state.recurringPayments.orders[id];
