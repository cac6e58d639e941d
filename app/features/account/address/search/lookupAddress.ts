import { placeDetails } from './places';
import { placeToAddress } from './placeToAddress';

/** Fails with the service's whole answer. */
export const lookupAddress = async (placeId: string) => {
  const answer = await placeDetails(placeId);
  if (answer.status !== 'OK' || !answer.result) throw answer;
  return placeToAddress(answer.result.address_components);
};
