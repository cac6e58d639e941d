import { GET_BANK_ACCOUNT_ELIGIBILITY_REQUEST } from '../bankAccounts/actions';
import { getIsFirstFetching } from '../cards/selectors';
import { getConsumer } from '../consumer/selectors';
import { getAchAddBankEnabled } from '../featureFlags/selectors';
import { IsLoading } from '../state/loading/selectors';
import type { RootState } from '../state/types';

/** As last fetched. The cards slice has a copy that follows a change at once. */
export const getConsumersPreferredKind = (state: RootState) =>
  getConsumer(state)?.preferredPaymentMethod;

export const getIsFetchingMethods = (state: RootState) =>
  getIsFirstFetching(state) ||
  (getAchAddBankEnabled(state) && IsLoading(state, GET_BANK_ACCOUNT_ELIGIBILITY_REQUEST));
