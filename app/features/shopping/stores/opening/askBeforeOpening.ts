import { getCreditCheckConsent } from '#/core/featureFlags/selectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { getStore } from '#/core/state/storeHolder';
import { getUserHasConsentedLocal } from '#/features/account/creditLimit/consent/consentRecord';
import { getIsGuestModeActive } from '#/features/comingIn/auth/selectors';
import { isEligibleForGiftCardAndNotEnrolled } from '#/features/rewards/loyalty/selectors';
import { recordError } from '#/platform/measuring/crashLog';
import type { StoreFacts } from './storeFacts';

type LogParams = { currentScreen?: string };

/** The sheet runs `doAfterClosing` only once the consumer has consented. */
const forceCreditConsentBeforeViewingStore = (
  required: boolean,
  store: StoreFacts,
  doAfterClosing: () => void,
  logParams?: LogParams,
): void => {
  if (!required) {
    doAfterClosing();
    return;
  }
  NavigationService.navigate('creditCheckShopTileBottomSheet', {
    channel: store.isSingleUseCardStore ? 'MOBILE_SUP_STORE_CLICK' : 'MOBILE_SHOP',
    doAfterClosing,
    logParams: { triggerContext: 'Credit check shop tile pressed', ...logParams },
  });
};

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
export const askBeforeOpening = (
  store: StoreFacts,
  open: () => void,
  logParams: LogParams,
): void => {
  const merchantId = Number(store.merchantId ?? 0);
  if (isEligibleForGiftCardAndNotEnrolled(merchantId)(getStore().getState())) {
    trackAndOpenGiftCardEnrollmentModal(open, logParams);
  } else {
    passCreditCheck(store, open, logParams);
  }
};
