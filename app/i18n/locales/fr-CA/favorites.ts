import type { LocaleTable } from '../LocaleTable';

export const favorites: LocaleTable = {
  labels: {
    heart: 'Favori',
    planBudget: 'planifier un budget',
    aboutLimit: 'À propos du montant disponible',
  },
  wishlists: {
    favoriteStoreAdded: 'Magasin ajouté aux favoris',
    defaultProductListName: 'Mes favoris',
    itemCountSingular: '1 article',
    itemCountPlural: '{{count}} articles',
    totalPrice: 'Coût total\u00a0: {{price}}\u00a0$',
    shoppingBag: '🛍',
    createList: 'Créer une liste',
    addToList: 'Ajouter à une liste',
    chooseAList: 'Choisir une liste',
    listCreated: 'Liste créée',
    createListPlaceholder: 'Nom de la liste',
    favoriteProductAdded: 'Produit ajouté aux favoris',
    shopFavorites: 'Voir mes favoris',
    introTooltipCopy:
      'Vous pouvez maintenant créer des listes pour vos produits favoris. Retrouvez-les en touchant le cœur ci-dessus.',
    listNamingSuggestionsTitle: 'Idées de noms\u00a0:',
    listNamingSuggestions: {
      name0: 'Gâteries',
      name1: 'Folies',
      name2: 'Anniversaire',
      name3: 'Entraînement',
      name4: 'Noël',
      name5: 'Mariage',
    },
    management: {
      manageListTitle: 'Gérer la liste',
      editListTitle: 'Renommer la liste',
      save: 'Enregistrer',
      deleteListTitle: 'Supprimer «\u00a0{{listName}}\u00a0»?',
      deleteListWarning:
        'Si vous supprimez cette liste, ses articles seront définitivement retirés.',
      deleteListButton: 'Supprimer la liste',
      edit: 'Modifier',
      delete: 'Supprimer',
      close: 'Fermer',
    },
    errors: {
      maxFavoritesReached: 'Vous avez atteint le nombre maximal de favoris.',
      generic: 'Impossible de modifier vos favoris pour le moment.',
      createListGeneric: 'Impossible de créer une liste pour le moment.',
      createListUniqueName: 'Une liste porte déjà ce nom.',
      updateListGeneric: 'Impossible de modifier cette liste pour le moment.',
      deleteListGeneric: 'Impossible de supprimer cette liste pour le moment.',
    },
  },
  title: 'Favoris',
  productPlaceholder: 'Produit {{name}}',
  stores: 'Magasins',
  products: 'Produits',
  empty: {
    buttonTitle: 'Magasiner',
    title: 'Pas encore de favoris',
    subTitleProducts: 'Enregistrez vos produits favoris pour les retrouver ici.',
    subTitleStores: 'Enregistrez vos magasins favoris pour les retrouver ici.',
  },
  budgeting: {
    title: 'Planifiez votre budget',
    ctaTitle: 'Planifier',
    itemsSelected: 'article(s) sélectionné(s)',
  },
  budgetingTooltip: {
    title:
      'Planifiez un budget pour vos favoris\u00a0: sélectionnez des articles et découvrez les échéanciers possibles.',
  },
  budgetingPlanModal: {
    title: 'Planifiez votre budget',
    totalAmount: 'Montant total de la liste',
    availableToSpend: 'Montant disponible\u00a0:',
    payin4AvailableToSpend: 'Disponible en 4 versements\u00a0:',
    currentlyOwe: 'Vous devez actuellement\u00a0:',
    possiblePaymentSchedule: 'Calendrier de versements possible',
    makePayment: 'Effectuer un paiement',
    multipleCurrenciesDisclaimer: 'Les différences de devises peuvent ne pas être prises en compte',
  },
};
