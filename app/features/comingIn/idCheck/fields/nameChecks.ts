import { isValidName } from '#/core/helpers/validators/isValidName';
import { t } from '#/core/i18n/I18n';
import type { HolderNames } from '../types';
import type { FieldCheck } from './useFieldChecks';

/** The ids of the messages for a name that is missing. */
const EMPTY_TEXTS = {
  licence: {
    givenNames: 'idCheck.validationErrors.emptyGivenNames',
    surname: 'idCheck.validationErrors.emptySurname',
  },
  passport: {
    givenNames: 'idCheck.passportFormFields.validationErrors.givenNames',
    surname: 'idCheck.passportFormFields.validationErrors.surname',
  },
};

const check = (name: string | undefined, invalidId: string, emptyId?: string) => {
  if (!name) return emptyId && t(emptyId);
  return isValidName(name).isValid ? null : t(invalidId);
};

export const nameChecks = (
  { givenNames, otherGivenNames, surname }: HolderNames,
  document: keyof typeof EMPTY_TEXTS,
): FieldCheck<keyof HolderNames>[] => {
  const empty = EMPTY_TEXTS[document];
  return [
    [
      'givenNames',
      check(givenNames, 'idCheck.validationErrors.invalidGivenNames', empty.givenNames),
    ],
    ['otherGivenNames', check(otherGivenNames, 'idCheck.validationErrors.invalidOtherGivenNames')],
    ['surname', check(surname, 'idCheck.validationErrors.invalidSurname', empty.surname)],
  ];
};
