import { useState } from 'react';

import { getAddress } from '../../consumer/selectors';
import type { ConsumerAddress } from '../../consumer/types';
import { useAppSelector } from '../../state/hooks';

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
