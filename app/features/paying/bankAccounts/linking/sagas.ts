import { amplitudeClient } from '#/core/analytics/facade';
import { asApiError } from '#/core/errors/asApiError';
import { getAchExperimentCopy } from '#/core/featureFlags/selectors';
import { isAndroid } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { closeScreens, isOnShow } from '#/core/navigation/presence';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { showToast } from '#/core/sharedComponents/toast/actions';
import type { Action } from '#/core/state/actions';
import { ask, fork, put, select, takeAnybodys, until } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import { failedToast } from '#/features/paying/cards/methodToasts';
import { getBundleId } from '#/platform/device/deviceInfo';
import {
  GET_BANK_ACCOUNTS_FAILURE,
  type GET_BANK_ACCOUNTS_REQUEST,
  GET_BANK_ACCOUNTS_SUCCESS,
  GET_PLAID_LINK_TOKEN_FAILURE,
  GET_PLAID_LINK_TOKEN_SUCCESS,
  GET_PLAID_UPDATE_TOKEN_FAILURE,
  type GET_PLAID_UPDATE_TOKEN_REQUEST,
  GET_PLAID_UPDATE_TOKEN_SUCCESS,
  getBankAccounts,
  getBankAccountsSavedAction,
  getPlaidLinkToken,
  type HANDLE_PLAID_EXIT,
  type HANDLE_PLAID_RELINK_SUCCESS,
  type HANDLE_PLAID_START,
  type HANDLE_PLAID_SUCCESS,
  type LinkedCallback,
  SAVE_BANK_ACCOUNT_FAILURE,
  type SAVE_BANK_ACCOUNT_REQUEST,
  SAVE_BANK_ACCOUNT_SUCCESS,
  VALIDATE_BANK_ACCOUNT_FAILURE,
  VALIDATE_BANK_ACCOUNT_SUCCESS,
} from '../actions';
import { getBankAccountName } from '../records';
import { listAgain } from '../savedAccountSagas';
import { getBankAccountsSaved } from '../selectors';
import type { BankAccountChoice, BankAccountRecord } from '../types';
import { selectionParams } from './leaveLinking';

const NO_ACCOUNTS_STATUS = 412;

const getPackageName = () => (isAndroid ? getBundleId() : undefined);

const showGenericError = () => NavigationService.navigate('bankAccountErrorAccountSelectGeneric');

export function* doGetPlaidLinkToken(): Saga {
  yield* request({
    apiFunction: apiEndpoints.doGetPlaidLinkToken,
    apiArgumentsArray: [getPackageName()],
    successType: GET_PLAID_LINK_TOKEN_SUCCESS,
    failureType: GET_PLAID_LINK_TOKEN_FAILURE,
  });
}

export function* doGetPlaidUpdateToken({
  id,
}: Action<typeof GET_PLAID_UPDATE_TOKEN_REQUEST>): Saga {
  yield* request({
    apiFunction: apiEndpoints.doGetPlaidUpdateToken,
    apiArgumentsArray: [id, getPackageName()],
    successType: GET_PLAID_UPDATE_TOKEN_SUCCESS,
    failureType: GET_PLAID_UPDATE_TOKEN_FAILURE,
    successArgs: { id },
    failureArgs: { id },
  });
}

export function* doGetBankAccounts({
  publicToken,
}: Action<typeof GET_BANK_ACCOUNTS_REQUEST>): Saga {
  yield* request({
    apiFunction: apiEndpoints.doGetBankAccounts,
    apiArgumentsArray: [publicToken],
    successType: GET_BANK_ACCOUNTS_SUCCESS,
    failureType: GET_BANK_ACCOUNTS_FAILURE,
    successArgs: { publicToken },
  });
}

/** A new start cancels it, with the start that forked it. */
function* registerAddBankAccountSideEffect(callback: LinkedCallback): Saga {
  const saved = yield* takeAnybodys(SAVE_BANK_ACCOUNT_SUCCESS);
  yield* put(getBankAccountsSavedAction());
  const isNew = ({ id }: BankAccountRecord) => id === saved.data.account.id;
  yield* until(state => getBankAccountsSaved(state)?.some(isNew) ?? false);
  callback(saved);
}

export function* doHandlePlaidStart({ callback }: Action<typeof HANDLE_PLAID_START>): Saga {
  NavigationService.navigate('addBankAccount');
  if (callback) yield* fork(registerAddBankAccountSideEffect, callback);
  const { type } = yield* ask(getPlaidLinkToken(), [
    GET_PLAID_LINK_TOKEN_SUCCESS,
    GET_PLAID_LINK_TOKEN_FAILURE,
  ]);
  if (type === GET_PLAID_LINK_TOKEN_FAILURE && isOnShow('addBankAccount')) {
    NavigationService.replace('bankAccountErrorAddBank', {});
  }
}

export function* doHandlePlaidSuccess({
  success: { publicToken },
}: Action<typeof HANDLE_PLAID_SUCCESS>): Saga {
  if (!publicToken) {
    showGenericError();
    return;
  }
  NavigationService.replace(
    'selectBankAccount',
    selectionParams(yield* select(getAchExperimentCopy)),
  );
  const outcome = yield* ask(getBankAccounts(publicToken), [
    GET_BANK_ACCOUNTS_SUCCESS,
    GET_BANK_ACCOUNTS_FAILURE,
  ]);
  if (!isOnShow('selectBankAccount')) return;
  if (outcome.type === GET_BANK_ACCOUNTS_SUCCESS) {
    amplitudeClient.logEventWithProps('Viewed Select Bank Account', {
      accounts: outcome.data.accounts,
    });
  } else if (asApiError(outcome.error).error === NO_ACCOUNTS_STATUS) {
    NavigationService.navigate('bankAccountErrorAccountSelectNoAccounts');
  } else {
    showGenericError();
  }
}

export function doHandlePlaidExit({ exit }: Action<typeof HANDLE_PLAID_EXIT>) {
  amplitudeClient.logEventWithProps('Triggered Exit In Plaid Link Flow', { error: { exit } });
  if (exit.error?.errorCode) showGenericError();
}

/** Another account may end in the same digits. */
const findSaved = (state: RootState, { numberMask }: BankAccountChoice, known: Set<unknown>) => {
  const account = getBankAccountsSaved(state)?.find(
    listed => listed.numberMask === numberMask && !known.has(listed.id),
  );
  return account && { account };
};

export function* doSaveBankAccount({ account }: Action<typeof SAVE_BANK_ACCOUNT_REQUEST>): Saga {
  const known = new Set((yield* select(getBankAccountsSaved))?.map(({ id }) => id));
  const outcome = yield* request({
    apiFunction: apiEndpoints.doSaveBankAccount,
    apiArgumentsArray: [account.fingerprint],
    successType: SAVE_BANK_ACCOUNT_SUCCESS,
    failureType: SAVE_BANK_ACCOUNT_FAILURE,
    changes: 'bankAccounts',
    readBack: { load: listAgain, find: state => findSaved(state, account, known) },
  });
  const isSaved = outcome.type === SAVE_BANK_ACCOUNT_SUCCESS;
  if (!isOnShow('selectBankAccount')) {
    // The list that the consumer went back to was loaded before this answer.
    yield* put(isSaved ? getBankAccountsSavedAction() : failedToast());
  } else if (isSaved) {
    NavigationService.replace('bankAccountSuccessAccountSelect', {
      savedAccount: outcome.data.account,
    });
  } else {
    showGenericError();
  }
}

export function* doHandlePlaidRelinkSuccess({
  bankAccount,
}: Action<typeof HANDLE_PLAID_RELINK_SUCCESS>): Saga {
  if (!bankAccount) {
    showGenericError();
    return;
  }
  closeScreens('updateBankAccountBottomSheet', 'paymentDetails');
  const { type } = yield* request({
    apiFunction: apiEndpoints.doValidateRelinkBankAccount,
    apiArgumentsArray: [bankAccount.id],
    successType: VALIDATE_BANK_ACCOUNT_SUCCESS,
    failureType: VALIDATE_BANK_ACCOUNT_FAILURE,
    changes: 'bankAccounts',
  });
  const paymentMethod = getBankAccountName(bankAccount);
  yield* put(
    showToast(
      type === VALIDATE_BANK_ACCOUNT_SUCCESS
        ? {
            type: 'SUCCESS',
            content: t('bankAccount.reLinkBankAccount.successToast', { paymentMethod }),
          }
        : { type: 'FAILURE', content: t('bankAccount.reLinkBankAccount.failureToast') },
    ),
  );
}
