import { NavigationService } from '#/core/navigation/NavigationService';
import type { StoreRecord } from '../types';

/** Opens the list of the store's physical locations. */
export const handleInStorePress = (
  { id, name, selectLocationsOnly }: Pick<StoreRecord, 'id' | 'name' | 'selectLocationsOnly'>,
  fromWalletTab = false,
) =>
  NavigationService.navigate('storeLocationsModal', {
    filters: [`by_store[store_id]=${id}`],
    name,
    selectLocationsOnly,
    fromWalletTab,
  });
