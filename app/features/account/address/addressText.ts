import { unbroken } from '#/core/i18n/unbroken';
import type { ConsumerAddress } from '#/features/account/consumer/types';

/** The parts that there are, in their order, on one line. */
export const joinAddress = ({
  postcode,
  country,
  ...parts
}: Record<string, string | null | undefined>) =>
  [...Object.values(parts), postcode && unbroken(postcode), country].filter(Boolean).join(', ');

/** Reports the text of a picked address: its parts where the postcode is known, else the text of its row. */
export const addressFormat = (
  { line1, suburb, state, postcode }: ConsumerAddress,
  description: string,
  setText: (text: string) => void,
) => {
  const area = [state, postcode && unbroken(postcode)].filter(Boolean).join(' ');
  setText(postcode ? joinAddress({ line1, suburb, area }) : description);
};

export const getAddressShortDescription = (address?: ConsumerAddress | null) =>
  address ? [address.line1, address.suburb, address.state].map(part => part ?? '').join(', ') : '';

/** The first pieces between its commas, one at least. */
export const getPartOfFullAddress = (text: string, count = 1) =>
  text.split(',').slice(0, Math.max(count, 1)).join(',');
