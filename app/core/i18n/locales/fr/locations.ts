/*
 * Holds the French text for finding stores on a map, from the search and loading labels through
 * nearby results to the message for an area with no stores. It also covers setting up the card for
 * contactless payment. The groups are divided by the part of the app they serve, including the
 * error and fallback messages.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The no-stores text tells the user to zoom out, so it only makes sense beside a map that allows
 * it. saga.fallbackMessage introduces stores near the user's home as a substitute result, and
 * should not be reused for stores near their current position, which nearbyCopy describes. The
 * cluster label is always plural: a number of 12 gives '12 magasins', and there is no singular
 * form for 1.
 */
export const locations: LocaleTable = {
  storeLocationsList: {
    noStoresMatch: {
      title: 'Nous n’y sommes pas encore',
      text: 'Aucun magasin dans cette zone. Dézoomez sur la carte pour élargir votre recherche.',
    },
  },
  storeLocationCardRow: {
    payInStore: 'Payer',
  },
  storeLocationsModal: {
    nearbyCopy: 'Magasins près de chez vous',
  },
  nearbySearch: {
    loading: 'Chargement',
    searchThisArea: 'Rechercher dans cette zone',
  },
  reducer: {
    defaultError: 'Désolés, nous n’avons pas pu traiter votre demande',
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
