/*
 * Text for an order list with nothing in it, with the app name filled in through a placeholder.
 */
import type { LocaleTable } from '../LocaleTable';

export const emptyList: LocaleTable = {
  header: 'No {{appName}} orders yet?',
  shopWith: 'Shop with {{appName}}',
};
