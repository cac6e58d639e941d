import { getAchAddBankEnabled } from '#/core/featureFlags/selectors';
import { IsLoading } from '#/core/state/loading/selectors';
import type { RootState } from '#/core/state/types';
import { getConsumer } from '#/features/account/consumer/selectors';
import { GET_BANK_ACCOUNT_ELIGIBILITY_REQUEST } from '#/features/paying/bankAccounts/actions';
import { getIsFirstFetching } from '#/features/paying/cards/selectors';

/** As last fetched. The cards slice has a copy that follows a change at once. */
export const getConsumersPreferredKind = (state: RootState) =>
  getConsumer(state)?.preferredPaymentMethod;

export const getIsFetchingMethods = (state: RootState) =>
  getIsFirstFetching(state) ||
  (getAchAddBankEnabled(state) && IsLoading(state, GET_BANK_ACCOUNT_ELIGIBILITY_REQUEST));
