/*
 * Italian messages for joining a waiting list and for already being on it.
 */
import type { LocaleTable } from '../LocaleTable';

export const crestcard: LocaleTable = {
  optInSuccess: 'Fatto! Ora sei in lista d’attesa.',
  duplicateEntry: 'Sei già in lista d’attesa.',
};
