import type { ConsumerAddress } from '#/features/account/consumer/types';

/** Reports the text of a picked address: its parts where the postcode is known, else the text of its row. */
export const addressFormat = (
  { line1, suburb, state, postcode }: ConsumerAddress,
  description: string,
  setText: (text: string) => void,
) => {
  const area = [state, postcode].filter(Boolean).join(' ');
  setText(postcode ? [line1, suburb, area].filter(Boolean).join(', ') : description);
};

export const getAddressShortDescription = (address?: ConsumerAddress | null) =>
  address ? [address.line1, address.suburb, address.state].map(part => part ?? '').join(', ') : '';

/** The first pieces between its commas, one at least. */
export const getPartOfFullAddress = (text: string, count = 1) =>
  text.split(',').slice(0, Math.max(count, 1)).join(',');
