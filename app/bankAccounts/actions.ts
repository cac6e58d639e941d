/*
 * Defines the two bank account requests, neither of which carries fields.
 */
import { action, type NoFields } from '../state/actions';

export const GET_BANK_ACCOUNTS_SAVED_REQUEST = 'GET_BANK_ACCOUNTS_SAVED_REQUEST';
export const GET_BANK_ACCOUNT_ELIGIBILITY_REQUEST = 'GET_BANK_ACCOUNT_ELIGIBILITY_REQUEST';

/**
 * Merged into the shared interface, so that action() knows these types; a new action here needs
 * its entry too.
 */
declare module '../state/actions' {
  interface ActionFields {
    [GET_BANK_ACCOUNTS_SAVED_REQUEST]: NoFields;
    [GET_BANK_ACCOUNT_ELIGIBILITY_REQUEST]: NoFields;
  }
}

export const getBankAccountsSavedAction = () => action(GET_BANK_ACCOUNTS_SAVED_REQUEST);

export const getBankAccountEligibility = () => action(GET_BANK_ACCOUNT_ELIGIBILITY_REQUEST);
