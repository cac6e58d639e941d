/*
 * Lists, as data, the actions that features send after a login. The preload walks the list from
 * top to bottom, asks isDue where there is one, builds the action from the current state and puts
 * it. It does not wait for an answer between entries, so no entry can count on the result of the
 * one before it.
 */
import { analyticsActions } from '../analytics/actions';
import {
  GET_APPLE_PAY_PAYMENT_ROUTING_REQUEST,
  updateApplePayAvailability,
} from '../applePay/actions';
import { getApplePayMerchantIdentifier } from '../applePay/selectors';
import { getBankAccountEligibility, getBankAccountsSavedAction } from '../bankAccounts/actions';
import { preloadCashback } from '../cashback/actions';
import { fetchConsumerPromoWallet } from '../consumer/actions';
import { deviceActions } from '../device/actions';
import {
  getAchAddBankEnabled,
  getCardLinkedOffersEnabled,
  getInboxNotificationsEnabled,
  getPromoWalletEnabled,
} from '../featureFlags/selectors';
import { FETCH_INBOX_UNREAD_COUNT } from '../inbox/actions';
import { getGiftCards, getLoyaltyStatus } from '../loyalty/actions';
import { getLoyaltyProgramV2Enabled, getLoyaltyV2GiftsCardsEnabled } from '../loyalty/selectors';
import { shouldShowInStoreSoftNotification } from '../lumoraCard/actions';
import { checkActivePromotions } from '../promoEvents/actions';
import { getOrphanedRefunds } from '../refunds/actions';
import type { AppAction } from '../state/actions';
import type { RootState } from '../state/types';
import { PRELOAD_STORES } from '../stores/actions';
import { getConsumerTindlePayment } from '../tindlePay/actions';

export interface FeatureLoad {
  /**
   * Left out when the entry has no condition of its own. The bank account entries share one flag,
   * so they are sent or skipped together.
   */
  isDue?: (state: RootState) => boolean;
  /**
   * Called with the state and onRegister, which is undefined when the preload was started without
   * it. A creator listed directly receives these same two arguments, so it has to be one that can
   * take or ignore them.
   */
  action: (state: RootState, onRegister?: boolean) => AppAction;
}

/** What the features load while the first prompt or the tabs are already on show, in this order. */
export const featureLoads: FeatureLoad[] = [
  {
    action: (_state, onRegister) => ({ type: PRELOAD_STORES, data: { onRegister } }),
  },
  {
    isDue: getInboxNotificationsEnabled,
    action: () => ({ type: FETCH_INBOX_UNREAD_COUNT }),
  },
  { action: getOrphanedRefunds },
  {
    // A missing onRegister counts as a login: only a truthy value selects the registration event.
    action: (_state, onRegister) => ({
      type: onRegister
        ? analyticsActions.PRELOAD_USER_REGISTRATION_ANALYTICS
        : analyticsActions.POST_AUTH_USER_LOGIN_ANALYTICS,
    }),
  },
  { action: updateApplePayAvailability },
  {
    action: (_state, onRegister) => ({
      type: analyticsActions.PRELOAD_PROFILE_ANALYTICS,
      onRegister,
    }),
  },
  {
    // The merchant identifier is read when the entry's turn comes, not when the list is built at
    // import.
    action: state => ({
      type: GET_APPLE_PAY_PAYMENT_ROUTING_REQUEST,
      merchantIdentifier: getApplePayMerchantIdentifier(state),
    }),
  },
  { action: checkActivePromotions },
  { action: () => ({ type: deviceActions.GET_ACCESSIBILITY_STATUS }) },
  {
    isDue: getLoyaltyProgramV2Enabled,
    action: getLoyaltyStatus,
  },
  {
    isDue: getLoyaltyV2GiftsCardsEnabled,
    // The wrapper is needed to pass true; listed directly, getGiftCards would get the state as its
    // first argument.
    action: () => getGiftCards(true),
  },
  { action: shouldShowInStoreSoftNotification },
  {
    isDue: getCardLinkedOffersEnabled,
    action: preloadCashback,
  },
  { isDue: getPromoWalletEnabled, action: fetchConsumerPromoWallet },
  { action: getConsumerTindlePayment },
  {
    action: () => ({ type: analyticsActions.POST_PAID_CHANNEL_EVENT_REQUEST }),
  },
  {
    isDue: getAchAddBankEnabled,
    action: getBankAccountsSavedAction,
  },
  {
    isDue: getAchAddBankEnabled,
    action: getBankAccountEligibility,
  },
];
