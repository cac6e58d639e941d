/*
 * Holds one French Canadian title for the in-store explanation, with appName inserted.
 */
import type { LocaleTable } from '../LocaleTable';

export const hiw: LocaleTable = {
  title: '{{appName}} en magasin\u00a0: comment ça fonctionne',
};
