import type { LocaleTable } from '../LocaleTable';

export const products: LocaleTable = {
  saleSuffix: '% di sconto',
  disclosure: 'Annuncio',
  educationModal: {
    title: 'Nuovi prodotti ogni giorno',
    content: 'Scopri nuovi prodotti toccando la scheda Prodotti',
    buttonText: 'Ho capito',
  },
  grid: {
    noResults: 'Nessun risultato.',
    noMatches: 'Nessun risultato trovato',
    noMatchesExpandInstructions:
      'Per vedere più prodotti, prova a modificare o a rimuovere i filtri.',
  },
};
