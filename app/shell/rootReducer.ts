import { combineReducers, type Reducer } from 'redux';

import { analytics } from '#/core/analytics/reducer';
import { featureFlagsReducer } from '#/core/featureFlags/reducer';
import { navigation } from '#/core/navigation/reducer';
import { snackBarReducer } from '#/core/sharedComponents/snackBar/reducer';
import { toast } from '#/core/sharedComponents/toast/reducer';
import { action, type ActionType, type AppAction, NO_ACTION } from '#/core/state/actions';
import { loading } from '#/core/state/loading/reducer';
import { REQUEST_STATUS_NAMESPACE, requestStatusReducer } from '#/core/state/requestStatus/reducer';
import { address } from '#/features/account/address/reducer';
import { linkedAccountsReducer } from '#/features/account/consumer/flyer/reducer';
import { consumer } from '#/features/account/consumer/reducer';
import { creditLimitsReducer } from '#/features/account/creditLimit/reducer';
import { inboxNotifications } from '#/features/account/inbox/reducer';
import { notificationReducer } from '#/features/account/notices/reducer';
import { SIGN_OUT_FAILURE, SIGN_OUT_SUCCESS } from '#/features/comingIn/auth/actions';
import { auth } from '#/features/comingIn/auth/reducer';
import { biometricsDebuggingReducer } from '#/features/comingIn/biometrics/debuggingReducer';
import {
  BIOMETRICS_NAMESPACE,
  DEBUGGING_BIOMETRICS_NAMESPACE,
} from '#/features/comingIn/biometrics/namespaces';
import { biometricsReducer } from '#/features/comingIn/biometrics/reducer';
import { idCheck } from '#/features/comingIn/idCheck/reducer';
import { launch } from '#/features/comingIn/launch/reducer';
import { passwordReset } from '#/features/comingIn/passwordReset/reducer';
import { register } from '#/features/comingIn/register/reducer';
import { paylaterProperties } from '#/features/comingIn/smsAvailability/reducer';
import { locationsReducer } from '#/features/inStore/locations/reducer';
import { lumoraCard } from '#/features/inStore/lumoraCard/reducer';
import { preApprovals } from '#/features/inStore/preApprovals/reducer';
import { alignPayDayReducer } from '#/features/paying/alignPayDay/reducer';
import { applePay } from '#/features/paying/applePay/reducer';
import { bankAccount } from '#/features/paying/bankAccounts/reducer';
import { cards } from '#/features/paying/cards/reducer';
import { orderReturn } from '#/features/paying/orderReturn/reducer';
import { orders } from '#/features/paying/orders/reducer';
import { purchaseAgreementsReducer } from '#/features/paying/purchaseAgreement/reducer';
import { recurringPaymentsReducers } from '#/features/paying/recurringPayments/reducer';
import { refunds } from '#/features/paying/refunds/reducer';
import { reportProblem } from '#/features/paying/reportProblem/reducer';
import { tindlePay } from '#/features/paying/tindlePay/reducer';
import { carbonOffsetReducer } from '#/features/rewards/carbonOffset/reducer';
import { cashback } from '#/features/rewards/cashback/reducer';
import { loyaltyReducer } from '#/features/rewards/loyalty/reducer';
import { sweepstakes } from '#/features/rewards/loyalty/sweepstakes/reducer';
import { membershipReducer } from '#/features/rewards/membership/reducer';
import { promoEvents } from '#/features/rewards/promoEvents/reducer';
import { promoVerifyReducer } from '#/features/rewards/promoWallet/reducer';
import { referralReducer } from '#/features/rewards/referral/reducer';
import { forceUpgradeReducer } from '#/features/service/appVersionCheck/reducer';
import { device } from '#/features/service/device/reducer';
import { links } from '#/features/service/links/reducer';
import { adEvents } from '#/features/shopping/ads/reducer';
import { favoritesReducer } from '#/features/shopping/favorites/reducer';
import { feed } from '#/features/shopping/feed/reducer';
import { offersReducer } from '#/features/shopping/offers/reducer';
import { productsReducer } from '#/features/shopping/products/reducer';
import { searchReducer } from '#/features/shopping/search/reducer';
import { storefrontsReducer } from '#/features/shopping/storefronts/reducer';
import { categories } from '#/features/shopping/stores/categories/reducer';
import { storeReducer } from '#/features/shopping/stores/reducer';

/** One line a slice, in the order in which the slices see each action. */
const reducers = {
  launch,
  auth,
  register,
  analytics,
  cards,
  applePay,
  tindlePay,
  consumer,
  linkedAccounts: linkedAccountsReducer,
  alignPayDay: alignPayDayReducer,
  order: orders,
  refunds,
  reportProblem,
  orderReturn,
  purchaseAgreement: purchaseAgreementsReducer,
  recurringPayments: recurringPaymentsReducers,
  address,
  products: productsReducer,
  search: searchReducer,
  adEvents,
  inbox: inboxNotifications,
  device,
  passwordReset,
  idCheck,
  lumoraCard,
  membership: membershipReducer,
  featureFlags: featureFlagsReducer,
  loading,
  toast,
  snackBar: snackBarReducer,
  [REQUEST_STATUS_NAMESPACE]: requestStatusReducer,
  [BIOMETRICS_NAMESPACE]: biometricsReducer,
  [DEBUGGING_BIOMETRICS_NAMESPACE]: biometricsDebuggingReducer,
  paylaterProperties,
  preApprovals,
  creditLimit: creditLimitsReducer,
  favorites: favoritesReducer,
  carbonOffset: carbonOffsetReducer,
  promoVerify: promoVerifyReducer,
  promoEvents,
  referral: referralReducer,
  cashback,
  bankAccount,
  notification: notificationReducer,
  forceUpgrade: forceUpgradeReducer,
  navigation,
  links,
  offers: offersReducer,
  store: storeReducer,
  categories,
  locations: locationsReducer,
  feed,
  loyalty: loyaltyReducer,
  sweepstakes,
  storefronts: storefrontsReducer,
};

type State = { [Slice in keyof typeof reducers]: ReturnType<(typeof reducers)[Slice]> };

// Its own type allows a partial state only where every slice takes any action.
const combined = combineReducers(reducers) as Reducer<State, AppAction, Partial<State>>;

declare module '#/core/state/types' {
  interface RootState extends State {}
}

const SIGN_OUT_OUTCOMES: ActionType[] = [SIGN_OUT_SUCCESS, SIGN_OUT_FAILURE];
const START = action(NO_ACTION);

/** What a sign-out leaves behind. Every other slice starts anew. */
const afterSignOut = (state: State): Partial<State> => ({
  launch: { ...launch(undefined, START), errorMessage: state.launch.errorMessage },
  auth: {
    ...auth(undefined, START),
    pinCodeEnabledFor: state.auth.pinCodeEnabledFor,
    deviceLoginFailed: state.auth.deviceLoginFailed,
  },
  device: {
    ...device(undefined, START),
    // The phone tells of its connection only when that changes.
    connection: state.device.connection,
    isDeviceContactlessCompatible: state.device.isDeviceContactlessCompatible,
    isAndroidDeviceContactlessEnabled: state.device.isAndroidDeviceContactlessEnabled,
  },
});

export const rootReducer = (state: State | undefined, dispatched: AppAction): State =>
  combined(
    state && SIGN_OUT_OUTCOMES.includes(dispatched.type) ? afterSignOut(state) : state,
    dispatched,
  );
