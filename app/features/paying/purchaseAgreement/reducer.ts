import { makeGetActionError } from '#/core/errors/errorMessages';
import type { AppAction } from '#/core/state/actions';
import { stateFromResponse } from '#/core/state/stateFromResponse';
import * as types from './actions';
import type { PurchaseAgreementState } from './types';

const initialState: PurchaseAgreementState = {
  items: {},
  currentPurchaseAgreementId: null,
  isFetching: false,
  hasDoneFirstFetch: false,
  errorMessage: null,
  errorKey: null,
};

const FETCHING = { isFetching: true, errorMessage: null, errorKey: null };

const getActionError = makeGetActionError('purchaseAgreements.reducer');

export const purchaseAgreementsReducer = (
  state: PurchaseAgreementState | undefined = initialState,
  action: AppAction,
): PurchaseAgreementState => {
  switch (action.type) {
    case types.FETCH_PURCHASE_AGREEMENTS_REQUEST:
      return { ...state, ...FETCHING };
    case types.FETCH_PURCHASE_AGREEMENT_REQUEST:
      return { ...state, ...FETCHING, currentPurchaseAgreementId: action.agreementId };
    case types.FETCH_PURCHASE_AGREEMENTS_SUCCESS:
    case types.FETCH_PURCHASE_AGREEMENT_SUCCESS:
      return {
        ...state,
        ...stateFromResponse(action.data, state.items),
        isFetching: false,
        hasDoneFirstFetch: true,
      };
    case types.FETCH_PURCHASE_AGREEMENTS_FAILURE:
    case types.FETCH_PURCHASE_AGREEMENT_FAILURE:
      return { ...state, isFetching: false, ...getActionError(action) };
    default:
      return state;
  }
};
