/*
 * Holds the options of main routes that take a preset as it is or adjust it for one screen;
 * MainStack merges them with the grouped and flag-dependent ones. An entry is either a plain
 * object or a function that React Navigation calls with the screen's props. Function presets such
 * as headerCard and slideWithHeader must be called before they are spread, because spreading the
 * function itself adds no options. In a spread the later field wins, so adjustments follow the
 * preset. The satisfies check rejects names that are no main route, yet keeps the exact keys,
 * which lets MainStack prove that no route lacks options.
 */
import type { ParamListBase, RouteProp } from '@react-navigation/native';

import { getBackButton } from '../../navigation/backButtons';
import {
  alwaysAnimatedSheet,
  animatedSheet,
  fadeModal,
  headerCard,
  modal,
  noGesture,
  type RouteOptions,
  sheet,
  slide,
  slideWithHeader,
  termsTransitionSpec,
  timedSheet,
  transparentCard,
  whiteCard,
  withHeader,
} from '../../navigation/presets';
import type { MainRouteName } from '../../navigation/routeParams';
import { slideUpTransition } from '../../navigation/transitions';
import { backLabel } from './backLabel';

/** The label of the tab on show: screens over the tabs name it in their back button. */
const getTitle = ({ params }: RouteProp<ParamListBase>) => (params as { title?: string })?.title;

/**
 * A function, because the back button is made from the navigation object of the screen being
 * opened. headerLeft and cardStyle stand after the spread so that they replace whatever withHeader
 * sets for them. Both address screens share it, so a change here alters the search and the manual
 * form alike.
 */
const billingAddress: RouteOptions = props => ({
  ...withHeader(props),
  headerLeft: getBackButton(props.navigation),
  cardStyle: whiteCard,
});

/**
 * A transparent modal keeps the screen beneath it drawn, so the sheet appears over it. Turning the
 * gesture off stops a swipe from closing the sheet, but has no effect on Android's back button.
 * Fields that are not set here come from the stack's screenOptions, which is fadeModal.
 */
const creditCheck: RouteOptions = {
  headerShown: false,
  presentation: 'transparentModal',
  gestureEnabled: false,
};

/** How the main tree opens each screen. */
export const featureOptions = {
  // Login and biometrics
  appLoad: fadeModal,
  launch: fadeModal,
  // The title is read from the params of tabRoot itself, so it has to be put there and changes
  // when they do. With params of { title: 'Shop' }, the title is 'Shop'. With no params, or none
  // called title, getTitle gives undefined, and React Navigation then falls back to the route's
  // name, 'tabRoot'.
  tabRoot: ({ route }) => ({ title: getTitle(route) }),
  idCheckBiometricV2: fadeModal,
  idCheckBiometric: fadeModal,
  categoriesMenu: fadeModal,
  messagingBottomSheet: animatedSheet,
  pinCodeLogin: modal,
  biometricsCompatLoginScreen: fadeModal,
  biometricsBottomSheet: sheet,

  // Consumer addresses
  addCardAddressSearch: billingAddress,
  addCardAddressManual: billingAddress,

  // Orders and repayments
  paymentReschedulingHelpWebView: modal,
  customPaymentBottomSheet: sheet,

  // Order lists and detail
  ordersManagement: props => ({
    ...headerCard(props),
    ...backLabel('orders.ordersManagement.title'),
  }),
  orderOptionsBottomSheetNew: animatedSheet,
  orderOptionsBottomSheetNewV2: animatedSheet,
  PCLPaymentScheduleDetails: timedSheet,
  PBIPaymentScheduleDetails: timedSheet,
  selvoOrderBottomSheet: sheet,
  pushedOrderBottomSheet: sheet,
  orderAmountPendingBottomSheet: animatedSheet,

  // Payment methods
  learnApplePayModal: sheet,
  reportCardBottomSheet: alwaysAnimatedSheet,
  addCard3DSWebView: { ...modal, cardStyle: transparentCard },
  removePaymentMethodBottomSheet: sheet,
  removePaymentMethodFailureBottomSheet: sheet,
  removePaymentMethodFailureCardBottomSheet: sheet,
  preferredPaymentMethodBottomSheet: sheet,
  updateBankAccountBottomSheet: sheet,
  selectPaymentMethodBottomSheet: sheet,
  cardScan: withHeader,
  cardScanResult: fadeModal,

  // Disputes, returns and agreements
  purchaseAgreementOptionsBottomSheet: animatedSheet,
  purchaseAgreementInfoBottomSheet: sheet,
  cancelRecurringPaymentBottomSheet: sheet,

  // Registration and onboarding
  onboarding: fadeModal,
  registerAddressBottomSheet: sheet,
  registerSkipBottomSheet: alwaysAnimatedSheet,

  // Identity verification
  idCheckModal: fadeModal,
  idCheckVerifyAddress: fadeModal,
  auIdCheck: fadeModal,
  idCheckVerifyAccountWebView: modal,
  licenceHelpModal: fadeModal,
  medicareHelpModal: fadeModal,
  countrySearch: fadeModal,
  idCheckSkipBottomSheet: alwaysAnimatedSheet,
  controlledChangeBottomSheet: alwaysAnimatedSheet,

  // Profile, settings, legal and developer menus
  profile: props => ({ ...headerCard(props), ...backLabel('tabBar.profile') }),
  idCheckTermsModal: fadeModal,
  secretMenu: { headerShown: true, title: '' },
  customGPSLocation: { headerShown: true, title: 'Set your GPS location' },

  // Service card
  lumoraCardReturnOrderModal: modal,
  selectLocationsOnlyBottomSheet: sheet,

  // In-store shopping and pre-approval
  paymentCalculatorScreen: slideWithHeader,
  availableToSpendModal: modal,
  // React Navigation uses the previous screen's title as the back label when headerBackTitle is
  // undefined, but an empty string counts as set and leaves the label blank. It follows the spread
  // so that it wins over the preset.
  creditLimitDisclaimer: props => ({ ...slideWithHeader(props), headerBackTitle: '' }),
  storeLocationsModal: { ...slideUpTransition, ...noGesture },
  creditCheckBottomSheet: creditCheck,
  creditCheckShopTileBottomSheet: creditCheck,
  locationSearchModal: fadeModal,

  // Membership card
  membershipWelcome: noGesture,
  membershipCardUpgrade: noGesture,

  // Shop directory, shop feed and ads, products
  offerBottomSheet: animatedSheet,
  offerBottomSheetForFeed: animatedSheet,
  postCheckoutAdsBottomSheet: animatedSheet,
  categoryScreenFiltersModal: animatedSheet,
  categoryScreenModal: { ...slide, cardStyle: whiteCard },
  productSearchFiltersModal: modal,

  // Favourites and storefronts
  storefrontsBottomSheet: animatedSheet,
  createWishlistBottomSheet: sheet,
  favouritesPlanBudgetBottomSheet: animatedSheet,
  addFavoriteToWishlistBottomSheet: sheet,
  manageWishlistBottomSheet: sheet,
  deleteWishlistBottomSheet: sheet,

  // In-app browser and single-use card
  inAppBrowser: { ...modal, ...noGesture },
  inAppBrowserBottomSheet: sheet,
  ghostCardBrowser: { ...modal, ...noGesture },
  portalRedirectWebView: { ...modal, ...noGesture },
  ghostCardConfirmCheckout: { ...modal, ...noGesture },
  ghostCardCancelScreen: { ...modal, ...noGesture },
  ghostCardPurchaseAmountScreen: { ...modal, ...noGesture, cardStyle: transparentCard },
  ghostCardInsufficientAmount: { ...modal, cardStyle: transparentCard },

  // Loyalty program and loyalty screens
  loyaltyAvailableOffers: slide,
  loyaltyActiveOffers: slide,
  loyaltyGiftCards: slide,
  loyaltyBenefitDetail: slide,
  loyaltyHubTutorialScreen: slide,
  loyaltyInfoBottomSheet: sheet,
  loyaltyOptInBottomSheet: sheet,
  loyaltyOrderDetailInfoBottomSheet: sheet,
  loyaltyOfferBottomSheet: sheet,
  loyaltyWelcomeOfferBottomSheet: sheet,
  loyaltyInAppBrowserBottomSheetV2: sheet,
  loyaltyInAppBrowserOfferBottomSheetV2: sheet,
  loyaltyJoinGPCScreen: slide,
  loyaltyGPCScreen: slide,
  loyaltyGPCSuccessScreen: slide,
  loyaltyGPCLatePaymentBottomSheet: slide,
  firstSixtyDaysQuestScreen: slide,
  questSuccessScreen: slide,
  loyaltyTierUnlockedBottomSheet: sheet,

  // Cashback, promotions and referral
  referral: headerCard,
  referralTandC: { ...modal, transitionSpec: termsTransitionSpec },
  promoWallet: headerCard,
  addPromotion: headerCard,
  promoWalletTermsBottomSheet: animatedSheet,
  cashbackWallet: slide,
  cashbackRedeemBottomSheet: sheet,

  // Shipment tracking and carbon offset
  carbonOffsetEntryBottomSheet: sheet,
  carbonOffsetPatchProjectDetailsBottomSheet: sheet,
  carbonOffsetWhatsThisBottomSheet: sheet,
  carbonOffsetPatchCheckoutScreen: slide,
  carbonOffsetScreen: { ...slide, presentation: 'card', cardStyle: whiteCard, headerShown: false },
  carbonOffsetInformationScreen: slide,
  carbonOffsetProjectDirectory: slide,
  shipmentTrackingScreen: slide,
  shipmentTrackingDetailScreen: { ...modal, ...noGesture },
  shipmentTrackingFormScreen: slide,
} satisfies Partial<Record<MainRouteName, RouteOptions>>;
