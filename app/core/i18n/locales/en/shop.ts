/*
 * Labels the shop's navigation in English, from category chips and curated collections to the
 * profile entry, with a default offer button and an empty state.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Every value is fixed text without tokens, so these strings can be shown as they are.
 */
export const shop: LocaleTable = {
  categories: {
    viewAll: 'View all',
  },
  offer: {
    defaultOfferModalButton: 'Shop now',
  },
  productCollection: {
    empty: 'No products available',
    productCollectionCategoryTitle: 'Curated collections',
  },
  categoryChips: {
    allCategories: 'All Categories',
    shopInStore: 'Shop In-Store',
    giftCards: 'Gift Cards',
  },
  header: {
    profile: 'Profile',
  },
};
