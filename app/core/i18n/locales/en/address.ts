/*
 * Holds the English wording for finding a delivery address by search or typing it in by hand, as
 * plain constant strings read by nested key.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The two searchContainer errors separate a failed search from a failed fetch of one address.
 */
export const address: LocaleTable = {
  searching: 'Searching...',
  noMatchesFound: 'No matches found.',
  searchInput: {
    placeholder: 'Delivery address',
    clear: 'Clear the address',
  },
  blueLink: {
    manual: 'Enter manually instead',
    search: 'Search for address instead',
  },
  searchContainer: {
    errors: {
      search: 'We had an issue with that search, please try again',
      fetch: 'There was an issue fetching that address, please try again',
    },
  },
  validator: {
    description: 'Sorry, we do not accept PO Box addresses.',
  },
};
