import type { LocaleTable } from '../LocaleTable';

export const shop: LocaleTable = {
  categories: {
    viewAll: 'Ver todo',
  },
  offer: {
    defaultOfferModalButton: 'Comprar ahora',
  },
  productCollection: {
    empty: 'No hay productos disponibles',
    productCollectionCategoryTitle: 'Selecciones para ti',
  },
  categoryChips: {
    allCategories: 'Todas las categorías',
    shopInStore: 'Comprar en tienda',
    giftCards: 'Tarjetas regalo',
  },
  header: {
    profile: 'Perfil',
  },
};
