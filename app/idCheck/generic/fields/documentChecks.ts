/*
 * Builds the checks for a driver licence, a passport and a Medicare card from what has been typed.
 * An entry pairs a field with a message, or with something falsy where a condition written here
 * finds no fault. The lists are made anew from the record on each call, and a field may stand in
 * one twice.
 */
import { t } from '../../../i18n/I18n';
import { nameChecks } from '../../nameChecks';
import type { DriverLicence, MedicareIdentity, PassportIdentity } from '../../types';
import type { FieldCheck } from '../../useFieldChecks';
import { isValidDob, isValidExpiryDate } from '../../validators/dates';
import { isValidName } from '../../validators/isValidName';
import { isValidPassportNumber } from '../../validators/isValidPassportNumber';
import { isValidNZLicence, isValidNZLicenceVersion } from '../../validators/licences';

type SharedField = 'givenNames' | 'otherGivenNames' | 'surname' | 'dob';

export type LicenceField = SharedField | 'licenceNumber' | 'versionNumber';
export type PassportField = SharedField | 'passportNumber' | 'expiryDate';
export type MedicareField = 'name' | 'dob' | 'medicareNumber' | 'referenceNumber' | 'expiryDate';

/** New Zealand's second policy takes no initials for a first or a last name. */
export const SHORTEST_NAME_V2 = 2;

/**
 * A missing name has length 0 and fails even the default minimum of 1. With a minimum of 2, "J"
 * fails and "Jo" passes.
 */
const isName = (name = '', shortest = 1) => isValidName(name).isValid && name.length >= shortest;

/**
 * Left out, shortestName falls to the default of isName. Middle names are optional, so they are
 * checked once something is typed, and without the minimum: an initial will do there.
 */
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
  // The three results are taken by position, so nameChecks has to keep the order of given names,
  // other given names and surname.
  const [givenNames, otherGivenNames, surname] = nameChecks(passport, 'passport');
  // True for a name that is not valid as well as for one that is too short, so the entries built
  // on it cover both cases. They follow the entries from nameChecks for the same field.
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

/**
 * An empty name fails both of its entries, the one about emptiness standing first. A missing
 * number has an undefined length, which differs from 10 and from 1, so it gets the same message as
 * one of the wrong length.
 */
export const medicareChecks = (card: MedicareIdentity): FieldCheck<MedicareField>[] => [
  ['name', !card.name && t('idCheck.validationErrors.emptyFullname')],
  ['name', !isName(card.name) && t('idCheck.validationErrors.invalidName')],
  ['dob', isValidDob(card.dob ?? '')],
  [
    'medicareNumber',
    card.medicareNumber?.length !== 10 && t('idCheck.validationErrors.invalidMedicareNumber'),
  ],
  [
    'referenceNumber',
    card.referenceNumber?.length !== 1 && t('idCheck.validationErrors.invalidReferenceNumber'),
  ],
  [
    'expiryDate',
    (card.expiryDate ?? '').length < 8 && t('idCheck.validationErrors.invalidExpiryDate'),
  ],
];
