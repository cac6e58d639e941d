/*
 * Supplies a web address, not display text, as an English locale entry.
 */
import type { LocaleTable } from '../LocaleTable';

export const participatingStores: LocaleTable = {
  url: 'https://www.lumora.example/instore-earlyaccess?hide_navigation=true',
};
