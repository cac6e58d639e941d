import { analyticsActions } from '../analytics/actions';
import { isWorldPayFeatureEnabled } from '../applePay/selectors';
import { settings } from '../config/settings';
import { fetchConsumerPromoWallet } from '../consumer/actions';
import { deviceActions } from '../device/actions';
import {
  getAchAddBankEnabled,
  getCardLinkedOffersEnabled,
  getInboxNotificationsEnabled,
  getPromoWalletEnabled,
} from '../featureFlags/selectors';
import { FETCH_INBOX_UNREAD_COUNT } from '../inbox/actions';
import { getLoyaltyProgramV2Enabled, getLoyaltyV2GiftsCardsEnabled } from '../loyalty/selectors';
import type { AnyAction, RootState } from '../state/types';

export interface FeatureLoad {
  /** Its name among the features to come, as long as it is one. */
  feature: string;
  isDue?: (state: RootState) => boolean;
  action: (state: RootState, onRegister?: boolean) => AnyAction;
}

/** What the features load while the first prompt or the tabs are already on show, in this order. */
export const featureLoads: FeatureLoad[] = [
  {
    feature: 'store',
    action: (_state, onRegister) => ({ type: 'store/PRELOAD_STORES', data: { onRegister } }),
  },
  {
    feature: 'inbox',
    isDue: getInboxNotificationsEnabled,
    action: () => ({ type: FETCH_INBOX_UNREAD_COUNT }),
  },
  { feature: 'orders', action: () => ({ type: 'GET_ORPHANED_REFUNDS_REQUEST' }) },
  {
    feature: 'analytics',
    action: (_state, onRegister) => ({
      type: onRegister
        ? analyticsActions.PRELOAD_USER_REGISTRATION_ANALYTICS
        : analyticsActions.POST_AUTH_USER_LOGIN_ANALYTICS,
    }),
  },
  { feature: 'paymentMethods', action: () => ({ type: 'UPDATE_APPLE_PAY_AVAILABILITY' }) },
  {
    feature: 'analytics',
    action: (_state, onRegister) => ({
      type: analyticsActions.PRELOAD_PROFILE_ANALYTICS,
      onRegister,
    }),
  },
  {
    feature: 'paymentMethods',
    action: state => ({
      type: 'GET_APPLE_PAY_PAYMENT_ROUTING_REQUEST',
      merchantIdentifier: isWorldPayFeatureEnabled(state)
        ? settings.applePayWorldPayMerchantId
        : settings.applePayStripeMerchantId,
    }),
  },
  { feature: 'promoEvents', action: () => ({ type: 'promoEvents/CHECK_ACTIVE_PROMOTIONS' }) },
  { feature: 'device', action: () => ({ type: deviceActions.GET_ACCESSIBILITY_STATUS }) },
  {
    feature: 'loyalty',
    isDue: getLoyaltyProgramV2Enabled,
    action: () => ({ type: 'loyalty/GET_LOYALTY_STATUS_REQUEST' }),
  },
  {
    feature: 'loyalty',
    isDue: getLoyaltyV2GiftsCardsEnabled,
    action: () => ({ type: 'loyalty/GET_GIFT_CARDS_REQUEST' }),
  },
  { feature: 'lumoraCard', action: () => ({ type: 'SHOULD_SHOW_INSTORE_SOFT_NOTIFICATION' }) },
  {
    feature: 'cashback',
    isDue: getCardLinkedOffersEnabled,
    action: () => ({ type: 'cashback/PRELOAD_CASHBACK' }),
  },
  { feature: 'consumer', isDue: getPromoWalletEnabled, action: fetchConsumerPromoWallet },
  { feature: 'paymentMethods', action: () => ({ type: 'GET_CONSUMER_TINDLE_PAYMENT_REQUEST' }) },
  {
    feature: 'analytics',
    action: () => ({ type: analyticsActions.POST_PAID_CHANNEL_EVENT_REQUEST }),
  },
  {
    feature: 'bankAccounts',
    isDue: getAchAddBankEnabled,
    action: () => ({ type: 'GET_BANK_ACCOUNTS_SAVED_REQUEST' }),
  },
  {
    feature: 'bankAccounts',
    isDue: getAchAddBankEnabled,
    action: () => ({ type: 'GET_BANK_ACCOUNT_ELIGIBILITY_REQUEST' }),
  },
];
