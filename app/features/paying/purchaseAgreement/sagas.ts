import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { Action } from '#/core/state/actions';
import { takeLatest } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import * as types from './actions';

function* doFetchPurchaseAgreements(): Saga {
  yield* request({
    apiFunction: apiEndpoints.doFetchPurchaseAgreements,
    successType: types.FETCH_PURCHASE_AGREEMENTS_SUCCESS,
    failureType: types.FETCH_PURCHASE_AGREEMENTS_FAILURE,
  });
}

function* doFetchPurchaseAgreement({
  agreementId,
}: Action<typeof types.FETCH_PURCHASE_AGREEMENT_REQUEST>): Saga {
  yield* request({
    apiFunction: apiEndpoints.doFetchPurchaseAgreement,
    apiArgumentsArray: [agreementId],
    successType: types.FETCH_PURCHASE_AGREEMENT_SUCCESS,
    failureType: types.FETCH_PURCHASE_AGREEMENT_FAILURE,
  });
}

export function* purchaseAgreementsRoot(): Saga {
  yield* takeLatest(types.FETCH_PURCHASE_AGREEMENTS_REQUEST, doFetchPurchaseAgreements);
  yield* takeLatest(types.FETCH_PURCHASE_AGREEMENT_REQUEST, doFetchPurchaseAgreement);
}
