/*
 * Spanish title for the explanation of in-store use.
 */
import type { LocaleTable } from '../LocaleTable';

export const hiw: LocaleTable = {
  title: 'Cómo funciona {{appName}} en tienda',
};
