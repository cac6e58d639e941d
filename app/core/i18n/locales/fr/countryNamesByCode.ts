/*
 * Maps country codes to the country names shown to French-speaking users, as a flat table with one
 * string per code.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Keys are upper-case two-letter ISO country codes, and a lookup must match that case: GB gives
 * 'Royaume-Uni', while gb or UK finds no entry. The annotation is shared with tables whose keys
 * are entirely different, so it can't demand a particular key, and dropping a country here raises
 * no type error in this table.
 */
export const countryNamesByCode: LocaleTable = {
  AU: 'Australie',
  CA: 'Canada',
  GB: 'Royaume-Uni',
  NZ: 'Nouvelle-Zélande',
  US: 'États-Unis',
  FR: 'France',
  ES: 'Espagne',
  IT: 'Italie',
};
