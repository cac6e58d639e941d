/*
 * Pairs a fetch of one agreement with a lookup in the store, which hands the agreement over only
 * once `isChanged` accepts it.
 */
import type { ReadBack } from '#/core/requests/types';
import { ask } from '#/core/state/effects';
import { GET_BILLING_AGREEMENT_BY_ID_SUCCESS, getBillingAgreementById } from './actions';
import { getBillingAgreementByIdData } from './selectors';
import type { BillingAgreementId, BillingAgreementRecord } from './types';

/** For a change of an agreement: how the agreement looks once that was made. */
export const readAgreement = (
  id: BillingAgreementId,
  isChanged: (agreement: BillingAgreementRecord) => boolean,
): ReadBack<BillingAgreementRecord> => ({
  load: () => ask(getBillingAgreementById(id), GET_BILLING_AGREEMENT_BY_ID_SUCCESS),
  find: state => {
    const agreement = getBillingAgreementByIdData(id)(state)?.details;
    // A missing entry, an entry without details and an agreement that hasn't changed yet all come
    // out falsy.
    return agreement && isChanged(agreement) && agreement;
  },
});
