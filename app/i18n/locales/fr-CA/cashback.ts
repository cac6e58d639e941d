import type { LocaleTable } from '../LocaleTable';

export const cashback: LocaleTable = {
  promo: {
    title: 'Récupérez 10\u00a0$ par mois!',
    body: 'Nos clients récupèrent en moyenne 10\u00a0$ par mois grâce aux offres en magasin.',
  },
};
