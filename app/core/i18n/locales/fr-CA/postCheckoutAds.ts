/*
 * Supplies the Canadian French heading that announces partner offers.
 */
import type { LocaleTable } from '../LocaleTable';

export const postCheckoutAds: LocaleTable = {
  title: 'Des offres de partenaires vous attendent',
};
