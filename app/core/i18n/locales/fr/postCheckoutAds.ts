import type { LocaleTable } from '../LocaleTable';

export const postCheckoutAds: LocaleTable = {
  title: 'Des offres partenaires vous attendent',
};
