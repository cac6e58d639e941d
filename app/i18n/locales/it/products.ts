/*
 * Holds Italian product labels; saleSuffix follows a number, as in "20% di sconto".
 */
import type { LocaleTable } from '../LocaleTable';

export const products: LocaleTable = {
  saleSuffix: '% di sconto',
  disclosure: 'Annuncio',
};
