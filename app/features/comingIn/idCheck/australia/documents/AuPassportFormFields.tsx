import { clearError } from '#/core/errors/actions';
import { getRegistrationRedesignV1Enabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { PickerField } from '#/core/sharedComponents/pickers/PickerField';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { clearCreditHeader } from '../../actions';
import { passportChecks, type PassportField } from '../../fields/documentChecks';
import { getPassportConfig } from '../../getPassportConfig';
import type { PassportIdentity } from '../../types';
import { DocumentFooter } from './DocumentFooter';
import { DocumentDate, DocumentText, stayInField } from './DocumentInputs';
import { HolderFields, holderInProfile, isHolderField } from './HolderFields';
import { SelectorFace } from './SelectorFace';
import type { DocumentFormProps, HolderProps } from './types';
import { useFieldsWithNotes } from './useFieldsWithNotes';

interface Props extends DocumentFormProps, HolderProps {
  passportIdentity: PassportIdentity;
  onPassportIdentityChange: (passportIdentity: PassportIdentity) => void;
  /** The country of issue; empty until it is chosen. */
  passportCountryCode: string;
  passportCountries: readonly { label: string; value: string }[];
  countrySearch: () => void;
  nameFieldsEditable: boolean;
}

export const AuPassportFormFields = ({
  passportIdentity,
  onPassportIdentityChange,
  passportCountryCode,
  passportCountries,
  countrySearch,
  nameFieldsEditable,
  nameFromProfile,
  onSubmit,
  errorMessage,
  ...holder
}: Props) => {
  const dispatch = useAppDispatch();
  const isRedesigned = useAppSelector(getRegistrationRedesignV1Enabled);
  const config = getPassportConfig(passportCountryCode);
  const countryOfIssue = t('idCheck.passportFormFields.countryOfIssue');
  const country = passportCountries.find(({ value }) => value === passportCountryCode)?.label;
  const fields = useFieldsWithNotes<PassportField, PassportIdentity>({
    record: passportIdentity,
    onChange: onPassportIdentityChange,
    inProfile: holderInProfile(nameFromProfile),
    clearsOnEdit: true,
  });

  const chooseCountry = () => {
    dispatch(clearError());
    dispatch(clearCreditHeader());
    countrySearch();
  };
  const submit = () => {
    const { isValid, failed } = fields.validate(
      passportChecks(passportIdentity, passportCountryCode),
      config.showExpiryDate ? [] : ['expiryDate'],
    );
    if (isValid) onSubmit();
    else if (isHolderField(failed)) holder.setInEdit(true);
  };

  const expiry = config.showExpiryDate ? (
    <DocumentDate
      field={fields.date('expiryDate')}
      labelId="idCheck.passportFormFields.expiryDate"
      hideDay={isRedesigned}
      onComplete={stayInField}
    />
  ) : null;
  return (
    <>
      <PickerField name={countryOfIssue} choice={country} onPress={chooseCountry}>
        <SelectorFace placeholder={countryOfIssue} choice={country} />
      </PickerField>
      {passportCountryCode ? (
        <>
          <DocumentText
            field={fields.text('passportNumber', 'givenNames')}
            placeholderId="idCheck.passportFormFields.placeholder.passportNumber"
            maxLength={config.maxLength.passportNumber}
          />
          {isRedesigned ? expiry : null}
          <HolderFields
            {...holder}
            fields={fields}
            config={config}
            areNamesEditable={nameFieldsEditable}
          />
          {isRedesigned ? null : expiry}
          <DocumentFooter
            errorMessage={errorMessage}
            allFieldsFilled={
              fields.areFilled('givenNames', 'surname', 'dob', 'passportNumber') &&
              (!config.showExpiryDate || fields.areFilled('expiryDate'))
            }
            olderConsentId="idCheck.auCreditHeader.hardIdFooter1"
            onPress={submit}
          />
        </>
      ) : null}
    </>
  );
};
