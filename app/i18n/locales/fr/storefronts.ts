/*
 * Holds the French storefront text, a single bottom sheet header.
 */
import type { LocaleTable } from '../LocaleTable';

export const storefronts: LocaleTable = {
  bottomSheet: {
    header: 'Vitrine',
  },
};
