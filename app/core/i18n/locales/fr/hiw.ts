/*
 * Holds the French title for an explanation of how the app works in stores.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * appName opens the sentence, so the title reads correctly only once it is filled in.
 */
export const hiw: LocaleTable = {
  title: '{{appName}} en magasin, comment ça marche\u00a0?',
};
