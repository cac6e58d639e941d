import type { LocaleTable } from '../LocaleTable';

export const productCollection: LocaleTable = {
  updatedBadge: 'Mis à jour',
  seeAll: 'Tout voir',
  productCount: {
    one: '{{count}}\u00a0produit',
    other: '{{count}}\u00a0produits',
  },
  collectionCount: {
    one: '{{count}}\u00a0collection',
    other: '{{count}}\u00a0collections',
  },
};
