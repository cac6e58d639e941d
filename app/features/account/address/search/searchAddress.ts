import { placeAutocomplete } from './places';
import type { AddressPrediction } from './types';

/** Fails with the service's whole answer. */
export const searchAddress = async (
  text: string,
  country?: string,
): Promise<AddressPrediction[]> => {
  if (!text) return [];
  const answer = await placeAutocomplete(text, country);
  if (answer.status !== 'OK' && answer.status !== 'ZERO_RESULTS') throw answer;
  return (answer.predictions ?? []).map(({ place_id: id, description, types }) => ({
    id,
    description,
    types,
  }));
};
