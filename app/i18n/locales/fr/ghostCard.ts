/*
 * Provides the French badge text that marks something as exclusive to the app.
 */
import type { LocaleTable } from '../LocaleTable';

export const ghostCard: LocaleTable = {
  appOnlyBadge: 'Exclu appli',
};
