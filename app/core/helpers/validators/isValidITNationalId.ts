import { CodiceFiscale } from 'codice-fiscale-js';

import type { ValidationResult } from '#/features/comingIn/idCheck/types';
import { parseTypedDate } from './dates';
import { invalid, VALID } from './verdicts';

// The package's types name a default export that its script doesn't have.
declare module 'codice-fiscale-js' {
  export const CodiceFiscale: new (code: string) => { day: number; month: number; year: number };
}

/** Only the constructor looks the place of birth up. */
const decode = (code: string) => {
  try {
    return new CodiceFiscale(code);
  } catch {
    return null;
  }
};

/** Brings the list of every place of birth, which is large: flows take it by `import()`. */
export const isValidITNationalId = (code: string, dob: string): ValidationResult => {
  const coded = decode(code);
  const typed = parseTypedDate(dob);
  // The code doesn't tell the century.
  const isSameDay =
    coded &&
    typed &&
    coded.day === typed.date() &&
    coded.month === typed.month() + 1 &&
    coded.year % 100 === typed.year() % 100;
  return isSameDay
    ? VALID
    : invalid('register.reducer.errors.REGISTER_STEP_1_FAILURE.invalid_national_id');
};
