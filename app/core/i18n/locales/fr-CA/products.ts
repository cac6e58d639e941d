/*
 * Canadian French wording for the product listing: the discount suffix, the ad label, a one-off
 * explanatory modal and the grid's empty states.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * saleSuffix opens with its own non-breaking space, so it joins straight onto a number: 20 gives
 * "20 % de rabais" and cannot wrap before the percent sign. Adding a space at the call site would
 * double the gap.
 */
export const products: LocaleTable = {
  saleSuffix: '\u00a0% de rabais',
  disclosure: 'Pub',
  educationModal: {
    title: 'De nouveaux produits chaque jour',
    content: "Découvrez de nouveaux produits en touchant l'onglet Produits",
    buttonText: 'Compris',
  },
  grid: {
    noResults: 'Aucun résultat.',
    noMatches: 'Aucun résultat trouvé',
    noMatchesExpandInstructions: 'Pour voir plus de produits, modifiez ou effacez vos filtres.',
  },
};
