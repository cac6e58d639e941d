import {
  forceCreditConsentBeforeViewingStore,
  getUserHasConsentedLocal,
} from '../../creditLimit/creditCheckConsent';
import { getCreditCheckConsent } from '../../featureFlags/selectors';
import { isEligibleForGiftCardAndNotEnrolled } from '../../loyalty/selectors';
import { NavigationService } from '../../navigation/NavigationService';
import { getStore } from '../../state/storeHolder';
import type { StoreFacts } from './storeFacts';

export interface Gates {
  asksConsent: boolean;
  /** The gift-card store invites to the loyalty program, in place of the consent. */
  invitesToLoyalty: boolean;
}

let isReadingConsent = false;

/** Runs `open` at once, or hands it to the one sheet that has to come first. */
export const passGates = async (
  { asksConsent, invitesToLoyalty }: Gates,
  store: StoreFacts,
  logParams: { currentScreen?: string },
  open: () => void,
): Promise<void> => {
  const state = getStore().getState();
  const merchantId = Number(store.merchantId ?? 0);
  if (invitesToLoyalty && isEligibleForGiftCardAndNotEnrolled(merchantId)(state)) {
    NavigationService.navigate('loyaltyOptInBottomSheet', {
      doAfterClosing: open,
      logParams: { ...logParams, triggerContext: 'Gift card shop tile pressed' },
    });
    return;
  }
  if (!asksConsent || !getCreditCheckConsent(state)) {
    open();
    return;
  }

  if (isReadingConsent) return;
  isReadingConsent = true;
  const hasConsented = await getUserHasConsentedLocal();
  isReadingConsent = false;
  forceCreditConsentBeforeViewingStore(!hasConsented, store, open, logParams);
};
