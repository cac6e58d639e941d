import { createSelector } from 'reselect';

import { CURRENCY_CODE_BY_COUNTRY_CODE } from '#/core/constants/currencies';
import type { MoneyToShow } from '#/core/i18n/money';
import type { RootState } from '#/core/state/types';
import { getCountryCode } from '#/features/account/consumer/selectors';

const getLimit = (state: RootState) => state.creditLimit.limit;

export const getIsFetching = (state: RootState) => state.creditLimit.isFetching;
export const getErrorMessage = (state: RootState) => state.creditLimit.errorMessage;
export const getRepaymentContract = (state: RootState) => state.creditLimit.repaymentContract;
export const getIsCreditLimitFetched = (state: RootState) => getLimit(state) !== null;

/** Nothing to spend as long as the limit isn't known. */
export const getCreditLimit = createSelector(
  [getLimit, getCountryCode],
  (limit, country) => limit ?? { amount: 0, currency: CURRENCY_CODE_BY_COUNTRY_CODE[country] },
);

/** For screens that show "$-" until the limit is known. */
export const getCreditLimitToShow = createSelector(
  [getCreditLimit, getIsCreditLimitFetched],
  (limit, isKnown): MoneyToShow => (isKnown ? limit : { currency: limit.currency }),
);
