import { createSelector } from 'reselect';

import { ownEntry } from '#/core/helpers/ownEntry';
import type { RootState } from '#/core/state/types';
import { PurchaseAgreementStatus } from './enums';
import type { PurchaseAgreementId, PurchaseAgreementRecord } from './types';

const getPurchaseAgreementItems = (state: RootState) => state.purchaseAgreement.items;

export const getPurchaseAgreementItemsList = createSelector([getPurchaseAgreementItems], items =>
  Object.values(items).filter(({ status }) => status === PurchaseAgreementStatus.ACTIVE),
);

export const getIsFetchingPurchaseAgreements = (state: RootState) =>
  state.purchaseAgreement.isFetching;

export const getHasDoneFirstPurchaseAgreementFetch = (state: RootState) =>
  state.purchaseAgreement.hasDoneFirstFetch;

export const getPurchaseAgreementsErrorKey = (state: RootState) => state.purchaseAgreement.errorKey;

export const getPurchaseAgreementItemById =
  (id: PurchaseAgreementId) =>
  (state: RootState): PurchaseAgreementRecord | undefined =>
    ownEntry(getPurchaseAgreementItems(state), id);

export const getPurchaseAgreementIsLoading = (id: PurchaseAgreementId) => (state: RootState) => {
  const agreement = getPurchaseAgreementItemById(id)(state);
  const lacksDetails = !!agreement && Object.keys(agreement.details ?? {}).length === 0;
  return lacksDetails && getIsFetchingPurchaseAgreements(state);
};
