/*
 * Provides the French Canadian text for finding stores: the map and its search, the list with no
 * match, nearby stores, and an invitation to set up the card for contactless payment.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * fallbackMessage tells the user that stores near their home are shown in the meantime, so it fits
 * only results based on the home address. cluster takes a count, as in 12 giving "12 magasins";
 * its noun is fixed in the plural and suits counts of two or more.
 */
export const locations: LocaleTable = {
  storeLocationsList: {
    noStoresMatch: {
      title: "Nous n'y sommes pas encore",
      text: 'Aucun magasin dans ce secteur. Faites un zoom arrière sur la carte pour élargir la recherche.',
    },
  },
  storeLocationCardRow: {
    payInStore: 'Payer',
  },
  storeLocationsModal: {
    nearbyCopy: 'Magasins près de vous',
  },
  nearbySearch: {
    loading: 'Chargement',
    searchThisArea: 'Rechercher dans ce secteur',
  },
  reducer: {
    defaultError: "Désolé, nous n'avons pas pu traiter votre demande",
  },
  inStore: {
    setupCard: {
      title: 'Configurez la carte {{appName}}',
      subtitle:
        'Ajoutez-la au portefeuille de votre téléphone, puis payez sans contact en magasin.',
      button: 'Configurer',
    },
  },
  saga: {
    fallbackMessage: 'En attendant, voici les magasins près de votre domicile',
  },
  map: {
    label: 'Carte des magasins',
    close: 'Fermer la carte',
    cluster: '{{number}}\u00a0magasins',
  },
};
