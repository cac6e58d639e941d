import { useState } from 'react';
import { Keyboard } from 'react-native';

import { getFriendlyIdNames } from '#/core/helpers/names';
import { showCountrySearch, showIdCheckTerms } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppSelector } from '#/core/state/hooks';
import { getCountryCode, getProfile } from '#/features/account/consumer/selectors';
import { getAvailableIdentityDocuments } from '../availableDocuments';
import { useVerifyDocument } from '../fields/useVerifyDocument';
import { detailsOfProfile } from '../resubmit/detailsOfProfile';
import { getPassportCountries, getPassportCountryCode } from '../selectors';
import type { DocumentKind, DriverLicence, MedicareIdentity, PassportIdentity } from '../types';

/** What both layouts of the form share: the chosen kind, a record for each kind, and the way to the back-end. */
export const useIdCheckForm = () => {
  const kinds = useAppSelector(getAvailableIdentityDocuments);
  const countryCode = useAppSelector(getCountryCode);
  const profile = useAppSelector(getProfile);
  const passportCountries = useAppSelector(getPassportCountries);
  const passportCountryCode = useAppSelector(getPassportCountryCode);

  const [detailsFromProfile] = useState(() => detailsOfProfile(profile));
  const [driverLicence, onDriverLicenceChange] = useState<DriverLicence>(detailsFromProfile);
  const [passportIdentity, onPassportIdentityChange] =
    useState<PassportIdentity>(detailsFromProfile);
  const [medicareIdentity, onMedicareIdentityChange] = useState<MedicareIdentity>({});

  const [choice, setChoice] = useState<{ kind?: DocumentKind; among: number }>();
  // A kind that was verified has left the list.
  const selectedIdType = choice?.among === kinds.length ? choice.kind : kinds.at(0);

  const verifyDocument = useVerifyDocument({ driverLicence, medicareIdentity, passportIdentity });
  const verify = () => {
    if (selectedIdType) verifyDocument(selectedIdType);
  };
  const onSubmit = () => {
    Keyboard.dismiss();
    if (countryCode === 'NZ') verify();
    else NavigationService.dispatch(showIdCheckTerms(verify));
  };

  const items = kinds.map(kind => ({ key: kind, label: getFriendlyIdNames(kind, countryCode) }));
  return {
    countryCode,
    selectedIdType,
    hasSeveralKinds: kinds.length > 1,
    detailsFromProfile,
    picker: {
      items,
      selectedItem: items.find(({ key }) => key === selectedIdType),
      keyExtractor: ({ key }: { key: DocumentKind }) => key,
      onItemSelected: ({ key }: { key: DocumentKind }) =>
        setChoice({ kind: key, among: kinds.length }),
    },
    licence: { driverLicence, onDriverLicenceChange, onSubmit },
    medicare: { medicareIdentity, onMedicareIdentityChange, onSubmit },
    passport: {
      passportIdentity,
      onPassportIdentityChange,
      onSubmit,
      passportCountries,
      passportCountryCode,
      countrySearch: () => NavigationService.dispatch(showCountrySearch()),
    },
  };
};
