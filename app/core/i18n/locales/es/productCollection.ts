/*
 * Supplies Spanish labels for product collections, with singular and plural forms, as in "1
 * colección" and "2 colecciones".
 */
import type { LocaleTable } from '../LocaleTable';

export const productCollection: LocaleTable = {
  updatedBadge: 'Actualizada',
  seeAll: 'Ver todo',
  productCount: {
    one: '{{count}} producto',
    other: '{{count}} productos',
  },
  collectionCount: {
    one: '{{count}} colección',
    other: '{{count}} colecciones',
  },
};
