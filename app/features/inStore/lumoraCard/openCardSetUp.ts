/*
 * Decides where setting up the card begins: at the identity check if that is due, otherwise at
 * adding the card to the wallet. The check for this is exported too, so other code can ask the
 * same question without navigating.
 */
import { getIsIDVInStoreEnabled } from '#/core/featureFlags/selectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { RouteParams } from '#/core/navigation/routeParams';
import type { RootState } from '#/core/state/types';
import { getUsInStoreIDStatus } from '#/features/comingIn/idCheck/selectors';
import { CHECK_IDV_REQUEST } from '#/features/comingIn/idv/actions';

/**
 * Only this one status holds the consumer back. Any other lets the set-up go on.
 */
export const getIsIdentityDue = (state: RootState) =>
  getIsIDVInStoreEnabled(state) && getUsInStoreIDStatus(state) === 'NOT_VERIFIED';

export const IN_STORE_IDENTITY = {
  isLoadingAction: CHECK_IDV_REQUEST,
  idvContext: 'IN-STORE',
} as const;

/** In the United States the consumer's identity comes before the card. */
export const openCardSetUp = (state: RootState, params?: RouteParams['lumoraCardAddToWallet']) => {
  if (getIsIdentityDue(state)) {
    // The caller's params are for the wallet screen and are not passed on here.
    NavigationService.navigate('idvConfirmInfo', IN_STORE_IDENTITY);
  } else {
    NavigationService.navigate('lumoraCardAddToWallet', params);
  }
};
