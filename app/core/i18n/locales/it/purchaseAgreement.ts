import type { LocaleTable } from '../LocaleTable';

export const purchaseAgreement: LocaleTable = {
  infoHeading: 'Che cos’è un preordine?',
  infoBody:
    'Un preordine è un acquisto con articoli non ancora pronti per la spedizione. Pagherai ogni articolo quando il negozio lo avrà preparato: solo allora comparirà tra i tuoi ordini in corso.',
  depositItemLabel: 'acconto',
};
