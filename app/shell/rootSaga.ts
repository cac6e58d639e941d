import { addressRoot } from '../address/sagas';
import { AdEventsRoot } from '../ads/sagas';
import { alignPayDayRoot } from '../alignPayDay/sagas';
import { applePayRoot } from '../applePay/sagas';
import { appVersionCheckSagas } from '../appVersionCheck/sagas';
import { authRoot } from '../auth/sagas';
import { bankAccountRoot } from '../bankAccounts/sagas';
import { biometricsSagas } from '../biometrics/sagas';
import { carbonOffsetRoot } from '../carbonOffset/sagas';
import { lumoraCardRoot as paymentNavigationRoot } from '../cards/paymentNavigation/sagas';
import { cardsRoot } from '../cards/sagas';
import { cashbackRoot } from '../cashback/sagas';
import { linkedAccountsRoot } from '../consumer/flyer/sagas';
import { consumerRoot } from '../consumer/sagas';
import { creditLimitRoot } from '../creditLimit/sagas';
import { deviceRoot } from '../device/sagas';
import { errorRoot } from '../errors/sagas';
import { favoritesRootSaga } from '../favorites/sagas';
import { feedRoot } from '../feed/sagas';
import { ghostCardRoot } from '../ghostCard/sagas';
import { zendeskRoot } from '../helpCentre/sagas';
import { idCheckRoot } from '../idCheck/sagas';
import { idvRoot } from '../idv/sagas';
import { inboxRoot } from '../inbox/sagas';
import { deepLinkingRoot } from '../links/sagas';
import { branchSagas } from '../links/sources/attributionLinks';
import { dynamicLinksSagas } from '../links/sources/dynamicLinks';
import { iterableSagas } from '../links/sources/marketingLinks';
import { locationsRoot } from '../locations/sagas';
import { loyaltyRoot } from '../loyalty/sagas';
import { sweepstakesRoot } from '../loyalty/sweepstakes/sagas';
import { lumoraCardRoot } from '../lumoraCard/sagas';
import { membershipRoot } from '../membership/sagas';
import { offersRoot } from '../offers/sagas';
import { onboardingSagas } from '../onboarding/sagas';
import { orderReturnRoot } from '../orderReturn/sagas';
import { ordersRoot } from '../orders/sagas';
import { passwordResetRoot } from '../passwordReset/sagas';
import { postLoginRoot } from '../postLogin/sagas';
import { preApprovalRoot } from '../preApprovals/sagas';
import { productsRoot } from '../products/sagas';
import { promoEventsRoot } from '../promoEvents/sagas';
import { promoVerifyRoot } from '../promoWallet/sagas';
import { purchaseAgreementsRoot } from '../purchaseAgreement/sagas';
import { recurringPaymentsRoot } from '../recurringPayments/sagas';
import { referralRoot } from '../referral/sagas';
import { refundsRoot } from '../refunds/sagas';
import { registerRoot } from '../register/sagas';
import { reportProblemRoot } from '../reportProblem/sagas';
import requestRoot from '../requests/sagas';
import { searchRoot } from '../search/sagas';
import { snackBarRootSaga } from '../sharedComponents/snackBar/sagas';
import { toastRootSaga } from '../sharedComponents/toast/sagas';
import { paylaterPropertiesRoot } from '../smsAvailability/sagas';
import { APP_DID_MOUNT } from '../state/appDidMount';
import { spawn, take } from '../state/effects';
import type { Saga } from '../state/types';
import { storefrontsRoot } from '../storefronts/sagas';
import { categoriesRoot } from '../stores/categories/sagas';
import { storesRoot } from '../stores/sagas';
import { tindlePayRoot } from '../tindlePay/sagas';
import { analyticsRoot } from '../tracking/sagas';
import { amplitudeRoot } from '../tracking/userProperties';

/** One line a feature. Each starts listening before the next one starts, so the order matters. None can end another. */
const roots: (() => Saga<unknown>)[] = [
  postLoginRoot,
  registerRoot,
  authRoot,
  biometricsSagas,
  appVersionCheckSagas,
  requestRoot,
  cardsRoot,
  paymentNavigationRoot,
  applePayRoot,
  tindlePayRoot,
  consumerRoot,
  linkedAccountsRoot,
  addressRoot,
  productsRoot,
  searchRoot,
  ordersRoot,
  refundsRoot,
  reportProblemRoot,
  orderReturnRoot,
  purchaseAgreementsRoot,
  recurringPaymentsRoot,
  preApprovalRoot,
  inboxRoot,
  deviceRoot,
  passwordResetRoot,
  idCheckRoot,
  idvRoot,
  lumoraCardRoot,
  membershipRoot,
  errorRoot,
  zendeskRoot,
  amplitudeRoot,
  analyticsRoot,
  deepLinkingRoot,
  branchSagas,
  dynamicLinksSagas,
  iterableSagas,
  snackBarRootSaga,
  toastRootSaga,
  paylaterPropertiesRoot,
  creditLimitRoot,
  favoritesRootSaga,
  AdEventsRoot,
  bankAccountRoot,
  onboardingSagas,
  carbonOffsetRoot,
  promoVerifyRoot,
  promoEventsRoot,
  referralRoot,
  cashbackRoot,
  alignPayDayRoot,
  storesRoot,
  categoriesRoot,
  locationsRoot,
  feedRoot,
  offersRoot,
  ghostCardRoot,
  loyaltyRoot,
  sweepstakesRoot,
  storefrontsRoot,
];

export function* rootSaga(): Saga {
  yield* take(APP_DID_MOUNT);
  for (const root of roots) yield* spawn(root);
}
