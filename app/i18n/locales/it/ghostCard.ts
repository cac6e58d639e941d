/*
 * Holds one Italian badge, marking something as available only in-app.
 */
import type { LocaleTable } from '../LocaleTable';

export const ghostCard: LocaleTable = {
  appOnlyBadge: 'Solo in app',
};
