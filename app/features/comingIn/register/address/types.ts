import type { ConsumerAddress } from '#/features/account/consumer/types';

/** What the address sheet hands back. */
export interface AddressChoice {
  selectedAddress: ConsumerAddress;
  description: string;
  /** It was searched for, not typed. */
  isSearchEntry: boolean;
}
