/*
 * Holds the Italian cashback promotion; the 10 € amount is written out in both title and body, so
 * change them together.
 */
import type { LocaleTable } from '../LocaleTable';

export const cashback: LocaleTable = {
  promo: {
    title: 'Recupera 10 € al mese!',
    body: 'I clienti recuperano in media 10 € al mese con le offerte in negozio.',
  },
};
