import { getFullName, getFullNameWithMiddleNameIntial } from '#/core/helpers/names';
import { t } from '#/core/i18n/I18n';
import { HelpLink } from '../../fields/HelpLink';
import {
  hidesExpiryDay,
  MEDICARE_COLOURS,
  MEDICARE_NUMBER_LENGTH,
  medicareChecks,
  type MedicareField,
  REFERENCE_LENGTH,
} from '../../fields/medicareCard';
import type { MedicareIdentity } from '../../types';
import { DocumentFooter } from './DocumentFooter';
import { DocumentDate, DocumentText, stayInField } from './DocumentInputs';
import { FirstChoicePicker } from './FirstChoicePicker';
import type { DocumentFormProps } from './types';
import { useFieldsWithNotes } from './useFieldsWithNotes';

interface Props extends DocumentFormProps {
  medicareIdentity: MedicareIdentity;
  onMedicareIdentityChange: (medicareIdentity: MedicareIdentity) => void;
  showHelp: () => void;
}

export const AuMedicareFormFields = ({
  medicareIdentity,
  onMedicareIdentityChange,
  nameFromProfile: { givenNames, otherGivenNames, surname, dob },
  onSubmit,
  showHelp,
  errorMessage,
}: Props) => {
  const { colour } = medicareIdentity;
  const { text, date, focus, validate, areFilled } = useFieldsWithNotes<
    MedicareField,
    MedicareIdentity
  >({
    record: medicareIdentity,
    onChange: onMedicareIdentityChange,
    inProfile: {
      name: [
        getFullName(givenNames, otherGivenNames, surname),
        getFullNameWithMiddleNameIntial(givenNames, otherGivenNames, surname),
      ],
      dob: [dob],
    },
  });

  return (
    <>
      {colour ? <HelpLink onPress={showHelp} /> : null}
      <FirstChoicePicker
        choices={MEDICARE_COLOURS}
        choice={colour}
        onChoose={chosen => onMedicareIdentityChange({ ...medicareIdentity, colour: chosen })}
        placeholder={t('idCheck.formFields.cardColour')}
      />
      {colour ? (
        <>
          <DocumentText field={text('name', 'dob')} placeholderId="idCheck.formFields.fullName" />
          <DocumentDate
            field={date('dob')}
            labelId="idCheck.formFields.dob"
            onComplete={() => focus('medicareNumber')}
          />
          <DocumentText
            field={text('medicareNumber', 'referenceNumber')}
            placeholderId="idCheck.formFields.medicareNumber"
            keyboardType="numeric"
            maxLength={MEDICARE_NUMBER_LENGTH}
          />
          <DocumentText
            field={text('referenceNumber', 'expiryDate')}
            placeholderId="idCheck.formFields.referenceNumber"
            keyboardType="numeric"
            maxLength={REFERENCE_LENGTH}
          />
          <DocumentDate
            field={date('expiryDate')}
            labelId="idCheck.auCreditHeader.validTo"
            hideDay={hidesExpiryDay(medicareIdentity)}
            onComplete={stayInField}
          />
          <DocumentFooter
            errorMessage={errorMessage}
            allFieldsFilled={areFilled(
              'name',
              'dob',
              'medicareNumber',
              'referenceNumber',
              'expiryDate',
            )}
            olderConsentId="idCheck.auCreditHeader.hardIdFooter1"
            onPress={() => validate(medicareChecks(medicareIdentity)).isValid && onSubmit()}
          />
        </>
      ) : null}
    </>
  );
};
