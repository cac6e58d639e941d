/*
 * Maps two-letter country codes to the Italian names of eight countries.
 */
import type { LocaleTable } from '../LocaleTable';

export const countryNamesByCode: LocaleTable = {
  AU: 'Australia',
  CA: 'Canada',
  GB: 'Regno Unito',
  NZ: 'Nuova Zelanda',
  US: 'Stati Uniti',
  FR: 'Francia',
  ES: 'Spagna',
  IT: 'Italia',
};
