/*
 * Holds English texts for product listings: the sale and ad labels, a short introduction to the
 * products tab, and the grid's empty states.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * saleSuffix starts directly with the percent sign, so it goes straight after a number: 30 becomes
 * "30% off". noMatchesExpandInstructions refers to filters, so it fits only where filters can be
 * changed.
 */
export const products: LocaleTable = {
  saleSuffix: '% off',
  disclosure: 'Ad',
  educationModal: {
    title: 'New products, everyday',
    content: 'Discover new products by tapping the products tab',
    buttonText: 'Got it',
  },
  grid: {
    noResults: 'No results found.',
    noMatches: 'No matches found',
    noMatchesExpandInstructions:
      'To see more products, try changing or clearing your filters selections.',
  },
};
