import { navigateToRouteRoutine } from '#/core/navigation/actions';
import { takeEvery, takeLatest, takeLeading } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import {
  DELETE_BANK_ACCOUNT_FAILURE,
  DELETE_BANK_ACCOUNT_REQUEST,
  GET_BANK_ACCOUNT_ELIGIBILITY_REQUEST,
  GET_BANK_ACCOUNTS_REQUEST,
  GET_BANK_ACCOUNTS_SAVED_REQUEST,
  GET_BANK_ACCOUNTS_SAVED_SUCCESS,
  GET_PLAID_LINK_TOKEN_REQUEST,
  GET_PLAID_UPDATE_TOKEN_REQUEST,
  HANDLE_PLAID_EXIT,
  HANDLE_PLAID_RELINK_SUCCESS,
  HANDLE_PLAID_START,
  HANDLE_PLAID_SUCCESS,
  SAVE_BANK_ACCOUNT_REQUEST,
  UPDATE_PREFERRED_BANK_FAILURE,
  UPDATE_PREFERRED_BANK_REQUEST,
  UPDATE_PREFERRED_BANK_SUCCESS,
  VALIDATE_BANK_ACCOUNT_SUCCESS,
} from './actions';
import {
  doGetBankAccounts,
  doGetPlaidLinkToken,
  doGetPlaidUpdateToken,
  doHandlePlaidExit,
  doHandlePlaidRelinkSuccess,
  doHandlePlaidStart,
  doHandlePlaidSuccess,
  doSaveBankAccount,
} from './linking/sagas';
import {
  doBankPreferredSideEffect,
  doDeleteBankAccount,
  doGetBankAccountEligibility,
  doGetBankAccountsSaved,
  doShowFailedToast,
  doUpdatePreferredBank,
  doFollowUnlinkedToast,
  doWithdrawUnlinkedToast,
} from './savedAccountSagas';

export function* bankAccountRoot(): Saga {
  yield* takeLeading(DELETE_BANK_ACCOUNT_REQUEST, doDeleteBankAccount);
  yield* takeLeading(HANDLE_PLAID_RELINK_SUCCESS, doHandlePlaidRelinkSuccess);
  yield* takeLeading(DELETE_BANK_ACCOUNT_FAILURE, doShowFailedToast);
  yield* takeLeading(UPDATE_PREFERRED_BANK_REQUEST, doUpdatePreferredBank);
  yield* takeLeading(UPDATE_PREFERRED_BANK_SUCCESS, doBankPreferredSideEffect);
  yield* takeLeading(UPDATE_PREFERRED_BANK_FAILURE, doShowFailedToast);
  // Each of these four sends its request, also while an earlier one runs.
  yield* takeEvery(GET_BANK_ACCOUNT_ELIGIBILITY_REQUEST, doGetBankAccountEligibility);
  yield* takeEvery(GET_PLAID_LINK_TOKEN_REQUEST, doGetPlaidLinkToken);
  yield* takeEvery(GET_PLAID_UPDATE_TOKEN_REQUEST, doGetPlaidUpdateToken);
  yield* takeEvery(GET_BANK_ACCOUNTS_REQUEST, doGetBankAccounts);

  yield* takeLatest(HANDLE_PLAID_START, doHandlePlaidStart);
  yield* takeLeading(HANDLE_PLAID_SUCCESS, doHandlePlaidSuccess);
  yield* takeLeading(HANDLE_PLAID_EXIT, doHandlePlaidExit);
  yield* takeLeading(SAVE_BANK_ACCOUNT_REQUEST, doSaveBankAccount);
  yield* takeLeading(GET_BANK_ACCOUNTS_SAVED_REQUEST, doGetBankAccountsSaved);
  yield* takeEvery(
    [GET_BANK_ACCOUNTS_SAVED_SUCCESS, VALIDATE_BANK_ACCOUNT_SUCCESS],
    doWithdrawUnlinkedToast,
  );
  yield* takeEvery(navigateToRouteRoutine.TRIGGER, doFollowUnlinkedToast);
}
