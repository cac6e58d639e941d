import { analyticsActions } from '#/core/analytics/actions';
import {
  getAchAddBankEnabled,
  getCardLinkedOffersEnabled,
  getInboxNotificationsEnabled,
  getPromoWalletEnabled,
} from '#/core/featureFlags/selectors';
import type { AppAction } from '#/core/state/actions';
import type { RootState } from '#/core/state/types';
import { fetchConsumerPromoWallet } from '#/features/account/consumer/actions';
import { FETCH_INBOX_UNREAD_COUNT } from '#/features/account/inbox/actions';
import { shouldShowInStoreSoftNotification } from '#/features/inStore/lumoraCard/actions';
import {
  GET_APPLE_PAY_PAYMENT_ROUTING_REQUEST,
  updateApplePayAvailability,
} from '#/features/paying/applePay/actions';
import { getApplePayMerchantIdentifier } from '#/features/paying/applePay/selectors';
import {
  getBankAccountEligibility,
  getBankAccountsSavedAction,
} from '#/features/paying/bankAccounts/actions';
import { getOrphanedRefunds } from '#/features/paying/refunds/actions';
import { getConsumerTindlePayment } from '#/features/paying/tindlePay/actions';
import { preloadCashback } from '#/features/rewards/cashback/actions';
import { getGiftCards, getLoyaltyStatus } from '#/features/rewards/loyalty/actions';
import {
  getLoyaltyProgramV2Enabled,
  getLoyaltyV2GiftsCardsEnabled,
} from '#/features/rewards/loyalty/selectors';
import { checkActivePromotions } from '#/features/rewards/promoEvents/actions';
import { deviceActions } from '#/features/service/device/actions';
import { PRELOAD_STORES } from '#/features/shopping/stores/actions';

export interface FeatureLoad {
  isDue?: (state: RootState) => boolean;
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
