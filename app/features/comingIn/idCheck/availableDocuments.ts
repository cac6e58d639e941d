import { createSelector } from 'reselect';

import { ownEntry } from '#/core/helpers/ownEntry';
import type { RootState } from '#/core/state/types';
import type { AcceptedKind, DocumentKind } from './types';

const DOCUMENT_KINDS: DocumentKind[] = ['driverLicence', 'medicare', 'passport'];

const KIND_BY_TYPE: Record<string, AcceptedKind> = {
  PROFILE: 'profile',
  DRIVERS_LICENCE: 'driverLicence',
  MEDICARE: 'medicare',
  PASSPORT: 'passport',
};

const getDocuments = (state: RootState) => state.idCheck.identityDocuments;

/** A verified document of an unknown type counts too, without a name. */
export const getAcceptedIdentityDocuments = createSelector(
  [getDocuments],
  (documents): (AcceptedKind | undefined)[] =>
    (documents ?? [])
      .filter(({ status }) => status === 'VERIFIED')
      .map(({ type }) => ownEntry(KIND_BY_TYPE, type)),
);

export const getAvailableIdentityDocuments = createSelector(
  [getDocuments, getAcceptedIdentityDocuments, (state: RootState) => state.consumer.countryCode],
  (documents, accepted, country): DocumentKind[] =>
    documents
      ? DOCUMENT_KINDS.filter(
          kind => !accepted.includes(kind) && (kind !== 'medicare' || country === 'AU'),
        )
      : [],
);
