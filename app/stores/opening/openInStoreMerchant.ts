import { getIsGuestModeActive } from '../../auth/selectors';
import { NavigationService } from '../../navigation/NavigationService';
import { inviteGuest } from '../../register/inviteGuest';
import { getStore } from '../../state/storeHolder';
import type { StoreRecord } from '../types';

/** Paying in a shop takes an account, so a guest is invited to make one. */
export const openInStoreMerchant = (params: { store: StoreRecord } | { storeId: string }) => {
  if (getIsGuestModeActive(getStore().getState())) inviteGuest();
  else NavigationService.navigate('lumoraCardInStoreMerchant', params);
};
