/*
 * Names the actions for linking, listing, choosing and removing bank accounts, and sets the fields
 * of each. The constants serve as keys of ActionFields, which is extended here, so an action's
 * type string decides which fields TypeScript expects with it. The creators at the end cover the
 * requests, the selection and the Plaid events. Successes and failures have no creator here.
 */
import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import type {
  BankAccountChoice,
  BankAccountEligibility,
  BankAccountId,
  BankAccountRecord,
  FoundAccountsAnswer,
  LinkTokenAnswer,
  PlaidExitRecord,
  PlaidSuccessRecord,
  SaveAccountAnswer,
  SavedAccountsAnswer,
} from './types';

export const GET_BANK_ACCOUNT_ELIGIBILITY_REQUEST = 'GET_BANK_ACCOUNT_ELIGIBILITY_REQUEST';
export const GET_BANK_ACCOUNT_ELIGIBILITY_SUCCESS = 'GET_BANK_ACCOUNT_ELIGIBILITY_SUCCESS';
export const GET_BANK_ACCOUNT_ELIGIBILITY_FAILURE = 'GET_BANK_ACCOUNT_ELIGIBILITY_FAILURE';
/**
 * A link token is for linking a new account and needs no fields. The update token further down
 * renews the link of one existing account, so its request names the account.
 */
export const GET_PLAID_LINK_TOKEN_REQUEST = 'GET_PLAID_LINK_TOKEN_REQUEST';
export const GET_PLAID_LINK_TOKEN_SUCCESS = 'GET_PLAID_LINK_TOKEN_SUCCESS';
export const GET_PLAID_LINK_TOKEN_FAILURE = 'GET_PLAID_LINK_TOKEN_FAILURE';
export const GET_PLAID_UPDATE_TOKEN_REQUEST = 'GET_PLAID_UPDATE_TOKEN_REQUEST';
export const GET_PLAID_UPDATE_TOKEN_SUCCESS = 'GET_PLAID_UPDATE_TOKEN_SUCCESS';
export const GET_PLAID_UPDATE_TOKEN_FAILURE = 'GET_PLAID_UPDATE_TOKEN_FAILURE';
/**
 * These are the accounts found behind a public token. The SAVED actions below are about the list
 * the consumer already has.
 */
export const GET_BANK_ACCOUNTS_REQUEST = 'GET_BANK_ACCOUNTS_REQUEST';
export const GET_BANK_ACCOUNTS_SUCCESS = 'GET_BANK_ACCOUNTS_SUCCESS';
export const GET_BANK_ACCOUNTS_FAILURE = 'GET_BANK_ACCOUNTS_FAILURE';
export const GET_BANK_ACCOUNTS_SAVED_REQUEST = 'GET_BANK_ACCOUNTS_SAVED_REQUEST';
export const GET_BANK_ACCOUNTS_SAVED_SUCCESS = 'GET_BANK_ACCOUNTS_SAVED_SUCCESS';
export const GET_BANK_ACCOUNTS_SAVED_FAILURE = 'GET_BANK_ACCOUNTS_SAVED_FAILURE';
export const SAVE_BANK_ACCOUNT_REQUEST = 'SAVE_BANK_ACCOUNT_REQUEST';
export const SAVE_BANK_ACCOUNT_SUCCESS = 'SAVE_BANK_ACCOUNT_SUCCESS';
export const SAVE_BANK_ACCOUNT_FAILURE = 'SAVE_BANK_ACCOUNT_FAILURE';
export const UPDATE_PREFERRED_BANK_REQUEST = 'UPDATE_PREFERRED_BANK_REQUEST';
export const UPDATE_PREFERRED_BANK_SUCCESS = 'UPDATE_PREFERRED_BANK_SUCCESS';
export const UPDATE_PREFERRED_BANK_FAILURE = 'UPDATE_PREFERRED_BANK_FAILURE';
export const DELETE_BANK_ACCOUNT_REQUEST = 'DELETE_BANK_ACCOUNT_REQUEST';
export const DELETE_BANK_ACCOUNT_SUCCESS = 'DELETE_BANK_ACCOUNT_SUCCESS';
export const DELETE_BANK_ACCOUNT_FAILURE = 'DELETE_BANK_ACCOUNT_FAILURE';
/**
 * Validation has outcomes only, with no request type beside them. Its success brings the same kind
 * of answer as the saved list.
 */
export const VALIDATE_BANK_ACCOUNT_SUCCESS = 'VALIDATE_BANK_ACCOUNT_SUCCESS';
export const VALIDATE_BANK_ACCOUNT_FAILURE = 'VALIDATE_BANK_ACCOUNT_FAILURE';
export const SELECT_BANK_ACCOUNT = 'SELECT_BANK_ACCOUNT';
export const HANDLE_PLAID_START = 'HANDLE_PLAID_START';
export const HANDLE_PLAID_SUCCESS = 'HANDLE_PLAID_SUCCESS';
export const HANDLE_PLAID_EXIT = 'HANDLE_PLAID_EXIT';
export const HANDLE_PLAID_RELINK_SUCCESS = 'HANDLE_PLAID_RELINK_SUCCESS';

/** Is handed the success of saving, once the new account stands in the saved list. */
export type LinkedCallback = (saved: Success<SaveAccountAnswer>) => void;

/**
 * This adds to the existing interface instead of declaring a new module, which works only because
 * the file has imports or exports of its own.
 */
declare module '#/core/state/actions' {
  // A new action type needs an entry here before its fields are known. The computed keys rely on
  // the constants keeping their literal types, so none may be widened to string.
  interface ActionFields {
    [GET_BANK_ACCOUNT_ELIGIBILITY_REQUEST]: NoFields;
    [GET_BANK_ACCOUNT_ELIGIBILITY_SUCCESS]: Success<BankAccountEligibility>;
    [GET_BANK_ACCOUNT_ELIGIBILITY_FAILURE]: Failure;
    [GET_PLAID_LINK_TOKEN_REQUEST]: NoFields;
    [GET_PLAID_LINK_TOKEN_SUCCESS]: Success<LinkTokenAnswer>;
    [GET_PLAID_LINK_TOKEN_FAILURE]: Failure;
    [GET_PLAID_UPDATE_TOKEN_REQUEST]: { id: string };
    /**
     * The id comes back with the outcome, so an answer can be matched to the account it was asked
     * for. A late token for account 501 can then be told from the one for 502.
     */
    [GET_PLAID_UPDATE_TOKEN_SUCCESS]: Success<LinkTokenAnswer> & { id: string };
    [GET_PLAID_UPDATE_TOKEN_FAILURE]: Failure & { id: string };
    [GET_BANK_ACCOUNTS_REQUEST]: { publicToken: string };
    /**
     * The public token of the request is repeated beside the found accounts; the failure doesn't
     * carry it.
     */
    [GET_BANK_ACCOUNTS_SUCCESS]: Success<FoundAccountsAnswer> & { publicToken: string };
    [GET_BANK_ACCOUNTS_FAILURE]: Failure;
    [GET_BANK_ACCOUNTS_SAVED_REQUEST]: NoFields;
    [GET_BANK_ACCOUNTS_SAVED_SUCCESS]: Success<SavedAccountsAnswer>;
    [GET_BANK_ACCOUNTS_SAVED_FAILURE]: Failure;
    [SAVE_BANK_ACCOUNT_REQUEST]: { account: BankAccountChoice };
    [SAVE_BANK_ACCOUNT_SUCCESS]: Success<SaveAccountAnswer>;
    [SAVE_BANK_ACCOUNT_FAILURE]: Failure;
    [UPDATE_PREFERRED_BANK_REQUEST]: { bankId: BankAccountId };
    [UPDATE_PREFERRED_BANK_SUCCESS]: Success<BankAccountRecord>;
    [UPDATE_PREFERRED_BANK_FAILURE]: Failure;
    /**
     * Deleting hands over the whole record, while preferring an account above takes its id alone.
     * The success names no answer type, so the account's name and digits have to come from the
     * request.
     */
    [DELETE_BANK_ACCOUNT_REQUEST]: { bankAccount: BankAccountRecord };
    [DELETE_BANK_ACCOUNT_SUCCESS]: Success;
    [DELETE_BANK_ACCOUNT_FAILURE]: Failure;
    [VALIDATE_BANK_ACCOUNT_SUCCESS]: Success<SavedAccountsAnswer>;
    [VALIDATE_BANK_ACCOUNT_FAILURE]: Failure;
    /**
     * Null stands for no account being selected.
     */
    [SELECT_BANK_ACCOUNT]: { bankAccountId: BankAccountId | null };
    [HANDLE_PLAID_START]: { callback?: LinkedCallback };
    [HANDLE_PLAID_SUCCESS]: { success: PlaidSuccessRecord };
    [HANDLE_PLAID_EXIT]: { exit: PlaidExitRecord };
    /**
     * The account may be left out, so a handler has to cope with a renewed link whose record is
     * unknown.
     */
    [HANDLE_PLAID_RELINK_SUCCESS]: { success: PlaidSuccessRecord; bankAccount?: BankAccountRecord };
  }
}

export const getBankAccountEligibility = () => action(GET_BANK_ACCOUNT_ELIGIBILITY_REQUEST);

export const getPlaidLinkToken = () => action(GET_PLAID_LINK_TOKEN_REQUEST);

export const getPlaidUpdateToken = (id: string) => action(GET_PLAID_UPDATE_TOKEN_REQUEST, { id });

/**
 * Takes the public token that Plaid Link hands over when the consumer has finished there.
 */
export const getBankAccounts = (publicToken: string) =>
  action(GET_BANK_ACCOUNTS_REQUEST, { publicToken });

export const getBankAccountsSavedAction = () => action(GET_BANK_ACCOUNTS_SAVED_REQUEST);

export const saveBankAccount = (account: BankAccountChoice) =>
  action(SAVE_BANK_ACCOUNT_REQUEST, { account });

export const selectBankAccount = (bankAccountId: BankAccountId | null) =>
  action(SELECT_BANK_ACCOUNT, { bankAccountId });

export const updatePreferredBankRequest = (bankId: BankAccountId) =>
  action(UPDATE_PREFERRED_BANK_REQUEST, { bankId });

export const deleteBankAccountRequest = (bankAccount: BankAccountRecord) =>
  action(DELETE_BANK_ACCOUNT_REQUEST, { bankAccount });

/**
 * The callback travels inside the action as a function, so this action can't be serialized and
 * replayed from text.
 */
export const handlePlaidStart = (callback?: LinkedCallback) =>
  action(HANDLE_PLAID_START, { callback });

export const handlePlaidSuccess = (success: PlaidSuccessRecord) =>
  action(HANDLE_PLAID_SUCCESS, { success });

export const handlePlaidExit = (exit: PlaidExitRecord) => action(HANDLE_PLAID_EXIT, { exit });

export const handlePlaidRelinkSuccess = (
  success: PlaidSuccessRecord,
  bankAccount?: BankAccountRecord,
) => action(HANDLE_PLAID_RELINK_SUCCESS, { success, bankAccount });
