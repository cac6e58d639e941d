/*
 * Holds one Italian badge, in the feminine form, for updated collections.
 */
import type { LocaleTable } from '../LocaleTable';

export const productCollection: LocaleTable = {
  updatedBadge: 'Aggiornata',
};
