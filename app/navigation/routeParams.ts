/** Params of a route whose screen hasn't named them yet. */
type AnyParams = object | undefined;

/** Routes of the main tree's stack. */
export type MainParams = {
  // Login and biometrics
  appLoad: AnyParams;
  launch: AnyParams;
  tabRoot: AnyParams;
  idCheckBiometricV2: AnyParams;
  idCheckBiometric: AnyParams;
  categoriesMenu: AnyParams;
  messagingBottomSheet: AnyParams;
  pinCodeLogin: AnyParams;
  biometricsCompatLoginScreen: AnyParams;
  biometricsBottomSheet: AnyParams;
  // Consumer addresses
  addCardAddressSearch: AnyParams;
  addCardAddressManual: AnyParams;
  // Orders and repayments
  paymentReschedulingHelpWebView: AnyParams;
  customPaymentBottomSheet: AnyParams;
  // Order lists and detail
  ordersManagement: AnyParams;
  orderOptionsBottomSheetNew: AnyParams;
  orderOptionsBottomSheetNewV2: AnyParams;
  PCLPaymentScheduleDetails: AnyParams;
  PBIPaymentScheduleDetails: AnyParams;
  selvoOrderBottomSheet: AnyParams;
  pushedOrderBottomSheet: AnyParams;
  orderAmountPendingBottomSheet: AnyParams;
  // Payment methods
  learnApplePayModal: AnyParams;
  reportCardBottomSheet: AnyParams;
  addCard3DSWebView: AnyParams;
  removePaymentMethodBottomSheet: AnyParams;
  removePaymentMethodFailureBottomSheet: AnyParams;
  removePaymentMethodFailureCardBottomSheet: AnyParams;
  preferredPaymentMethodBottomSheet: AnyParams;
  updateBankAccountBottomSheet: AnyParams;
  selectPaymentMethodBottomSheet: AnyParams;
  cardScan: AnyParams;
  cardScanResult: AnyParams;
  // Disputes, returns and agreements
  purchaseAgreementOptionsBottomSheet: AnyParams;
  purchaseAgreementInfoBottomSheet: AnyParams;
  cancelRecurringPaymentBottomSheet: AnyParams;
  // Registration and onboarding
  onboarding: AnyParams;
  registerAddressBottomSheet: AnyParams;
  registerSkipBottomSheet: AnyParams;
  // Identity verification
  idCheckModal: AnyParams;
  idCheckVerifyAddress: AnyParams;
  auIdCheck: AnyParams;
  idCheckVerifyAccountWebView: AnyParams;
  licenceHelpModal: AnyParams;
  medicareHelpModal: AnyParams;
  countrySearch: AnyParams;
  idCheckSkipBottomSheet: AnyParams;
  controlledChangeBottomSheet: AnyParams;
  // Profile, settings, legal and developer menus
  profile: AnyParams;
  idCheckTermsModal: AnyParams;
  secretMenu: AnyParams;
  customGPSLocation: AnyParams;
  // Service card
  lumoraCardReturnOrderModal: AnyParams;
  selectLocationsOnlyBottomSheet: AnyParams;
  // In-store shopping and pre-approval
  paymentCalculatorScreen: AnyParams;
  availableToSpendModal: AnyParams;
  creditLimitDisclaimer: AnyParams;
  storeLocationsModal: AnyParams;
  creditCheckBottomSheet: AnyParams;
  creditCheckShopTileBottomSheet: AnyParams;
  locationSearchModal: AnyParams;
  // Membership card
  membershipWelcome: AnyParams;
  membershipCardUpgrade: AnyParams;
  // Shop directory, shop feed and ads, products
  offerBottomSheet: AnyParams;
  offerBottomSheetForFeed: AnyParams;
  postCheckoutAdsBottomSheet: AnyParams;
  categoryScreenFiltersModal: AnyParams;
  categoryScreenModal: AnyParams;
  productSearchFiltersModal: AnyParams;
  // Favourites and storefronts
  storefrontsBottomSheet: AnyParams;
  createWishlistBottomSheet: AnyParams;
  favouritesPlanBudgetBottomSheet: AnyParams;
  addFavoriteToWishlistBottomSheet: AnyParams;
  manageWishlistBottomSheet: AnyParams;
  deleteWishlistBottomSheet: AnyParams;
  // In-app browser and single-use card
  inAppBrowser: AnyParams;
  inAppBrowserBottomSheet: AnyParams;
  ghostCardBrowser: AnyParams;
  portalRedirectWebView: AnyParams;
  ghostCardConfirmCheckout: AnyParams;
  ghostCardCancelScreen: AnyParams;
  ghostCardPurchaseAmountScreen: AnyParams;
  ghostCardInsufficientAmount: AnyParams;
  // Loyalty program and loyalty screens
  loyaltyAvailableOffers: AnyParams;
  loyaltyActiveOffers: AnyParams;
  loyaltyGiftCards: AnyParams;
  loyaltyBenefitDetail: AnyParams;
  loyaltyHubTutorialScreen: AnyParams;
  loyaltyInfoBottomSheet: AnyParams;
  loyaltyOptInBottomSheet: AnyParams;
  loyaltyOrderDetailInfoBottomSheet: AnyParams;
  loyaltyOfferBottomSheet: AnyParams;
  loyaltyWelcomeOfferBottomSheet: AnyParams;
  loyaltyInAppBrowserBottomSheetV2: AnyParams;
  loyaltyInAppBrowserOfferBottomSheetV2: AnyParams;
  loyaltyJoinGPCScreen: AnyParams;
  loyaltyGPCScreen: AnyParams;
  loyaltyGPCSuccessScreen: AnyParams;
  loyaltyGPCLatePaymentBottomSheet: AnyParams;
  firstSixtyDaysQuestScreen: AnyParams;
  questSuccessScreen: AnyParams;
  loyaltyTierUnlockedBottomSheet: AnyParams;
  // Cashback, promotions and referral
  referral: AnyParams;
  referralTandC: AnyParams;
  promoWallet: AnyParams;
  addPromotion: AnyParams;
  promoWalletTermsBottomSheet: AnyParams;
  cashbackWallet: AnyParams;
  cashbackRedeemBottomSheet: AnyParams;
  // Shipment tracking and carbon offset
  carbonOffsetEntryBottomSheet: AnyParams;
  carbonOffsetPatchProjectDetailsBottomSheet: AnyParams;
  carbonOffsetWhatsThisBottomSheet: AnyParams;
  carbonOffsetPatchCheckoutScreen: AnyParams;
  carbonOffsetScreen: AnyParams;
  carbonOffsetInformationScreen: AnyParams;
  carbonOffsetProjectDirectory: AnyParams;
  shipmentTrackingScreen: AnyParams;
  shipmentTrackingDetailScreen: AnyParams;
  shipmentTrackingFormScreen: AnyParams;
  // Order detail, payments and returns
  orderPpaWebview: AnyParams;
  orderPaymentMain: AnyParams;
  orderConsumerLendingPayment: AnyParams;
  orderChangePaymentMethod: AnyParams;
  agreementChangePaymentMethod: AnyParams;
  orderInstallmentPayment: AnyParams;
  orderInstallmentConsumerLendingPayment: AnyParams;
  refundsOrphanRefund: AnyParams;
  refundsOrphanOrder: AnyParams;
  refundsOrphanResult: AnyParams;
  recurringPaymentsList: AnyParams;
  recurringPaymentsDetails: AnyParams;
  orderMain: AnyParams;
  paymentReschedulerConsumerLending: AnyParams;
  purchaseAgreementMain: AnyParams;
  selectReason: AnyParams;
  disputeDetails: AnyParams;
  merchantContact: AnyParams;
  nonReceiptReason: AnyParams;
  chooseAmount: AnyParams;
  uploadContainer: AnyParams;
  describeProblem: AnyParams;
  reportResult: AnyParams;
  reportFailure: AnyParams;
  disputeResult: AnyParams;
  rejectReason: AnyParams;
  returnOrder: AnyParams;
  returnMoneyOrder: AnyParams;
  returnByMail: AnyParams;
  returnResult: AnyParams;
  returnDetails: AnyParams;
  paymentReschedulingUnavailableNew: AnyParams;
  paymentReschedulerNew: AnyParams;
  // Pay-day alignment
  alignPayDayDrawer: AnyParams;
  alignPayDayDeleteDrawer: AnyParams;
  alignPayDayDone: AnyParams;
  alignPayDayError: AnyParams;
  alignPayDayPicker: AnyParams;
  alignPayDayConfirm: AnyParams;
  // Profile and settings
  inboxNotifications: AnyParams;
  updateProfile: AnyParams;
  reactivationSuccessContainer: AnyParams;
  reactivationFormVerify: AnyParams;
  deactivationFormVerify: AnyParams;
  deactivationFormContainer: AnyParams;
  deactivationContactUsContainer: AnyParams;
  deactivationErrorUpcomingOrder: AnyParams;
  deactivationErrorOutstandingBalance: AnyParams;
  membershipManagement: AnyParams;
  loginSettings: AnyParams;
  privacySettings: AnyParams;
  privacyPolicy: AnyParams;
  legal: AnyParams;
  cookiesPolicy: AnyParams;
  communicationPreference: AnyParams;
  debugFeatureFlags: AnyParams;
  paymentMethods: AnyParams;
  paymentDetails: AnyParams;
  addCard: AnyParams;
  reportCardContainer: AnyParams;
  bankAccountErrorEligibility: AnyParams;
  addBankAccount: AnyParams;
  bankAccountErrorAddBank: AnyParams;
  updateEmailV2: AnyParams;
  updateMobileV2: AnyParams;
  flightEligibilityCriteria: AnyParams;
  codepush: AnyParams;
  favorites: AnyParams;
  updateVerificationStepV2: AnyParams;
  manageLogin: AnyParams;
  pinCodeEnable: AnyParams;
  updateAddressV2: AnyParams;
  addDeliveryAddressForm: AnyParams;
  addDeliveryAddress: AnyParams;
  updateDeliveryAddress: AnyParams;
  updateFrequentFlyer: AnyParams;
  inStoreSettingsScreen: AnyParams;
  zendeskHelpCenter: AnyParams;
  zendeskHelpArticle: AnyParams;
  // Legal pages
  termsWebView: AnyParams;
  loyaltyTermsWebView: AnyParams;
  privacyWebView: AnyParams;
  crpWebView: AnyParams;
  optOutWebView: AnyParams;
  installmentAgreementWebView: AnyParams;
  reduceLimitArticleWebView: AnyParams;
  changeNameArticleWebView: AnyParams;
  cardAgreementWebView: AnyParams;
  accountDisclosureWebView: AnyParams;
  bankAgreementWebView: AnyParams;
  termsModal: AnyParams;
  cardSolicitationDisclosureWebView: AnyParams;
  cashbackTermsWebView: AnyParams;
  // Service card screens
  lumoraCardTutorial: AnyParams;
  lumoraCardAddToWallet: AnyParams;
  lumoraCardSMSVerification: AnyParams;
  cardProvisionScanFailure: AnyParams;
  lumoraCardHowItWorks: AnyParams;
  cashbackHowItWorks: AnyParams;
  lumoraCardSearchModal: AnyParams;
  shopModalStack: AnyParams;
  lumoraCardInStoreMerchant: AnyParams;
  lumoraCardCategoryScreen: AnyParams;
  lumoraCardInStoreCheckout: AnyParams;
  lumoraCardPaymentList: AnyParams;
  lumoraCardAddNewCard: AnyParams;
  lumoraCardPPAContainer: AnyParams;
  lumoraCardPPAContainerWithHook: AnyParams;
  lumoraCardPinNativeContainer: AnyParams;
  lumoraCardPinWebViewContainer: AnyParams;
  lumoraCardAddCardSuccessModal: AnyParams;
  lumoraCardPaymentSuccessModal: AnyParams;
  lumoraCardCVV: AnyParams;
  lumoraCardRemoveCardModal: AnyParams;
  lumoraCardLocationScreen: AnyParams;
  cashbackOfferDetailScreen: AnyParams;
  cashbackOptInModal: AnyParams;
  cashbackOffersListScreen: AnyParams;
  cashbackOptOutBottomSheet: AnyParams;
  cashbackOptOutConfirmed: AnyParams;
  cashbackLocationsBottomSheet: AnyParams;
  lumoraCardAddCardForMembershipError: AnyParams;
  lumoraCardServicesBottomSheet: AnyParams;
  // Bank accounts
  bankAccountErrorAccountSelectGeneric: AnyParams;
  bankAccountErrorAccountSelectNoAccounts: AnyParams;
  selectBankAccount: AnyParams;
  bankAccountSuccessAccountSelect: AnyParams;
  bankAccountPaymentSuccessPending: AnyParams;
  // Membership
  membershipSignUpScreen: AnyParams;
  membershipFrozenCredit: AnyParams;
  membershipConfirmPurchase: AnyParams;
  membershipConfirmation: AnyParams;
  membershipCancellation: AnyParams;
  membershipCancelled: AnyParams;
  membershipBillingStatus: AnyParams;
  membershipBillingError: AnyParams;
  membershipBillingTimeout: AnyParams;
  membershipInvoices: AnyParams;
  membershipInvoice: AnyParams;
  membershipIneligibleScreen: AnyParams;
  // Identity confirmation
  idvConfirmInfo: AnyParams;
  idvChangeDetails: AnyParams;
  idvWhyThis: AnyParams;
  idvResult: AnyParams;
  idvTryAgain: AnyParams;
  idvError: AnyParams;
};

/** Launch, login and registration, in the main tree. */
export type LaunchParams = {
  launchRoot: AnyParams;
  login: AnyParams;
  twoFactorAuthPrompt: AnyParams;
  loginDecline: AnyParams;
  passwordResetRequired: AnyParams;
  twoFactorAuthCheck: AnyParams;
  emailRecoveryPrompt: AnyParams;
  requestPasswordReset: AnyParams;
  resetPasswordEmailEntry: AnyParams;
  resetPasswordCheck: AnyParams;
  resetPassword: AnyParams;
  register: AnyParams;
  registerName: AnyParams;
  registrationContainer: AnyParams;
  registerAddressSearch: AnyParams;
  registerAddressManual: AnyParams;
  registerAddCard: AnyParams;
  privacySettings: AnyParams;
  privacyPolicy: AnyParams;
  registerAddCardV2: AnyParams;
  registerForPushNotifications: AnyParams;
  registerForPushNotificationsV2: AnyParams;
  quickLoginOptionsPrompt: AnyParams;
  preApprovedSpendPrompt: AnyParams;
  creditLoading: AnyParams;
  biometricsRegistrationPrompt: AnyParams;
  privacyPrompt: AnyParams;
  verify: AnyParams;
  pinCodeRegistration: AnyParams;
  pinCodePrompt: AnyParams;
  addCardAddressSearch: AnyParams;
  addCardAddressManual: AnyParams;
};

/** The same for a guest, with the tabs. */
export type GuestLaunchParams = {
  launchRoot: AnyParams;
  tabRoot: AnyParams;
  onboarding: AnyParams;
  login: AnyParams;
  twoFactorAuthPrompt: AnyParams;
  loginDecline: AnyParams;
  passwordResetRequired: AnyParams;
  twoFactorAuthCheck: AnyParams;
  emailRecoveryPrompt: AnyParams;
  requestPasswordReset: AnyParams;
  resetPasswordEmailEntry: AnyParams;
  resetPasswordCheck: AnyParams;
  resetPassword: AnyParams;
  register: AnyParams;
  registrationContainer: AnyParams;
  verify: AnyParams;
};

/** The guest tree's stack. */
export type GuestParams = {
  appLoad: AnyParams;
  launch: AnyParams;
  inAppBrowser: AnyParams;
  inAppBrowserBottomSheet: AnyParams;
  ghostCardBrowser: AnyParams;
  secretMenu: AnyParams;
  offerBottomSheet: AnyParams;
  offerBottomSheetForFeed: AnyParams;
  categoryScreenFiltersModal: AnyParams;
  debugFeatureFlags: AnyParams;
  termsWebView: AnyParams;
  privacyWebView: AnyParams;
};

/** The bottom tabs. */
export type TabParams = {
  stores: AnyParams;
  ordersManagement: AnyParams;
  walletTab: AnyParams;
  loyalty: AnyParams;
  myLumoraTab: AnyParams;
};

/** The stack of the stores tab. */
export type StoresTabParams = {
  storesNavigator: AnyParams;
  categoryScreen: AnyParams;
  productCollectionModal: AnyParams;
  builderPage: AnyParams;
  productCollectionListModal: AnyParams;
  shopModalStack: AnyParams;
  storefronts: AnyParams;
  favorites: AnyParams;
  favoriteProductWishlistDetail: AnyParams;
};

/** Small stacks inside single routes. */
export type NestedParams = {
  storeDetailModal: AnyParams;
  searchGridContainerModal: AnyParams;
  categoriesMenuRoot: AnyParams;
  biometricContainerV2: AnyParams;
  docTypeContainerV2: AnyParams;
  biometricContainer: AnyParams;
  docTypeContainer: AnyParams;
  resubmitProfileContainer: AnyParams;
  resubmitAddressContainer: AnyParams;
};

/** Stacks inside the tabs. */
export type TabScreenParams = {
  shopDirectory: AnyParams;
  searchContainer: AnyParams;
  storeSearchResults: AnyParams;
  productSearchResults: AnyParams;
  lumoraCardInStore: AnyParams;
  lumoraCardIncompatible: AnyParams;
  lumoraCardTryAgainError: AnyParams;
  myLumoraScreen: AnyParams;
};

/** The two trees of the app. */
export type RootParams = {
  Main: AnyParams;
  Guest: AnyParams;
};

/** Flows still name these; no navigator has them. */
export type RetiredParams = {
  tutorialModal: AnyParams;
  profileTutorialModal: AnyParams;
};

export type RouteParams = RootParams &
  MainParams &
  LaunchParams &
  GuestLaunchParams &
  GuestParams &
  TabParams &
  StoresTabParams &
  NestedParams &
  TabScreenParams &
  RetiredParams;

export type MainRouteName = keyof MainParams;
export type RouteName = keyof RouteParams;
