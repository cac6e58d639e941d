/*
 * Merges the route maps of the features into one object and hands it to the navigation code in two
 * ways. At run time setRouteTable receives the object as soon as this module is evaluated. At
 * compile time its type is merged into the Routes interface of routeParams. The navigation folder
 * can therefore work with the names without importing the features. A new feature needs its import
 * and its spread line here, and both the table and the types follow from that. Route names must be
 * unique across features, because a later spread silently replaces an earlier entry of the same
 * name.
 */
import { addressRoutes } from '../address/routes';
import { adsRoutes } from '../ads/routes';
import { alignPayDayRoutes } from '../alignPayDay/routes';
import { applePayRoutes } from '../applePay/routes';
import { bankAccountsRoutes } from '../bankAccounts/routes';
import { carbonOffsetRoutes } from '../carbonOffset/routes';
import { cardsRoutes } from '../cards/routes';
import { cashbackRoutes } from '../cashback/routes';
import { consumerRoutes } from '../consumer/routes';
import { contentRoutes } from '../content/routes';
import { creditLimitRoutes } from '../creditLimit/routes';
import { developerMenusRoutes } from '../developerMenus/routes';
import { favoritesRoutes } from '../favorites/routes';
import { feedRoutes } from '../feed/routes';
import { ghostCardRoutes } from '../ghostCard/routes';
import { helpCentreRoutes } from '../helpCentre/routes';
import { idCheckRoutes } from '../idCheck/routes';
import { idvRoutes } from '../idv/routes';
import { inAppBrowserRoutes } from '../inAppBrowser/routes';
import { inboxRoutes } from '../inbox/routes';
import { legalRoutes } from '../legal/routes';
import { locationsRoutes } from '../locations/routes';
import { loginRoutes } from '../login/routes';
import { loyaltyRoutes } from '../loyalty/routes';
import { lumoraCardRoutes } from '../lumoraCard/routes';
import { membershipRoutes } from '../membership/routes';
import { myLumoraRoutes } from '../myLumora/routes';
import { setRouteTable } from '../navigation/routeTable';
import { offersRoutes } from '../offers/routes';
import { onboardingRoutes } from '../onboarding/routes';
import { orderReturnRoutes } from '../orderReturn/routes';
import { orderDetailRoutes } from '../orders/detail/routes';
import { orderListRoutes } from '../orders/list/routes';
import { orderPaymentRoutes } from '../orders/payment/routes';
import { orderRescheduleRoutes } from '../orders/reschedule/routes';
import { orderScheduleRoutes } from '../orders/schedule/routes';
import { passwordResetRoutes } from '../passwordReset/routes';
import { paymentMethodsRoutes } from '../paymentMethods/routes';
import { preApprovalRoutes } from '../preApprovals/routes';
import { profileRoutes } from '../profile/routes';
import { promoWalletRoutes } from '../promoWallet/routes';
import { purchaseAgreementRoutes } from '../purchaseAgreement/routes';
import { recurringPaymentsRoutes } from '../recurringPayments/routes';
import { referralRoutes } from '../referral/routes';
import { refundsRoutes } from '../refunds/routes';
import { registerRoutes } from '../register/routes';
import { reportProblemRoutes } from '../reportProblem/routes';
import { searchRoutes } from '../search/routes';
import { shipmentTrackingRoutes } from '../shipmentTracking/routes';
import { storefrontsRoutes } from '../storefronts/routes';
import { storesRoutes } from '../stores/routes';

/** Every screen of the app, whichever stack has it. One line a feature. */
export const routes = {
  ...addressRoutes,
  ...adsRoutes,
  ...alignPayDayRoutes,
  ...applePayRoutes,
  ...bankAccountsRoutes,
  ...carbonOffsetRoutes,
  ...cardsRoutes,
  ...cashbackRoutes,
  ...consumerRoutes,
  ...contentRoutes,
  ...creditLimitRoutes,
  ...developerMenusRoutes,
  ...favoritesRoutes,
  ...feedRoutes,
  ...ghostCardRoutes,
  ...helpCentreRoutes,
  ...idCheckRoutes,
  ...idvRoutes,
  ...inAppBrowserRoutes,
  ...inboxRoutes,
  ...legalRoutes,
  ...locationsRoutes,
  ...loginRoutes,
  ...loyaltyRoutes,
  ...lumoraCardRoutes,
  ...preApprovalRoutes,
  ...membershipRoutes,
  ...myLumoraRoutes,
  ...onboardingRoutes,
  ...orderReturnRoutes,
  ...orderDetailRoutes,
  ...orderListRoutes,
  ...orderPaymentRoutes,
  ...orderRescheduleRoutes,
  ...orderScheduleRoutes,
  ...passwordResetRoutes,
  ...paymentMethodsRoutes,
  ...profileRoutes,
  ...promoWalletRoutes,
  ...purchaseAgreementRoutes,
  ...recurringPaymentsRoutes,
  ...referralRoutes,
  ...refundsRoutes,
  ...registerRoutes,
  ...reportProblemRoutes,
  ...searchRoutes,
  ...shipmentTrackingRoutes,
  ...offersRoutes,
  ...storefrontsRoutes,
  ...storesRoutes,
};

/**
 * An interface can extend a named object type but not a typeof expression, so the type of the
 * merged object gets a name first.
 */
type Listed = typeof routes;

/**
 * Declaration merging: this adds to the Routes interface that routeParams already declares. The
 * path has to resolve to that very module, or the names would not reach the types built on Routes.
 */
declare module '../navigation/routeParams' {
  // The body stays empty because the members come from Listed. A route added to a feature's map
  // appears here without an edit, and one removed there disappears from the types too.
  interface Routes extends Listed {}
}

// Runs once, as a side effect of the first import. Code that reads the route table has to run
// after this module was loaded, and an import of types alone would not load it.
setRouteTable(routes);
