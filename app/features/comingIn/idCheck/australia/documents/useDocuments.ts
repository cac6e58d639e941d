import { useState } from 'react';

import type { DocumentRecords } from '../../fields/useVerifyDocument';
import type { DocumentKind } from '../../types';
import type { NameFromProfile } from './types';

const withProfile = (profile: NameFromProfile, records?: DocumentRecords): DocumentRecords => ({
  driverLicence: { ...records?.driverLicence, ...profile },
  medicareIdentity: { ...records?.medicareIdentity, name: '', dob: profile.dob },
  passportIdentity: { ...records?.passportIdentity, ...profile },
});

/** What is chosen and typed in the document forms. It outlives them: they give way to the loader. */
export const useDocuments = (nameFromProfile: NameFromProfile, kinds: readonly DocumentKind[]) => {
  const [records, setRecords] = useState(() => withProfile(nameFromProfile));
  const [kind, setKind] = useState(kinds.at(0));
  const [tabIndex, setTabIndex] = useState(0);
  const [isInEdit, setInEdit] = useState(false);

  // By value: every fetch of the consumer gives a new profile, which must not undo what was typed.
  const profileText = JSON.stringify(nameFromProfile);
  const [seen, setSeen] = useState({ profileText, kindCount: kinds.length });
  if (seen.profileText !== profileText || seen.kindCount !== kinds.length) {
    setSeen({ profileText, kindCount: kinds.length });
    if (seen.profileText !== profileText) setRecords(withProfile(nameFromProfile, records));
    if (seen.kindCount !== kinds.length && kinds.length > 0) setKind(kinds[0]);
  }

  const update = (change: Partial<DocumentRecords>) => setRecords(held => ({ ...held, ...change }));
  return {
    ...records,
    update,
    nameFromProfile,
    kinds,
    kind,
    setKind,
    tabIndex,
    setTabIndex,
    isInEdit,
    setInEdit,
  };
};

export type Documents = ReturnType<typeof useDocuments>;
