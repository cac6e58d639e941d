/*
 * The title for an explanation of how the app works in stores.
 */
import type { LocaleTable } from '../LocaleTable';

export const hiw: LocaleTable = {
  title: 'How {{appName}} works in-store',
};
