import { createSelector } from 'reselect';

import { HasFailed, IsLoading } from '#/core/state/loading/selectors';
import type { RootState } from '#/core/state/types';
import { GET_PLAID_LINK_TOKEN_REQUEST } from './actions';
import { isAlreadyLinked, isUnlinked } from './records';

// The back-end decides who may pay from a bank account, and what.

export const getBankAccountEligibility = (state: RootState) =>
  state.bankAccount.eligibility?.eligible;

export const getBankAccountUpdatePaymentEligibility = (state: RootState) =>
  state.bankAccount.eligibility?.orderDefault;

export const getBankAccountPayNowEligibility = (state: RootState) =>
  state.bankAccount.eligibility?.manualPayment;

export const getBankAccountError = (state: RootState) => state.bankAccount.error;

export const getHasBankAccountError = (state: RootState) => !!getBankAccountError(state)?.key;

// The saved accounts

export const getBankAccountsSaved = (state: RootState) => state.bankAccount.accountSaved.accounts;

export const getBankAccountSelectedId = (state: RootState) =>
  state.bankAccount.accountSaved.selectedId;

export const getSelectedBankAccount = (state: RootState) =>
  getBankAccountsSaved(state)?.find(({ id }) => id === getBankAccountSelectedId(state));

export const getHasUnlinkedAccount = (state: RootState) =>
  getBankAccountsSaved(state)?.some(isUnlinked) ?? false;

// Linking

export const getBankAccountLinkingToken = (state: RootState) => state.bankAccount.token;

/** The token of an earlier start doesn't count once a later request for one has failed. */
export const getLinkTokenStage = (state: RootState) => {
  if (IsLoading(state, GET_PLAID_LINK_TOKEN_REQUEST)) return 'pending';
  const hasFailed = HasFailed(state, GET_PLAID_LINK_TOKEN_REQUEST);
  return getBankAccountLinkingToken(state) && !hasFailed ? 'ready' : 'missing';
};

export const getBankAccountUpdateToken = (state: RootState) => state.bankAccount.updateToken;

export const getPromptPreferredOnSuccess = (state: RootState) =>
  state.bankAccount.promptPreferredOnSuccess;

export const getBankAccountSelectBank = (state: RootState) => state.bankAccount.accountSelect.bank;

const getBankAccountSelectAccounts = (state: RootState) => state.bankAccount.accountSelect.accounts;

export const getBankAccountSelectAccountSelected = (state: RootState) =>
  state.bankAccount.accountSelect.selected;

export const getBankAccountSelectValidAccounts = createSelector(
  [getBankAccountSelectAccounts],
  accounts => accounts?.filter(account => account.validAccount),
);

export const getBankAccountSelectInvalidAccounts = createSelector(
  [getBankAccountSelectAccounts],
  accounts => accounts?.filter(account => !account.validAccount),
);

export const getBankAccountSelectValidLinkedSelfAccounts = createSelector(
  [getBankAccountSelectValidAccounts],
  accounts => accounts?.filter(account => account.linkedThisConsumer),
);

export const getBankAccountSelectValidLinkedOtherAccounts = createSelector(
  [getBankAccountSelectValidAccounts],
  accounts => accounts?.filter(account => account.linkedOtherConsumers),
);

/** Those that can be chosen come first. */
export const getBankAccountSelectValidAccountsSorted = createSelector(
  [getBankAccountSelectValidAccounts],
  accounts =>
    accounts && [
      ...accounts.filter(account => !isAlreadyLinked(account)),
      ...accounts.filter(isAlreadyLinked),
    ],
);
