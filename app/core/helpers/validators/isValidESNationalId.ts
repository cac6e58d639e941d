import type { ValidationResult } from '#/features/comingIn/idCheck/types';
import { invalid, VALID } from './verdicts';

const PERSON = /^([\dKLMXYZ])(\d{7})([A-Z])$/;
const PERSON_CONTROLS = 'TRWAGMYFPDXBNJZSQVHLCKE';
const FIRST_DIGITS: Partial<Record<string, number>> = { K: 0, L: 0, M: 0, X: 0, Y: 1, Z: 2 };

const ENTITY = /^([A-HJNP-SUVW])(\d{7})([\dA-J])$/;
const ENTITY_CONTROLS = 'JABCDEFGHI';
const KINDS_WITH_DIGIT = 'ABEH';
const KINDS_WITH_LETTER = 'NPQRSW';

/** A DNI, or a foreigner's NIE. */
const isPersonId = (id: string) => {
  const [, first, digits, control] = PERSON.exec(id) ?? [];
  if (!first) return false;
  return PERSON_CONTROLS[Number(`${FIRST_DIGITS[first] ?? first}${digits}`) % 23] === control;
};

const isEntityId = (id: string) => {
  const [, kind, digits, control] = ENTITY.exec(id) ?? [];
  if (!kind) return false;
  const sum = digits
    .split('')
    .map((digit, place) => Number(digit) * (place % 2 ? 1 : 2))
    .reduce((total, value) => total + (value > 9 ? value - 9 : value), 0);
  const check = (10 - (sum % 10)) % 10;
  if (control === String(check)) return !KINDS_WITH_LETTER.includes(kind);
  return control === ENTITY_CONTROLS[check] && !KINDS_WITH_DIGIT.includes(kind);
};

export const isValidESNationalId = (id: string): ValidationResult =>
  isPersonId(id.toUpperCase()) || isEntityId(id.toUpperCase())
    ? VALID
    : invalid('register.reducer.errors.REGISTER_STEP_1_FAILURE.invalid_national_id');
