import { recordError } from '../../../platform/measuring/crashLog';
import { getIsGuestModeActive } from '../../auth/selectors';
import {
  forceCreditConsentBeforeViewingStore,
  getUserHasConsentedLocal,
} from '../../creditLimit/creditCheckConsent';
import { getCreditCheckConsent } from '../../featureFlags/selectors';
import { isEligibleForGiftCardAndNotEnrolled } from '../../loyalty/selectors';
import { NavigationService } from '../../navigation/NavigationService';
import { getStore } from '../../state/storeHolder';
import type { StoreFacts } from './storeFacts';

type LogParams = { currentScreen?: string };

let isReadingConsent = false;

/** Goes on at once, or after the consent sheet. A guest has no credit to check, and no such sheet. */
export const passCreditCheck = (
  store: StoreFacts,
  nextStepsAfterCreditCheck: () => void,
  logParams?: LogParams,
): void => {
  const state = getStore().getState();
  if (!getCreditCheckConsent(state) || getIsGuestModeActive(state)) {
    nextStepsAfterCreditCheck();
    return;
  }
  if (isReadingConsent) return;
  isReadingConsent = true;
  getUserHasConsentedLocal()
    .then(isGiven => {
      isReadingConsent = false;
      forceCreditConsentBeforeViewingStore(!isGiven, store, nextStepsAfterCreditCheck, logParams);
    })
    .catch(recordError);
};

const trackAndOpenGiftCardEnrollmentModal = (doAfterClosing: () => void, logParams: LogParams) =>
  NavigationService.navigate('loyaltyOptInBottomSheet', {
    doAfterClosing,
    logParams: { ...logParams, triggerContext: 'Gift card shop tile pressed' },
  });

/** One sheet at most comes first: the gift-card store invites to the loyalty program in place of the consent. */
export const passGates = (store: StoreFacts, open: () => void, logParams: LogParams): void => {
  const merchantId = Number(store.merchantId ?? 0);
  if (isEligibleForGiftCardAndNotEnrolled(merchantId)(getStore().getState())) {
    trackAndOpenGiftCardEnrollmentModal(open, logParams);
  } else {
    passCreditCheck(store, open, logParams);
  }
};
