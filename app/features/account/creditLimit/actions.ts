import { action, NO_ACTION, type Failure, type NoFields, type Success } from '#/core/state/actions';
import { getStore } from '#/core/state/storeHolder';
import { getIsGuest } from '#/features/service/device/selectors';
import type { CreditLimitAnswer } from './types';

export const GET_CREDIT_LIMIT_REQUEST = 'creditLimit/GET_CREDIT_LIMIT_REQUEST';
export const GET_CREDIT_LIMIT_SUCCESS = 'creditLimit/GET_CREDIT_LIMIT_SUCCESS';
export const GET_CREDIT_LIMIT_FAILURE = 'creditLimit/GET_CREDIT_LIMIT_FAILURE';
export const CLEAR_CREDIT_LIMIT_FAILURE = 'creditLimit/CLEAR_CREDIT_LIMIT_FAILURE';
export const SET_CREDIT_LIMIT_AMOUNT = 'creditLimit/SET_CREDIT_LIMIT_AMOUNT';

declare module '#/core/state/actions' {
  interface ActionFields {
    [GET_CREDIT_LIMIT_REQUEST]: NoFields;
    [GET_CREDIT_LIMIT_SUCCESS]: Success<CreditLimitAnswer>;
    [GET_CREDIT_LIMIT_FAILURE]: Failure;
    [CLEAR_CREDIT_LIMIT_FAILURE]: NoFields;
    [SET_CREDIT_LIMIT_AMOUNT]: { amount: number };
  }
}

/** Does nothing for a guest, who has no limit. */
export const getCreditLimit = () =>
  action(getIsGuest(getStore().getState()) ? NO_ACTION : GET_CREDIT_LIMIT_REQUEST);

export const clearCreditLimitFailure = () => action(CLEAR_CREDIT_LIMIT_FAILURE);

export const setCreditLimitAmount = (amount: number) => action(SET_CREDIT_LIMIT_AMOUNT, { amount });
