import { combineReducers, type Reducer } from 'redux';

import { address } from '../address/reducer';
import { adEvents } from '../ads/reducer';
import { alignPayDayReducer } from '../alignPayDay/reducer';
import { analytics } from '../analytics/reducer';
import { applePay } from '../applePay/reducer';
import { forceUpgradeReducer } from '../appVersionCheck/reducer';
import { SIGN_OUT_FAILURE, SIGN_OUT_SUCCESS } from '../auth/actions';
import { auth } from '../auth/reducer';
import { bankAccount } from '../bankAccounts/reducer';
import { biometricsDebuggingReducer } from '../biometrics/debuggingReducer';
import { BIOMETRICS_NAMESPACE, DEBUGGING_BIOMETRICS_NAMESPACE } from '../biometrics/namespaces';
import { biometricsReducer } from '../biometrics/reducer';
import { carbonOffsetReducer } from '../carbonOffset/reducer';
import { cards } from '../cards/reducer';
import { cashback } from '../cashback/reducer';
import { linkedAccountsReducer } from '../consumer/flyer/reducer';
import { consumer } from '../consumer/reducer';
import { creditLimitsReducer } from '../creditLimit/reducer';
import { device } from '../device/reducer';
import { favoritesReducer } from '../favorites/reducer';
import { featureFlagsReducer } from '../featureFlags/reducer';
import { feed } from '../feed/reducer';
import { idCheck } from '../idCheck/reducer';
import { inboxNotifications } from '../inbox/reducer';
import { launch } from '../launch/reducer';
import { links } from '../links/reducer';
import { locationsReducer } from '../locations/reducer';
import { loyaltyReducer } from '../loyalty/reducer';
import { sweepstakes } from '../loyalty/sweepstakes/reducer';
import { lumoraCard } from '../lumoraCard/reducer';
import { membershipReducer } from '../membership/reducer';
import { navigation } from '../navigation/reducer';
import { notificationReducer } from '../notices/reducer';
import { offersReducer } from '../offers/reducer';
import { orderReturn } from '../orderReturn/reducer';
import { orders } from '../orders/reducer';
import { passwordReset } from '../passwordReset/reducer';
import { preApprovals } from '../preApprovals/reducer';
import { productsReducer } from '../products/reducer';
import { promoEvents } from '../promoEvents/reducer';
import { promoVerifyReducer } from '../promoWallet/reducer';
import { purchaseAgreementsReducer } from '../purchaseAgreement/reducer';
import { recurringPaymentsReducers } from '../recurringPayments/reducer';
import { referralReducer } from '../referral/reducer';
import { refunds } from '../refunds/reducer';
import { register } from '../register/reducer';
import { reportProblem } from '../reportProblem/reducer';
import { searchReducer } from '../search/reducer';
import { snackBarReducer } from '../sharedComponents/snackBar/reducer';
import { toast } from '../sharedComponents/toast/reducer';
import { paylaterProperties } from '../smsAvailability/reducer';
import { action, type ActionType, type AppAction, NO_ACTION } from '../state/actions';
import { loading } from '../state/loading/reducer';
import { REQUEST_STATUS_NAMESPACE, requestStatusReducer } from '../state/requestStatus/reducer';
import { storefrontsReducer } from '../storefronts/reducer';
import { categories } from '../stores/categories/reducer';
import { storeReducer } from '../stores/reducer';
import { tindlePay } from '../tindlePay/reducer';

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

declare module '../state/types' {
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
    isDeviceContactlessCompatible: state.device.isDeviceContactlessCompatible,
    isAndroidDeviceContactlessEnabled: state.device.isAndroidDeviceContactlessEnabled,
  },
});

export const rootReducer = (state: State | undefined, dispatched: AppAction): State =>
  combined(
    state && SIGN_OUT_OUTCOMES.includes(dispatched.type) ? afterSignOut(state) : state,
    dispatched,
  );
