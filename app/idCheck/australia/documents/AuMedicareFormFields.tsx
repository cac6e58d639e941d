/*
 * Shows the form for a Medicare card, beginning with its colour: until one is chosen, the picker
 * stands alone. The record belongs to the parent, and a chosen colour goes back to it as a new
 * record with the other fields kept. useFieldsWithNotes ties the inputs to that record and
 * supplies focus and validation. A press on the footer builds the checks from the current record
 * and calls onSubmit if they pass.
 */
import { t } from '../../../i18n/I18n';
import { getFullName, getFullNameWithMiddleNameIntial } from '../../names';
import type { MedicareIdentity } from '../../types';
import type { FieldCheck } from '../../useFieldChecks';
import { isValidDob } from '../../validators/dates';
import { isValidName } from '../../validators/isValidName';
import { DocumentFooter } from './DocumentFooter';
import { DocumentDate, DocumentText, HelpLink, stayInField } from './DocumentInputs';
import { DocumentPicker } from './DocumentPicker';
import type { DocumentFormProps } from './types';
import { useFieldsWithNotes } from './useFieldsWithNotes';

/**
 * The list gives both the Field type and what must be filled for the footer. A name added here
 * still needs its own input and its own check, which the types do not demand.
 */
const FIELDS = ['name', 'dob', 'medicareNumber', 'referenceNumber', 'expiryDate'] as const;
type Field = (typeof FIELDS)[number];

interface Props extends DocumentFormProps {
  medicareIdentity: MedicareIdentity;
  onMedicareIdentityChange: (medicareIdentity: MedicareIdentity) => void;
  showHelp: () => void;
}

/**
 * The chosen word is stored in the record as it stands, and the form compares it with 'Green' to
 * hide the day of the expiry date. Changing a word here means changing that comparison.
 */
const COLOURS = ['Green', 'Blue', 'Yellow'];
const NUMBER_LENGTH = 10;
const REFERENCE_LENGTH = 1;
/**
 * The expiry date is judged by its length alone: 7 characters fail and 8 pass.
 */
const SHORTEST_EXPIRY = 8;

/**
 * Pairs a field with a message, or with false when its condition finds nothing wrong. A number of
 * 9 digits differs from 10 and yields the message; one of 10 yields false. The defaults keep the
 * length checks from throwing on a missing text, but they replace undefined and not null.
 */
const checksOf = ({
  name,
  dob = '',
  medicareNumber = '',
  referenceNumber = '',
  expiryDate = '',
}: MedicareIdentity): FieldCheck<Field>[] => [
  [
    'name',
    !isValidName(name).isValid &&
      t(name ? 'idCheck.validationErrors.invalidName' : 'idCheck.validationErrors.emptyFullname'),
  ],
  ['dob', isValidDob(dob)],
  [
    'medicareNumber',
    medicareNumber.length !== NUMBER_LENGTH && t('idCheck.validationErrors.invalidMedicareNumber'),
  ],
  [
    'referenceNumber',
    referenceNumber.length !== REFERENCE_LENGTH &&
      t('idCheck.validationErrors.invalidReferenceNumber'),
  ],
  [
    'expiryDate',
    expiryDate.length < SHORTEST_EXPIRY && t('idCheck.validationErrors.invalidExpiryDate'),
  ],
];

export const AuMedicareFormFields = ({
  medicareIdentity,
  onMedicareIdentityChange,
  nameFromProfile: { givenNames, otherGivenNames, surname, dob },
  onSubmit,
  showHelp,
  errorMessage,
}: Props) => {
  const { colour } = medicareIdentity;
  // The profile's name is given in two forms, so there are two texts to compare a card's name
  // with.
  const { text, date, focus, validate, areFilled } = useFieldsWithNotes<Field, MedicareIdentity>({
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

  // The second argument of text names the field that follows, and the date of birth moves on
  // through onComplete. Moving an input therefore means changing these links as well. The expiry
  // date comes last and stays where it is.
  return (
    <>
      {colour ? <HelpLink onPress={showHelp} /> : null}
      <DocumentPicker
        choices={COLOURS}
        choice={colour}
        onChoose={chosen => onMedicareIdentityChange({ ...medicareIdentity, colour: chosen })}
        placeholder={t('idCheck.formFields.cardColour')}
      />
      {colour ? (
        <>
          <DocumentText
            field={text('name', 'dob')}
            placeholderId="idCheck.formFields.fullName"
            accessibilityLabel="name"
          />
          <DocumentDate
            field={date('dob')}
            labelId="idCheck.formFields.dob"
            accessibilityLabel="dob"
            onComplete={() => focus('medicareNumber')}
          />
          <DocumentText
            field={text('medicareNumber', 'referenceNumber')}
            placeholderId="idCheck.formFields.medicareNumber"
            accessibilityLabel="medicareNumber"
            keyboardType="numeric"
            maxLength={NUMBER_LENGTH}
          />
          <DocumentText
            field={text('referenceNumber', 'expiryDate')}
            placeholderId="idCheck.formFields.referenceNumber"
            accessibilityLabel="referenceNumber"
            keyboardType="numeric"
            maxLength={REFERENCE_LENGTH}
          />
          <DocumentDate
            field={date('expiryDate')}
            labelId="idCheck.auCreditHeader.validTo"
            accessibilityLabel="expiryDate"
            hideDay={colour === 'Green'}
            onComplete={stayInField}
          />
          <DocumentFooter
            errorMessage={errorMessage}
            allFieldsFilled={areFilled(...FIELDS)}
            olderConsentId="idCheck.auCreditHeader.hardIdFooter1"
            onPress={() => validate(checksOf(medicareIdentity)).isValid && onSubmit()}
          />
        </>
      ) : null}
    </>
  );
};
