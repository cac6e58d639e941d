import { getAuDisabledDocType } from '#/core/featureFlags/fieldSelectors';
import { showCountrySearch, showMedicareHelp } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { useVerifyDocument } from '../../fields/useVerifyDocument';
import { getPassportCountries, getPassportCountryCode } from '../../selectors';
import type { DocumentKind } from '../../types';
import { AuLicenseFormFields } from './AuLicenseFormFields';
import { AuMedicareFormFields } from './AuMedicareFormFields';
import { AuPassportFormFields } from './AuPassportFormFields';
import type { Documents } from './useDocuments';

const NAMES_IN_FLAG = {
  driverLicence: 'driversLicense',
  medicare: 'medicare',
  passport: 'passport',
};

interface Props {
  kind: DocumentKind;
  documents: Documents;
  errorMessage?: string | null;
}

/** The form of one kind of document, which it sends for verification. */
export const DocumentForm = ({ kind, documents, errorMessage }: Props) => {
  const verify = useVerifyDocument(documents);
  const passportCountries = useAppSelector(getPassportCountries);
  const passportCountryCode = useAppSelector(getPassportCountryCode);
  const isSwitchedOff = useAppSelector(getAuDisabledDocType)?.includes(NAMES_IN_FLAG[kind]);
  const { driverLicence, medicareIdentity, passportIdentity, nameFromProfile, update } = documents;
  const shared = { nameFromProfile, errorMessage, onSubmit: () => verify(kind) };
  const holder = { showName: !documents.isInEdit, setInEdit: documents.setInEdit };

  if (isSwitchedOff) {
    return (
      <LMText I18nId="idCheck.passportFormFields.identificationUnavailable" style={[s.f5, s.mt4]} />
    );
  }
  if (kind === 'driverLicence') {
    return (
      <AuLicenseFormFields
        {...shared}
        {...holder}
        driverLicence={driverLicence}
        onDriverLicenceChange={record => update({ driverLicence: record })}
      />
    );
  }
  if (kind === 'medicare') {
    return (
      <AuMedicareFormFields
        {...shared}
        medicareIdentity={medicareIdentity}
        onMedicareIdentityChange={record => update({ medicareIdentity: record })}
        showHelp={() => NavigationService.dispatch(showMedicareHelp())}
      />
    );
  }
  return (
    <AuPassportFormFields
      {...shared}
      {...holder}
      passportIdentity={passportIdentity}
      onPassportIdentityChange={record => update({ passportIdentity: record })}
      passportCountries={passportCountries}
      passportCountryCode={passportCountryCode}
      countrySearch={() => NavigationService.dispatch(showCountrySearch())}
      nameFieldsEditable
    />
  );
};
