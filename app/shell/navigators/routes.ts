import { setRouteTable } from '#/core/navigation/routeTable';
import { addressRoutes } from '#/features/account/address/routes';
import { consumerRoutes } from '#/features/account/consumer/routes';
import { creditLimitRoutes } from '#/features/account/creditLimit/routes';
import { inboxRoutes } from '#/features/account/inbox/routes';
import { legalRoutes } from '#/features/account/legal/routes';
import { myLumoraRoutes } from '#/features/account/myLumora/routes';
import { profileRoutes } from '#/features/account/profile/routes';
import { idCheckRoutes } from '#/features/comingIn/idCheck/routes';
import { idvRoutes } from '#/features/comingIn/idv/routes';
import { loginRoutes } from '#/features/comingIn/login/routes';
import { onboardingRoutes } from '#/features/comingIn/onboarding/routes';
import { passwordResetRoutes } from '#/features/comingIn/passwordReset/routes';
import { registerRoutes } from '#/features/comingIn/register/routes';
import { locationsRoutes } from '#/features/inStore/locations/routes';
import { lumoraCardRoutes } from '#/features/inStore/lumoraCard/routes';
import { preApprovalRoutes } from '#/features/inStore/preApprovals/routes';
import { alignPayDayRoutes } from '#/features/paying/alignPayDay/routes';
import { applePayRoutes } from '#/features/paying/applePay/routes';
import { bankAccountsRoutes } from '#/features/paying/bankAccounts/routes';
import { cardsRoutes } from '#/features/paying/cards/routes';
import { orderReturnRoutes } from '#/features/paying/orderReturn/routes';
import { orderDetailRoutes } from '#/features/paying/orders/detail/routes';
import { orderListRoutes } from '#/features/paying/orders/list/routes';
import { orderPaymentRoutes } from '#/features/paying/orders/payment/routes';
import { orderRescheduleRoutes } from '#/features/paying/orders/reschedule/routes';
import { orderScheduleRoutes } from '#/features/paying/orders/schedule/routes';
import { paymentMethodsRoutes } from '#/features/paying/paymentMethods/routes';
import { purchaseAgreementRoutes } from '#/features/paying/purchaseAgreement/routes';
import { recurringPaymentsRoutes } from '#/features/paying/recurringPayments/routes';
import { refundsRoutes } from '#/features/paying/refunds/routes';
import { reportProblemRoutes } from '#/features/paying/reportProblem/routes';
import { carbonOffsetRoutes } from '#/features/rewards/carbonOffset/routes';
import { cashbackRoutes } from '#/features/rewards/cashback/routes';
import { loyaltyRoutes } from '#/features/rewards/loyalty/routes';
import { membershipRoutes } from '#/features/rewards/membership/routes';
import { promoWalletRoutes } from '#/features/rewards/promoWallet/routes';
import { referralRoutes } from '#/features/rewards/referral/routes';
import { developerMenusRoutes } from '#/features/service/developerMenus/routes';
import { helpCentreRoutes } from '#/features/service/helpCentre/routes';
import { adsRoutes } from '#/features/shopping/ads/routes';
import { contentRoutes } from '#/features/shopping/content/routes';
import { favoritesRoutes } from '#/features/shopping/favorites/routes';
import { feedRoutes } from '#/features/shopping/feed/routes';
import { inAppBrowserRoutes } from '#/features/shopping/inAppBrowser/routes';
import { offersRoutes } from '#/features/shopping/offers/routes';
import { searchRoutes } from '#/features/shopping/search/routes';
import { shipmentTrackingRoutes } from '#/features/shopping/shipmentTracking/routes';
import { ghostCardRoutes } from '#/features/shopping/singleUseCard/routes';
import { storefrontsRoutes } from '#/features/shopping/storefronts/routes';
import { storesRoutes } from '#/features/shopping/stores/routes';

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

type Listed = typeof routes;

declare module '#/core/navigation/routeParams' {
  interface Routes extends Listed {}
}

setRouteTable(routes);
