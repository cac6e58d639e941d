import { useState } from 'react';

import { NavigationService } from '#/core/navigation/NavigationService';
import { addressFormat } from '#/features/account/address/addressText';
import type { ConsumerAddress } from '#/features/account/consumer/types';
import type { AddressChoice } from './types';

/** An address that is chosen in the address sheet, and its text. The sheet reopens where it was left. */
export const useAddressSheet = (initial: ConsumerAddress, initialText = '') => {
  const [address, setAddress] = useState(initial);
  const [addressText, setAddressText] = useState(initialText);
  const [searchEntryFocused, setSearchEntryFocused] = useState(true);

  const onSelect = ({ selectedAddress, description, isSearchEntry }: AddressChoice) => {
    addressFormat(selectedAddress, description, setAddressText);
    setSearchEntryFocused(isSearchEntry);
    setAddress(selectedAddress);
  };
  const openSheet = () =>
    NavigationService.navigate('registerAddressBottomSheet', {
      onSelect,
      searchEntryFocused,
      address,
    });
  return { address, addressText, openSheet };
};
