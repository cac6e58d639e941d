import { useEffect, useRef, useState } from 'react';
import { useDebouncedCallback } from 'use-debounce';

import { t } from '#/core/i18n/I18n';
import { useAppSelector } from '#/core/state/hooks';
import { getCountryCode } from '#/features/account/consumer/selectors';
import type { ConsumerAddress } from '#/features/account/consumer/types';
import { lookupAddress } from './lookupAddress';
import { searchAddress } from './searchAddress';
import type { AddressPrediction } from './types';

export interface AddressSearchListeners {
  onSelectedAddress?: (address: ConsumerAddress) => void;
  /** The field no longer shows the address that was selected. */
  onAddressCleared?: () => void;
  onAddressSearchIsFetching?: (isFetching: boolean) => void;
}

const TYPING_PAUSE = 500;

/** Searches the consumer's country. Of searches or look-ups that overlap, only the newest counts. */
export const useAddressSearch = (
  { onSelectedAddress, onAddressCleared, onAddressSearchIsFetching }: AddressSearchListeners,
  initialAddress?: ConsumerAddress,
) => {
  const country = useAppSelector(getCountryCode);
  const [isTyping, setIsTyping] = useState(false);
  const [isSearching, setIsSearching] = useState(false);
  const [isFetchingLookup, setIsFetchingLookup] = useState(false);
  const [searchResults, setSearchResults] = useState<AddressPrediction[]>([]);
  const [errorMessage, setErrorMessage] = useState<string | null>(null);
  const [selectedAddress, setSelectedAddress] = useState<ConsumerAddress | null | undefined>(
    initialAddress,
  );
  const newestSearch = useRef(0);
  const newestLookup = useRef(0);

  const dropLookup = () => {
    newestLookup.current += 1;
  };
  // A place that was picked before the search was left is no longer wanted.
  useEffect(() => dropLookup, []);

  const tellSearching = (value: boolean) => {
    setIsSearching(value);
    onAddressSearchIsFetching?.(value);
  };

  const searchAfterPause = useDebouncedCallback(async (text: string) => {
    const search = ++newestSearch.current;
    setIsTyping(false);
    setErrorMessage(null);
    tellSearching(true);
    const results = await searchAddress(text, country).catch(() => null);
    if (search !== newestSearch.current) return;
    if (results) setSearchResults(results);
    else setErrorMessage(t('address.searchContainer.errors.search'));
    tellSearching(false);
  }, TYPING_PAUSE);

  const lookUp = async (placeId: string) => {
    const lookup = ++newestLookup.current;
    setErrorMessage(null);
    setIsFetchingLookup(true);
    const address = await lookupAddress(placeId).catch(() => null);
    if (lookup !== newestLookup.current) return;
    setIsFetchingLookup(false);
    if (address) {
      setSelectedAddress(address);
      onSelectedAddress?.(address);
    } else {
      setErrorMessage(t('address.searchContainer.errors.fetch'));
    }
  };

  return {
    addressSearch: (text: string) => {
      setIsTyping(text !== '');
      void searchAfterPause(text);
    },
    addressLookup: (placeId: string) => void lookUp(placeId),
    clearSelectedAddress: () => {
      dropLookup();
      setIsFetchingLookup(false);
      setSelectedAddress(null);
      onAddressCleared?.();
    },
    // A text that waits for its search has not "no matches" yet.
    isFetching: isTyping || isSearching,
    isFetchingLookup,
    searchResults,
    errorMessage,
    selectedAddress,
  };
};
