/*
 * Italian title for an explanation of how the app works in shops.
 */
import type { LocaleTable } from '../LocaleTable';

export const hiw: LocaleTable = {
  title: 'Come funziona {{appName}} in negozio',
};
