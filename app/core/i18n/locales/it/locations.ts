/*
 * Italian wording for the shop finder: the map and its controls, the list of nearby shops, card
 * setup for paying in store, and messages for a failed or empty search.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The fallbackMessage text tells users they are seeing shops near their home, so it suits just
 * that substitute result. The cluster label takes a count, so 12 reads "12 negozi".
 */
export const locations: LocaleTable = {
  storeLocationsList: {
    noStoresMatch: {
      title: 'Qui non ci siamo ancora',
      text: 'Nessun negozio in quest’area della mappa. Riduci lo zoom per ampliare la ricerca.',
    },
  },
  storeLocationCardRow: {
    payInStore: 'Paga',
  },
  storeLocationsModal: {
    nearbyCopy: 'Negozi vicino a te',
  },
  nearbySearch: {
    loading: 'Caricamento',
    searchThisArea: 'Cerca in quest’area',
  },
  reducer: {
    defaultError: 'Non è stato possibile elaborare la tua richiesta',
  },
  inStore: {
    setupCard: {
      title: 'Configura la Carta {{appName}}',
      subtitle: 'Aggiungila al wallet del telefono, poi paga contactless in negozio.',
      button: 'Configura ora',
    },
  },
  saga: {
    fallbackMessage: 'Per ora ti mostriamo i negozi vicino a casa tua',
  },
  map: {
    label: 'Mappa dei negozi',
    close: 'Chiudi la mappa',
    cluster: '{{number}} negozi',
  },
};
