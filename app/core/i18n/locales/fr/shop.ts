import type { LocaleTable } from '../LocaleTable';

export const shop: LocaleTable = {
  offer: {
    defaultOfferModalButton: 'Acheter maintenant',
  },
  header: {
    profile: 'Profil',
  },
  categoryChips: {
    allCategories: 'Toutes les catégories',
    shopInStore: 'En magasin',
    giftCards: 'Cartes cadeaux',
  },
  productCollection: {
    empty: 'Aucun produit disponible',
  },
};
