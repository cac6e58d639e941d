import type { ConsumerAddress } from '#/features/account/consumer/types';

export interface AddressPrediction {
  /** The place's. */
  id: string;
  description: string;
  types: string[];
}

/** What both designs of the search are given. */
export interface AddressSearchViewProps {
  addressSearch: (text: string) => void;
  addressLookup: (placeId: string) => void;
  clearSelectedAddress: () => void;
  navigateToManualEntry?: () => void;
  placeholder?: string;
  isFetching?: boolean;
  isFetchingLookup?: boolean;
  searchResults?: AddressPrediction[];
  errorMessage?: string | null;
  selectedAddress?: ConsumerAddress | null;
}
