/*
 * Italian text for an order list with nothing in it, inviting the user to shop.
 */
import type { LocaleTable } from '../LocaleTable';

export const emptyList: LocaleTable = {
  header: 'Ancora nessun ordine {{appName}}?',
  shopWith: 'Acquista con {{appName}}',
};
