import { useState } from 'react';

import { useAppSelector } from '#/core/state/hooks';
import { getAddress } from '#/features/account/consumer/selectors';
import type { ConsumerAddress } from '#/features/account/consumer/types';

/** Without a country: the address form adds the consumer's. */
const BLANK_ADDRESS = {
  id: '',
  line1: '',
  line2: '',
  street1: '',
  street2: '',
  postcode: '',
  state: '',
  suburb: '',
  description: '',
};

/** A copy of the residential address to edit. */
export const useHomeAddress = () =>
  useState<ConsumerAddress>(useAppSelector(getAddress) ?? BLANK_ADDRESS);
