import { put, select, take } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import * as actions from './actions';
import { getBillingAgreementByIdData } from './selectors';
import type { BillingAgreementId, BillingAgreementRecord } from './types';

/** Gives the agreement as it now stands, or nothing where that couldn't be learnt. */
export function* reloadAgreement(id: BillingAgreementId): Saga<BillingAgreementRecord | undefined> {
  yield* put(actions.getBillingAgreementById(id));
  // Another agreement's answer ends the wait too: this flow must be over before that one's can start.
  yield* take([
    actions.GET_BILLING_AGREEMENT_BY_ID_SUCCESS,
    actions.GET_BILLING_AGREEMENT_BY_ID_FAILURE,
  ]);
  return (yield* select(getBillingAgreementByIdData(id)))?.details;
}
