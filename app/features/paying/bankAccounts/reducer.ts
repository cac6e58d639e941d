import { asApiError } from '#/core/errors/asApiError';
import { GENERIC_ERROR_CODE } from '#/core/requests/constants';
import type { AppAction } from '#/core/state/actions';
import {
  GET_BANK_ACCOUNT_ELIGIBILITY_FAILURE,
  GET_BANK_ACCOUNT_ELIGIBILITY_REQUEST,
  GET_BANK_ACCOUNT_ELIGIBILITY_SUCCESS,
  GET_BANK_ACCOUNTS_FAILURE,
  GET_BANK_ACCOUNTS_REQUEST,
  GET_BANK_ACCOUNTS_SAVED_FAILURE,
  GET_BANK_ACCOUNTS_SAVED_REQUEST,
  GET_BANK_ACCOUNTS_SAVED_SUCCESS,
  GET_BANK_ACCOUNTS_SUCCESS,
  GET_PLAID_LINK_TOKEN_FAILURE,
  GET_PLAID_LINK_TOKEN_REQUEST,
  GET_PLAID_LINK_TOKEN_SUCCESS,
  GET_PLAID_UPDATE_TOKEN_FAILURE,
  GET_PLAID_UPDATE_TOKEN_REQUEST,
  GET_PLAID_UPDATE_TOKEN_SUCCESS,
  HANDLE_PLAID_START,
  SAVE_BANK_ACCOUNT_REQUEST,
  SELECT_BANK_ACCOUNT,
  UPDATE_PREFERRED_BANK_FAILURE,
  UPDATE_PREFERRED_BANK_REQUEST,
  UPDATE_PREFERRED_BANK_SUCCESS,
  VALIDATE_BANK_ACCOUNT_SUCCESS,
} from './actions';
import type { BankAccountError, BankAccountState } from './types';

const initialState: BankAccountState = {
  eligibility: null,
  token: null,
  updateToken: null,
  relinkingId: null,
  accountSelect: { publicToken: null, bank: null, accounts: null, selected: null },
  accountSaved: { accounts: null, selectedId: null },
  error: null,
  promptPreferredOnSuccess: true,
};

const toError = (failure: unknown): BankAccountError => {
  const { json } = asApiError(failure);
  return { key: String(json?.errorCode || GENERIC_ERROR_CODE), message: json?.message };
};

export const bankAccount = (
  state: BankAccountState | undefined = initialState,
  action: AppAction,
): BankAccountState => {
  switch (action.type) {
    case GET_BANK_ACCOUNT_ELIGIBILITY_REQUEST:
    case GET_PLAID_LINK_TOKEN_REQUEST:
    case GET_BANK_ACCOUNTS_SAVED_REQUEST:
    case UPDATE_PREFERRED_BANK_REQUEST:
    case UPDATE_PREFERRED_BANK_SUCCESS:
      return { ...state, error: null };
    case GET_BANK_ACCOUNT_ELIGIBILITY_FAILURE:
    case GET_PLAID_LINK_TOKEN_FAILURE:
    case GET_BANK_ACCOUNTS_FAILURE:
    case GET_BANK_ACCOUNTS_SAVED_FAILURE:
    case UPDATE_PREFERRED_BANK_FAILURE:
      return { ...state, eligibility: null, error: toError(action.error) };
    case GET_BANK_ACCOUNT_ELIGIBILITY_SUCCESS:
      return { ...state, eligibility: action.data };
    case GET_PLAID_LINK_TOKEN_SUCCESS:
      return { ...state, token: action.data.plaidLinkToken };
    case GET_PLAID_UPDATE_TOKEN_REQUEST:
      return { ...state, updateToken: null, relinkingId: action.id };
    case GET_PLAID_UPDATE_TOKEN_FAILURE:
      return action.id === state.relinkingId ? { ...state, updateToken: null } : state;
    case GET_PLAID_UPDATE_TOKEN_SUCCESS:
      return action.id === state.relinkingId
        ? { ...state, updateToken: action.data.plaidLinkToken }
        : state;
    case GET_BANK_ACCOUNTS_REQUEST: {
      const { publicToken } = action;
      return { ...state, accountSelect: { ...state.accountSelect, publicToken }, error: null };
    }
    case GET_BANK_ACCOUNTS_SUCCESS: {
      if (action.publicToken !== state.accountSelect.publicToken) return state;
      const { bank, accounts } = action.data;
      return { ...state, accountSelect: { ...state.accountSelect, bank, accounts } };
    }
    case SAVE_BANK_ACCOUNT_REQUEST:
      return {
        ...state,
        accountSelect: { ...state.accountSelect, selected: action.account },
        error: null,
      };
    case GET_BANK_ACCOUNTS_SAVED_SUCCESS:
    case VALIDATE_BANK_ACCOUNT_SUCCESS:
      return { ...state, accountSaved: { ...state.accountSaved, accounts: action.data.accounts } };
    case SELECT_BANK_ACCOUNT:
      return {
        ...state,
        accountSaved: { ...state.accountSaved, selectedId: action.bankAccountId },
      };
    case HANDLE_PLAID_START:
      return { ...state, promptPreferredOnSuccess: !action.callback };
    default:
      return state;
  }
};
