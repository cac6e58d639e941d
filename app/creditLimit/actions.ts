import { getIsGuest } from '../device/selectors';
import { getStore } from '../state/storeHolder';

export const GET_CREDIT_LIMIT_REQUEST = 'creditLimit/GET_CREDIT_LIMIT_REQUEST';
export const GET_CREDIT_LIMIT_SUCCESS = 'creditLimit/GET_CREDIT_LIMIT_SUCCESS';
export const GET_CREDIT_LIMIT_FAILURE = 'creditLimit/GET_CREDIT_LIMIT_FAILURE';
export const CLEAR_CREDIT_LIMIT_FAILURE = 'creditLimit/CLEAR_CREDIT_LIMIT_FAILURE';
export const SET_CREDIT_LIMIT_AMOUNT = 'creditLimit/SET_CREDIT_LIMIT_AMOUNT';

/** A guest has no limit, so that nothing reacts then. */
export const getCreditLimit = () => ({
  type: getIsGuest(getStore().getState()) ? '' : GET_CREDIT_LIMIT_REQUEST,
});

export const clearCreditLimitFailure = () => ({ type: CLEAR_CREDIT_LIMIT_FAILURE });

export const setCreditLimitAmount = (amount: number) => ({ type: SET_CREDIT_LIMIT_AMOUNT, amount });
