import type { ConsumerAddress } from '#/features/account/consumer/types';

/** In addresses of every shape an empty text is a value: only an absent or null field falls back to another. */
export interface BillingAddress {
  street1?: string | null;
  street2?: string | null;
  city?: string | null;
  state?: string | null;
  postcode?: string | null;
  country?: string | null;
}

export interface AddressToValidate extends ConsumerAddress {
  /** Parcels may go to a post-office box. */
  forShipping?: boolean;
}

export interface AddressValidationState {
  /** The field that failed. */
  errorKey: 'line1' | 'line2' | 'postcode' | null;
  errorMessage: string | null;
}
