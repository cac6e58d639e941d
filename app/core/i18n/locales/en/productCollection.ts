/*
 * Labels product collections in English, with count texts split into one and other forms.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The number is inserted through {{count}}, so a count of 12 in the other form of productCount
 * reads "12 Products".
 */
export const productCollection: LocaleTable = {
  updatedBadge: 'Updated',
  seeAll: 'See All',
  productCount: {
    one: '{{count}} Products',
    other: '{{count}} Products',
  },
  collectionCount: {
    one: '{{count}} Collections',
    other: '{{count}} Collections',
  },
};
