import { closeScreens } from '#/core/navigation/presence';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { Action } from '#/core/state/actions';
import { all, ask, put, select } from '#/core/state/effects';
import { inTurn } from '#/core/state/inTurn';
import type { RootState, Saga } from '#/core/state/types';
import { fetchConsumer } from '#/features/account/consumer/actions';
import { failedToast, preferredToast, removedToast } from '#/features/paying/cards/methodToasts';
import { isPreferredKind, loadPreferredKind } from '#/features/paying/cards/preferredKind';
import {
  DELETE_BANK_ACCOUNT_FAILURE,
  type DELETE_BANK_ACCOUNT_REQUEST,
  DELETE_BANK_ACCOUNT_SUCCESS,
  GET_BANK_ACCOUNT_ELIGIBILITY_FAILURE,
  GET_BANK_ACCOUNT_ELIGIBILITY_SUCCESS,
  GET_BANK_ACCOUNTS_SAVED_FAILURE,
  GET_BANK_ACCOUNTS_SAVED_SUCCESS,
  getBankAccountsSavedAction,
  UPDATE_PREFERRED_BANK_FAILURE,
  type UPDATE_PREFERRED_BANK_REQUEST,
  UPDATE_PREFERRED_BANK_SUCCESS,
} from './actions';
import { getBankAccountName } from './records';
import { getBankAccountsSaved } from './selectors';
import type { BankAccountId } from './types';
import { doWarnOfUnlinked } from './unlinkedWarning';

export function* doGetBankAccountEligibility(): Saga {
  yield* request({
    apiFunction: apiEndpoints.doGetBankAccountEligibility,
    successType: GET_BANK_ACCOUNT_ELIGIBILITY_SUCCESS,
    failureType: GET_BANK_ACCOUNT_ELIGIBILITY_FAILURE,
  });
}

export function* doGetBankAccountsSaved(): Saga {
  const before = (yield* select(getBankAccountsSaved)) ?? [];
  const outcome = yield* request({
    apiFunction: apiEndpoints.doGetBankAccountsSaved,
    successType: GET_BANK_ACCOUNTS_SAVED_SUCCESS,
    failureType: GET_BANK_ACCOUNTS_SAVED_FAILURE,
    reads: 'bankAccounts',
  });
  if (outcome.type === GET_BANK_ACCOUNTS_SAVED_FAILURE) return;
  yield* doWarnOfUnlinked(before, outcome.data.accounts);
}

export const listAgain = () => ask(getBankAccountsSavedAction(), GET_BANK_ACCOUNTS_SAVED_SUCCESS);

const findAccount = (state: RootState, bankId: BankAccountId) =>
  getBankAccountsSaved(state)?.find(({ id }) => id === bankId);

const findPreferred = (state: RootState, bankId: BankAccountId) => {
  const account = findAccount(state, bankId);
  return account?.preferred && isPreferredKind('ACH_BANK_ACCOUNT')(state) && account;
};

export function* doUpdatePreferredBank({
  bankId,
}: Action<typeof UPDATE_PREFERRED_BANK_REQUEST>): Saga {
  const outcome = yield* inTurn(
    'payments',
    request({
      apiFunction: apiEndpoints.doUpdatePreferredBank,
      apiArgumentsArray: [bankId],
      successType: UPDATE_PREFERRED_BANK_SUCCESS,
      failureType: UPDATE_PREFERRED_BANK_FAILURE,
      changes: ['account', 'bankAccounts', 'preApprovals'],
      readBack: {
        load: () => all([listAgain(), loadPreferredKind()]),
        find: state => findPreferred(state, bankId),
      },
    }),
  );
  if (outcome.type === UPDATE_PREFERRED_BANK_FAILURE) {
    yield* put(failedToast());
    return;
  }
  closeScreens('paymentDetails', 'bankAccountSuccessAccountSelect');
  yield* put(fetchConsumer());
  yield* put(getBankAccountsSavedAction());
  yield* put(preferredToast(getBankAccountName(outcome.data)));
}

export function* doDeleteBankAccount({
  bankAccount,
}: Action<typeof DELETE_BANK_ACCOUNT_REQUEST>): Saga {
  const { type } = yield* request({
    apiFunction: apiEndpoints.doDeleteBankAccount,
    apiArgumentsArray: [bankAccount.id],
    successType: DELETE_BANK_ACCOUNT_SUCCESS,
    failureType: DELETE_BANK_ACCOUNT_FAILURE,
    changes: ['account', 'bankAccounts'],
    readBack: { load: listAgain, find: state => !findAccount(state, bankAccount.id) },
  });
  if (type === DELETE_BANK_ACCOUNT_FAILURE) {
    yield* put(failedToast());
    return;
  }
  yield* put(getBankAccountsSavedAction());
  yield* put(removedToast(getBankAccountName(bankAccount)));
  closeScreens('paymentDetails');
}
