import type { LocaleTable } from '../LocaleTable';

export const postCheckoutAds: LocaleTable = {
  title: 'Hai sbloccato le offerte dei partner',
};
