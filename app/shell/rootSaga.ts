import { errorRoot } from '#/core/errors/sagas';
import requestRoot from '#/core/requests/sagas';
import { snackBarRootSaga } from '#/core/sharedComponents/snackBar/sagas';
import { toastRootSaga } from '#/core/sharedComponents/toast/sagas';
import { APP_DID_MOUNT } from '#/core/state/appDidMount';
import { openSwitchboard, spawn, take } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { addressRoot } from '#/features/account/address/sagas';
import { linkedAccountsRoot } from '#/features/account/consumer/flyer/sagas';
import { consumerRoot } from '#/features/account/consumer/sagas';
import { creditLimitRoot } from '#/features/account/creditLimit/sagas';
import { inboxRoot } from '#/features/account/inbox/sagas';
import { authRoot } from '#/features/comingIn/auth/sagas';
import { biometricsSagas } from '#/features/comingIn/biometrics/sagas';
import { idCheckRoot } from '#/features/comingIn/idCheck/sagas';
import { idvRoot } from '#/features/comingIn/idv/sagas';
import { onboardingSagas } from '#/features/comingIn/onboarding/sagas';
import { passwordResetRoot } from '#/features/comingIn/passwordReset/sagas';
import { registerRoot } from '#/features/comingIn/register/sagas';
import { paylaterPropertiesRoot } from '#/features/comingIn/smsAvailability/sagas';
import { locationsRoot } from '#/features/inStore/locations/sagas';
import { lumoraCardRoot } from '#/features/inStore/lumoraCard/sagas';
import { preApprovalRoot } from '#/features/inStore/preApprovals/sagas';
import { alignPayDayRoot } from '#/features/paying/alignPayDay/sagas';
import { applePayRoot } from '#/features/paying/applePay/sagas';
import { bankAccountRoot } from '#/features/paying/bankAccounts/sagas';
import { lumoraCardRoot as paymentNavigationRoot } from '#/features/paying/cards/paymentNavigation/sagas';
import { cardsRoot } from '#/features/paying/cards/sagas';
import { orderReturnRoot } from '#/features/paying/orderReturn/sagas';
import { ordersRoot } from '#/features/paying/orders/sagas';
import { paymentMethodsRoot } from '#/features/paying/paymentMethods/sagas';
import { purchaseAgreementsRoot } from '#/features/paying/purchaseAgreement/sagas';
import { recurringPaymentsRoot } from '#/features/paying/recurringPayments/sagas';
import { refundsRoot } from '#/features/paying/refunds/sagas';
import { reportProblemRoot } from '#/features/paying/reportProblem/sagas';
import { tindlePayRoot } from '#/features/paying/tindlePay/sagas';
import { carbonOffsetRoot } from '#/features/rewards/carbonOffset/sagas';
import { cashbackRoot } from '#/features/rewards/cashback/sagas';
import { loyaltyRoot } from '#/features/rewards/loyalty/sagas';
import { sweepstakesRoot } from '#/features/rewards/loyalty/sweepstakes/sagas';
import { membershipRoot } from '#/features/rewards/membership/sagas';
import { promoEventsRoot } from '#/features/rewards/promoEvents/sagas';
import { promoVerifyRoot } from '#/features/rewards/promoWallet/sagas';
import { referralRoot } from '#/features/rewards/referral/sagas';
import { appVersionCheckSagas } from '#/features/service/appVersionCheck/sagas';
import { deviceRoot } from '#/features/service/device/sagas';
import { zendeskRoot } from '#/features/service/helpCentre/sagas';
import { deepLinkingRoot } from '#/features/service/links/sagas';
import { branchSagas } from '#/features/service/links/sources/attributionLinks';
import { dynamicLinksSagas } from '#/features/service/links/sources/dynamicLinks';
import { iterableSagas } from '#/features/service/links/sources/marketingAndSystem';
import { AdEventsRoot } from '#/features/shopping/ads/sagas';
import { favoritesRootSaga } from '#/features/shopping/favorites/sagas';
import { feedRoot } from '#/features/shopping/feed/sagas';
import { offersRoot } from '#/features/shopping/offers/sagas';
import { productsRoot } from '#/features/shopping/products/sagas';
import { searchRoot } from '#/features/shopping/search/sagas';
import { ghostCardRoot } from '#/features/shopping/singleUseCard/sagas';
import { storefrontsRoot } from '#/features/shopping/storefronts/sagas';
import { categoriesRoot } from '#/features/shopping/stores/categories/sagas';
import { storesRoot } from '#/features/shopping/stores/sagas';
import { postLoginRoot } from './postLogin/sagas';
import { analyticsRoot } from './tracking/sagas';
import { amplitudeRoot } from './tracking/userProperties';

/** One line a feature. Each starts listening before the next one starts, so the order matters. None can end another. */
const roots: (() => Saga<unknown>)[] = [
  postLoginRoot,
  registerRoot,
  authRoot,
  biometricsSagas,
  appVersionCheckSagas,
  requestRoot,
  cardsRoot,
  paymentMethodsRoot,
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
  deviceRoot,
  inboxRoot,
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
  yield* openSwitchboard();
  for (const root of roots) yield* spawn(root);
}
