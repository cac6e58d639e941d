import type { LocationResource } from './answers';
import type { LocationRecord } from './types';

export const shapedLocation = ({ id, attributes }: LocationResource): LocationRecord => ({
  id,
  fullAddress: attributes?.full_address,
  latitude: attributes?.latitude,
  longitude: attributes?.longitude,
  distanceToUser: attributes?.distance_to_user,
  shopName: attributes?.shop_name,
});
