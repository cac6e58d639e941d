import type { LocaleTable } from '../LocaleTable';

export const products: LocaleTable = {
  saleSuffix: '\u00a0% de réduction',
  disclosure: 'Annonce',
  educationModal: {
    title: 'De nouveaux produits chaque jour',
    content: 'Découvrez de nouveaux produits dans l’onglet Produits',
    buttonText: 'J’ai compris',
  },
  grid: {
    noResults: 'Aucun résultat.',
    noMatches: 'Aucun résultat trouvé',
    noMatchesExpandInstructions: 'Pour voir plus de produits, modifiez ou effacez vos filtres.',
  },
};
