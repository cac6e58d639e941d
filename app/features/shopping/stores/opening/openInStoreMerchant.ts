import { inviteGuest } from '#/core/navigation/inviteGuest';
import { NavigationService } from '#/core/navigation/NavigationService';
import { getStore } from '#/core/state/storeHolder';
import { getIsGuestModeActive } from '#/features/comingIn/auth/selectors';
import type { StoreRecord } from '../types';

/** Paying in a shop takes an account, so a guest is invited to make one. */
export const openInStoreMerchant = (params: { store: StoreRecord } | { storeId: string }) => {
  if (getIsGuestModeActive(getStore().getState())) inviteGuest();
  else NavigationService.navigate('lumoraCardInStoreMerchant', params);
};
