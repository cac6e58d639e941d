import { navigateToRouteRoutine } from '#/core/navigation/actions';
import { takeEvery, takeLatest, takeLeading, takeLeadingOf } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { untilSignOut } from '#/features/comingIn/auth/untilSignOut';
import {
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
  UPDATE_PREFERRED_BANK_REQUEST,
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
  doDeleteBankAccount,
  doGetBankAccountEligibility,
  doGetBankAccountsSaved,
  doUpdatePreferredBank,
} from './savedAccountSagas';
import { doFollowUnlinkedToast, doWithdrawUnlinkedToast } from './unlinkedWarning';

export function* bankAccountRoot(): Saga {
  yield* takeLeadingOf(
    DELETE_BANK_ACCOUNT_REQUEST,
    ({ bankAccount }) => bankAccount.id,
    doDeleteBankAccount,
  );
  yield* takeLeadingOf(
    HANDLE_PLAID_RELINK_SUCCESS,
    ({ bankAccount }) => bankAccount?.id,
    doHandlePlaidRelinkSuccess,
  );
  yield* takeLeadingOf(
    UPDATE_PREFERRED_BANK_REQUEST,
    ({ bankId }) => bankId,
    doUpdatePreferredBank,
  );
  // Each of these four sends its request, also while an earlier one runs.
  yield* takeEvery(GET_BANK_ACCOUNT_ELIGIBILITY_REQUEST, doGetBankAccountEligibility);
  yield* takeEvery(GET_PLAID_LINK_TOKEN_REQUEST, doGetPlaidLinkToken);
  yield* takeEvery(GET_PLAID_UPDATE_TOKEN_REQUEST, doGetPlaidUpdateToken);
  yield* takeEvery(GET_BANK_ACCOUNTS_REQUEST, doGetBankAccounts);

  yield* takeLatest(HANDLE_PLAID_START, untilSignOut(doHandlePlaidStart));
  yield* takeLatest(HANDLE_PLAID_SUCCESS, doHandlePlaidSuccess);
  yield* takeLeading(HANDLE_PLAID_EXIT, doHandlePlaidExit);
  yield* takeLeadingOf(
    SAVE_BANK_ACCOUNT_REQUEST,
    ({ account }) => account.fingerprint,
    doSaveBankAccount,
  );
  yield* takeLeading(GET_BANK_ACCOUNTS_SAVED_REQUEST, doGetBankAccountsSaved);
  yield* takeEvery(
    [GET_BANK_ACCOUNTS_SAVED_SUCCESS, VALIDATE_BANK_ACCOUNT_SUCCESS],
    doWithdrawUnlinkedToast,
  );
  yield* takeEvery(navigateToRouteRoutine.TRIGGER, doFollowUnlinkedToast);
}
