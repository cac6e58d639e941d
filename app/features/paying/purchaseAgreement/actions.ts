import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import type { PurchaseAgreementAnswer, PurchaseAgreementId, PurchaseAgreementList } from './types';

export const FETCH_PURCHASE_AGREEMENTS_REQUEST = 'FETCH_PURCHASE_AGREEMENTS_REQUEST';
export const FETCH_PURCHASE_AGREEMENTS_SUCCESS = 'FETCH_PURCHASE_AGREEMENTS_SUCCESS';
export const FETCH_PURCHASE_AGREEMENTS_FAILURE = 'FETCH_PURCHASE_AGREEMENTS_FAILURE';
export const FETCH_PURCHASE_AGREEMENT_REQUEST = 'FETCH_PURCHASE_AGREEMENT_REQUEST';
export const FETCH_PURCHASE_AGREEMENT_SUCCESS = 'FETCH_PURCHASE_AGREEMENT_SUCCESS';
export const FETCH_PURCHASE_AGREEMENT_FAILURE = 'FETCH_PURCHASE_AGREEMENT_FAILURE';

declare module '#/core/state/actions' {
  interface ActionFields {
    [FETCH_PURCHASE_AGREEMENTS_REQUEST]: NoFields;
    [FETCH_PURCHASE_AGREEMENTS_SUCCESS]: Success<PurchaseAgreementList>;
    [FETCH_PURCHASE_AGREEMENTS_FAILURE]: Failure;
    [FETCH_PURCHASE_AGREEMENT_REQUEST]: { agreementId: PurchaseAgreementId };
    [FETCH_PURCHASE_AGREEMENT_SUCCESS]: Success<PurchaseAgreementAnswer>;
    [FETCH_PURCHASE_AGREEMENT_FAILURE]: Failure;
  }
}

export const fetchPurchaseAgreements = () => action(FETCH_PURCHASE_AGREEMENTS_REQUEST);

export const fetchPurchaseAgreement = (agreementId: PurchaseAgreementId) =>
  action(FETCH_PURCHASE_AGREEMENT_REQUEST, { agreementId });
