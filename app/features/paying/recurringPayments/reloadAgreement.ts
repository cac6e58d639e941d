import { ask, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import * as actions from './actions';
import { getBillingAgreementByIdData } from './selectors';
import type { BillingAgreementId, BillingAgreementRecord } from './types';

/** Gives the agreement as it now stands, or nothing where that couldn't be learnt. */
export function* reloadAgreement(id: BillingAgreementId): Saga<BillingAgreementRecord | undefined> {
  yield* ask(actions.getBillingAgreementById(id), [
    actions.GET_BILLING_AGREEMENT_BY_ID_SUCCESS,
    actions.GET_BILLING_AGREEMENT_BY_ID_FAILURE,
  ]);
  return (yield* select(getBillingAgreementByIdData(id)))?.details;
}
