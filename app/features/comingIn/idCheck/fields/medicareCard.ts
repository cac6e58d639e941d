import { isValidDob } from '#/core/helpers/validators/dates';
import { isValidName } from '#/core/helpers/validators/isValidName';
import { t } from '#/core/i18n/I18n';
import { isWholeDate, joinDate, splitDate } from '#/core/sharedComponents/dates/dateText';
import type { MedicareIdentity } from '../types';
import type { FieldCheck } from './useFieldChecks';

export type MedicareField = 'name' | 'dob' | 'medicareNumber' | 'referenceNumber' | 'expiryDate';

export const MEDICARE_COLOURS = ['Green', 'Blue', 'Yellow'];
export const MEDICARE_NUMBER_LENGTH = 10;
export const REFERENCE_LENGTH = 1;

export const hidesExpiryDay = ({ colour }: MedicareIdentity) => colour === 'Green';

/** As the form shows it: a day that was typed for another colour doesn't count on a green card. */
export const expiryOf = (card: MedicareIdentity) =>
  joinDate(splitDate(card.expiryDate, hidesExpiryDay(card)));

/** An expiry may lie in the past. */
export const medicareChecks = (card: MedicareIdentity): FieldCheck<MedicareField>[] => [
  ['name', !card.name && t('idCheck.validationErrors.emptyFullname')],
  ['name', !isValidName(card.name).isValid && t('idCheck.validationErrors.invalidName')],
  ['dob', isValidDob(card.dob ?? '')],
  [
    'medicareNumber',
    card.medicareNumber?.length !== MEDICARE_NUMBER_LENGTH &&
      t('idCheck.validationErrors.invalidMedicareNumber'),
  ],
  [
    'referenceNumber',
    card.referenceNumber?.length !== REFERENCE_LENGTH &&
      t('idCheck.validationErrors.invalidReferenceNumber'),
  ],
  ['expiryDate', !isWholeDate(expiryOf(card)) && t('idCheck.validationErrors.invalidExpiryDate')],
];
