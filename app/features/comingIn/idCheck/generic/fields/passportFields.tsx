import { t } from '#/core/i18n/I18n';
import { LMValidatedDateInput } from '#/core/sharedComponents/dates/LMValidatedDateInput';
import { LMValidatedNewDateInput } from '#/core/sharedComponents/dates/LMValidatedNewDateInput';
import { LMValidatedInput } from '#/core/sharedComponents/inputs/LMValidatedInput';
import { LMValidatedTextInput } from '#/core/sharedComponents/inputs/LMValidatedTextInput';
import { PickerField } from '#/core/sharedComponents/pickers/PickerField';
import { SkipLink } from '../../components/SkipLink';
import { ChoiceBox, ChoiceLine } from '../../fields/choiceFaces';
import { passportChecks, type PassportField, SHORTEST_NAME_V2 } from '../../fields/documentChecks';
import { useDocumentFields } from '../../fields/useDocumentFields';
import { getPassportConfig } from '../../getPassportConfig';
import { Caption } from '../../page/Caption';
import type { PassportIdentity } from '../../types';
import { Foot, FootV2, type PolicyV2Props } from './parts';
import { type HolderDetails, submitOrConfirmChange } from './submitOrConfirmChange';

interface Props {
  passportIdentity: PassportIdentity;
  onPassportIdentityChange: (passport: PassportIdentity) => void;
  onSubmit: () => void;
  passportCountries: { label: string; value: string }[];
  passportCountryCode: string;
  countrySearch: () => void;
}

const usePassportFields = (props: Props, nameFieldsEditable = true) => {
  const { passportIdentity, passportCountries, passportCountryCode } = props;
  const config = getPassportConfig(passportCountryCode);
  const fields = useDocumentFields<PassportField>(
    passportIdentity,
    props.onPassportIdentityChange,
    { clearsOnEdit: true },
  );
  const named = (field: PassportField) => ({
    placeholder: t(`idCheck.passportFormFields.placeholder.${field}`),
  });
  const { maxLength } = config;
  const editable = config.isVerificationEnabled && nameFieldsEditable;
  return {
    ...fields,
    ...config,
    country: {
      label: passportCountries.find(({ value }) => value === passportCountryCode)?.label,
      placeholder: t('idCheck.passportFormFields.countryOfIssue'),
    },
    number: { ...named('passportNumber'), maxLength: maxLength.passportNumber },
    first: { ...named('givenNames'), maxLength: maxLength.givenNames, editable },
    middle: { ...named('otherGivenNames'), editable: nameFieldsEditable },
    last: { ...named('surname'), maxLength: maxLength.surname, editable },
    passes: (shortestName?: number) =>
      fields.validate(
        passportChecks(passportIdentity, passportCountryCode, shortestName),
        config.showExpiryDate ? [] : ['expiryDate'],
      ).isValid,
  };
};

export const PassportFormFields = (props: Props & { nameFieldsEditable: boolean }) => {
  const { passportCountryCode, countrySearch, onSubmit, nameFieldsEditable } = props;
  const { line, date, country, ...form } = usePassportFields(props, nameFieldsEditable);
  const verify = () => {
    if (form.passes()) onSubmit();
  };
  return (
    <>
      <PickerField onPress={countrySearch} testID="countryOfIssue">
        <ChoiceLine {...country} />
      </PickerField>
      {passportCountryCode ? (
        <>
          <LMValidatedInput {...line('passportNumber', 'givenNames')} {...form.number} />
          <LMValidatedInput {...line('givenNames', 'otherGivenNames')} {...form.first} />
          {form.hasMultipleGivenNames && (
            <LMValidatedInput {...line('otherGivenNames', 'surname')} {...form.middle} />
          )}
          <LMValidatedInput {...line('surname', 'dob')} {...form.last} />
          <Caption capitals I18nId="idCheck.passportFormFields.dateOfBirth" />
          <LMValidatedDateInput
            {...date('dob')}
            accessibilityLabel={t('idCheck.passportFormFields.dateOfBirth')}
            editable={form.isVerificationEnabled}
          />
          {form.showExpiryDate && (
            <>
              <Caption capitals I18nId="idCheck.passportFormFields.expiryDate" />
              <LMValidatedDateInput
                {...date('expiryDate')}
                accessibilityLabel={t('idCheck.passportFormFields.expiryDate')}
              />
            </>
          )}
          <Foot I18nId="idCheck.passportFormFields.verify" onVerify={verify} />
        </>
      ) : null}
    </>
  );
};

export const PassportFormFieldsV2 = (
  props: Props & PolicyV2Props & { detailsFromProfile: HolderDetails },
) => {
  const { passportIdentity, detailsFromProfile, countrySearch, onSubmit, onClose } = props;
  const { text, date, country, ...form } = usePassportFields(props);
  const verify = () => {
    if (!form.passes(SHORTEST_NAME_V2)) return;
    submitOrConfirmChange(passportIdentity, detailsFromProfile, { onSubmit, isPassport: true });
  };
  return (
    <>
      <PickerField
        name={country.placeholder}
        choice={country.label}
        onPress={countrySearch}
        testID="countryOfIssue"
      >
        <ChoiceBox {...country} />
      </PickerField>
      {props.passportCountryCode ? (
        <>
          <LMValidatedTextInput
            {...text('passportNumber', form.showExpiryDate ? 'expiryDate' : 'givenNames')}
            {...form.number}
          />
          {form.showExpiryDate && (
            <>
              <Caption bold capitals I18nId="idCheck.passportFormFields.expiryDate" />
              <LMValidatedNewDateInput
                {...date('expiryDate')}
                accessibilityLabel={t('idCheck.passportFormFields.expiryDate')}
                testID="expiryInput"
              />
            </>
          )}
          <LMValidatedTextInput {...text('givenNames', 'otherGivenNames')} {...form.first} />
          {form.hasMultipleGivenNames && (
            <LMValidatedTextInput {...text('otherGivenNames', 'surname')} {...form.middle} />
          )}
          <LMValidatedTextInput {...text('surname', 'dob')} {...form.last} />
          <Caption bold capitals I18nId="idCheck.passportFormFields.dateOfBirth" />
          <LMValidatedNewDateInput
            {...date('dob')}
            accessibilityLabel={t('idCheck.passportFormFields.dateOfBirth')}
            testID="dobInput"
          />
          <FootV2
            I18nId="idCheck.passportFormFields.verify"
            onVerify={verify}
            onClose={onClose}
            errorMessage={props.errorMessage}
          />
        </>
      ) : (
        // The frame has no close button here.
        <SkipLink onPress={onClose} />
      )}
    </>
  );
};
