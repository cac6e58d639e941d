/*
 * Provides two French Canadian strings for an empty order list, both needing a value for appName.
 */
import type { LocaleTable } from '../LocaleTable';

export const emptyList: LocaleTable = {
  header: 'Aucune commande {{appName}}?',
  shopWith: 'Magasiner avec {{appName}}',
};
