/*
 * Supplies the French heading and shopping prompt for an order list with nothing in it.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Both strings need appName filled in. The no-break space keeps the question mark attached to the
 * name before it.
 */
export const emptyList: LocaleTable = {
  header: 'Aucune commande {{appName}}\u00a0?',
  shopWith: 'Acheter avec {{appName}}',
};
