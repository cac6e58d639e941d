import { inviteGuest } from '#/core/navigation/inviteGuest';
import { NavigationService } from '#/core/navigation/NavigationService';
import { getStore } from '#/core/state/storeHolder';
import { getIsGuestModeActive } from '#/features/comingIn/auth/selectors';
import type { StoreRecord } from '../types';

/** Lists where the store can be visited. Paying there takes an account, so a guest is invited to make one. */
export const handleInStorePress = (
  { id, name, selectLocationsOnly }: Pick<StoreRecord, 'id' | 'name' | 'selectLocationsOnly'>,
  fromWalletTab = false,
) => {
  if (getIsGuestModeActive(getStore().getState())) inviteGuest();
  else
    NavigationService.navigate('storeLocationsModal', {
      filters: [`by_store[store_id]=${id}`],
      name,
      selectLocationsOnly,
      fromWalletTab,
    });
};
