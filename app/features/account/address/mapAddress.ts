import type { ConsumerAddress } from '#/features/account/consumer/types';
import type { BillingAddress } from './types';

type EitherAddress = ConsumerAddress & BillingAddress;

/** What a form for a home or delivery address starts with. */
export const mapToConsumerAddress = (address?: ConsumerAddress | null) => ({
  line1: address?.line1 ?? '',
  suburb: address?.suburb ?? '',
  state: address?.state ?? '',
  postcode: address?.postcode ?? '',
});

const firstLine = ({ line1, street1 }: EitherAddress) => line1 ?? street1 ?? '';
const secondLine = ({ line2, street2 }: EitherAddress) => line2 ?? street2 ?? '';

export const mapToBillingAddress = (
  address: EitherAddress,
  country?: string | null,
): BillingAddress => ({
  street1: firstLine(address),
  street2: secondLine(address),
  city: address.suburb ?? address.city ?? address.state,
  state: address.state,
  postcode: address.postcode,
  country: address.countryCode ?? country,
});

export const mapToDeliveryAddress = (address: EitherAddress, countryCode?: string | null) => ({
  address1: firstLine(address),
  address2: secondLine(address),
  suburb: address.suburb ?? address.state,
  state: address.state,
  postcode: address.postcode,
  countryCode: address.countryCode ?? countryCode,
});
