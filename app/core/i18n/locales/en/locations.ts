/*
 * Text for finding stores on a map, from search and empty results to the prompt to set up the card
 * for in-store use.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The saga fallback message promises stores near the home address, so it is only true if the
 * caller really switches the search to that address. The cluster label takes a count, so 12 reads
 * as '12 store locations'.
 */
export const locations: LocaleTable = {
  storeLocationsList: {
    noStoresMatch: {
      title: "We're not there yet",
      text: 'No stores matching the map location. Try widening your search by zooming out on the map.',
    },
  },
  storeLocationCardRow: {
    payInStore: 'Pay',
  },
  storeLocationsModal: {
    nearbyCopy: 'Stores near you',
  },
  nearbySearch: {
    loading: 'Loading',
    searchThisArea: 'Search this area',
  },
  reducer: {
    defaultError: "Sorry, we couldn't process your request",
  },
  inStore: {
    setupCard: {
      title: 'Set up the {{appName}} Card',
      subtitle: "Add it to your phone's wallet, then tap and pay in-store.",
      button: 'Set up now',
    },
  },
  saga: {
    fallbackMessage: "We'll show you stores near your home address for now",
  },
  map: {
    label: 'Map of stores',
    close: 'Close the map',
    cluster: '{{number}} store locations',
  },
};
