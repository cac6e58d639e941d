/*
 * Supplies French Canadian waitlist messages for a successful sign-up and for a repeated one.
 */
import type { LocaleTable } from '../LocaleTable';

export const crestcard: LocaleTable = {
  optInSuccess: "C'est fait! Vous êtes sur la liste d'attente.",
  duplicateEntry: "Vous êtes déjà sur la liste d'attente.",
};
