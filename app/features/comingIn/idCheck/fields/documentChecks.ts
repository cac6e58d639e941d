import { isValidDob, isValidExpiryDate } from '#/core/helpers/validators/dates';
import { isValidName } from '#/core/helpers/validators/isValidName';
import { isValidPassportNumber } from '#/core/helpers/validators/isValidPassportNumber';
import { isValidNZLicence, isValidNZLicenceVersion } from '#/core/helpers/validators/licences';
import { t } from '#/core/i18n/I18n';
import type { DriverLicence, PassportIdentity } from '../types';
import { nameChecks } from './nameChecks';
import type { FieldCheck } from './useFieldChecks';

// These tell whether a document can be right. Whether it is, the back-end finds out.

export type HolderField = 'givenNames' | 'otherGivenNames' | 'surname' | 'dob';

export type LicenceField = HolderField | 'licenceNumber' | 'versionNumber';
export type PassportField = HolderField | 'passportNumber' | 'expiryDate';

/** New Zealand's second policy takes no initials for a first or a last name. */
export const SHORTEST_NAME_V2 = 2;

const isName = (name = '', shortest = 1) => isValidName(name).isValid && name.length >= shortest;

export const licenceChecks = (
  licence: DriverLicence,
  shortestName?: number,
): FieldCheck<LicenceField>[] => {
  const { givenNames, otherGivenNames, surname } = licence;
  return [
    [
      'givenNames',
      !isName(givenNames, shortestName) && t('idCheck.validationErrors.invalidFirstName'),
    ],
    [
      'otherGivenNames',
      otherGivenNames &&
        !isName(otherGivenNames) &&
        t('idCheck.validationErrors.invalidMiddleNames'),
    ],
    ['surname', !isName(surname, shortestName) && t('idCheck.validationErrors.invalidLastName')],
    ['licenceNumber', isValidNZLicence(licence.licenceNumber ?? '')],
    ['versionNumber', isValidNZLicenceVersion(licence.versionNumber ?? '')],
    ['dob', isValidDob(licence.dob ?? '')],
  ];
};

export const passportChecks = (
  passport: PassportIdentity,
  countryOfIssue: string,
  shortestName?: number,
): FieldCheck<PassportField>[] => {
  const [givenNames, otherGivenNames, surname] = nameChecks(passport, 'passport');
  const isShort = (name?: string) => !isName(name, shortestName);
  return [
    ['passportNumber', isValidPassportNumber(passport.passportNumber ?? '', countryOfIssue)],
    givenNames,
    ['givenNames', isShort(passport.givenNames) && t('idCheck.validationErrors.invalidGivenNames')],
    otherGivenNames,
    surname,
    ['surname', isShort(passport.surname) && t('idCheck.validationErrors.invalidSurname')],
    ['dob', isValidDob(passport.dob ?? '')],
    ['expiryDate', isValidExpiryDate(passport.expiryDate ?? '')],
  ];
};
