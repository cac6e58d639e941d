import { createSelector } from 'reselect';

import { environment } from '#/core/config/environment';
import { COUNTRY_CODES_BY_REGION, type CountryCode, type Region } from '#/core/constants/regions';
import type { RootState } from '#/core/state/types';
import { isAnalyticsEnabledForFeatureFlag, isFeatureFlagEnabled } from './readFlags';

/** Unlocks the hidden developer rows of the login settings. The default flag "show-me-the-secrets" is another one. */
export const SECRET_FEATURE_FLAG = 'show-me-secrets';
export const OPTIONS_CHANGE_PAYMENT_DATE = 'options-change-payment-date';

const isOn = (flag: string) => (state: RootState) => isFeatureFlagEnabled(state, flag);

const isLogging = (flag: string) => (state: RootState) =>
  isAnalyticsEnabledForFeatureFlag(state, flag);

// Shell, platform, developer menus and analytics
export const getAppDeviceIdCheckoutEnabled = isOn('app-device-id-checkout');
export const getCheckForCodepushUpdateEnabled = isOn('check-for-codepush-update');
export const getIsDevSecretMenuEnabled = isOn('dev-secret-menu');
export const getEnableConfetti = isOn('enable-confetti');
export const getIsEUVariantEnabled = isOn('eu-variant');
export const getFRITESCountriesEnabled = isOn('frites-countries-enabled-uk-variant');
export const getLocationPermissionsPromptEnabled = isOn('location-permissions-prompt');
export const getNavigationV3Enabled = isOn('navigation-v-3');
export const getInboxNotificationsEnabled = isOn('notifications-inbox');
export const getRadarIntegrationEnabled = isOn('radar-integration');
export const getScreenAnalyticsLoggingEnabled = isOn('screen-analytics-logging');
export const getShowPriceDropNotification = isOn('show-price-drop-notification');

// Login, registration, identity, profile and settings
export const get2FAWillCheckGlobalSMSStatusEnabled = isOn('2FA-will-check-global-sms-status');
export const getAuIdEditingEnabled = isOn('au-id-editing');
export const getDobHelperTextEnabled = isOn('dob-helper-text');
export const getEnableChangePin = isOn('enable-change-pin');
export const getFirstLaunchSkipPrompt = isOn('first-launch-notification-biometrics-pin-skip');
export const getIsGravatarEnabled = isOn('gravatar-enabled');
export const getLoginWithPhoneNumberEnabled = isOn('login-with-phone-number');
export const getDisplayPersonalizedAdsOption = isOn('personalized-ads');
export const getPoBoxRestrictionEnabled = isOn('pobox-restriction');
export const getRegisterMarketingOptEnabled = isOn('register-marketing-opt');
export const getRegistrationRedesignV1Enabled = isOn('registration-redesign-v1');
export const getIsOnboardingDisabled = isOn('remove-onboarding');
export const getSelfServiceDeactivateEnabled = isOn('self-service-deactivate-ui-enabled');
export const getCommunicationPreferenceEnabled = isOn('settings-marketing-redesign');
export const getShowPrivacyPolicyRowEnabled = isOn('settings-show-privacy-policy-row');
export const getUKIdRegistrationRedesignV1Enabled = isOn('uk-id-registration-redesign-v1');
export const getZendeskArticleRedesignEnabled = isOn('zendesk-article-redesign-enabled');
export const getZendeskRedesignEnabled = isOn('zendesk-redesign-enabled');

// Orders, repayments and payment methods
export const getIs3DSEnabled = isOn('3DS-enabled');
export const getAchAddBankEnabled = isOn('ach-eligibility-enabled');
export const getAchExperimentCopy = isOn('ach-experiment-copy');
export const getAllowTindleInStore = isOn('allow-tin-dle-in-store');
export const getNextChangePaymentDateForConsumerLendingEnabled = isOn(
  'change-payment-date-for-consumer-lending-enabled',
);
export const getDSSCheckEnabled = isOn('check-for-dss-bin');
export const getContactSupportFromOrder = isOn('contact-support-from-order');
export const getCustomPaymentRedesign = isOn('custom-payment-redesign');
export const getIsDirectToWalletEnabled = isOn('direct-to-wallet');
export const getIsLMCardCacheEnabled = isOn('enable-card-cache');
export const getIsFlexEnabled = isOn('flex');
export const getIsFlexRedesignEnabled = isOn('flex-ui-redesign');
export const getOptionsChangePaymentDateEnabled = isOn('options-change-payment-date');
export const getIsOrderDetailRedesignEnabled = isOn('order-detail-redesign');
export const getIsOrderPpaEnabled = isOn('order-ppa');
export const getOrderRefundAdviceEnabled = isOn('order-refund-advice');
export const getOrphanedRefundEnabled = isOn('orphaned-refunds');
export const getIsRecurringPaymentsEnabled = isOn('paylater-consumer-enable-reference-transaction');
export const getIsPreferredPaymentDayEnabled = isOn('preferred-payment-day-enabled-app');
export const getPromptACH = isOn('prompt-ach');
export const getRemoveTindlePaymentEnabled = isOn('remove-tin-dle-payment-enable');
export const getReportCardEnabled = isOn('report-card');
export const getReportProblemButtonEnabled = isOn('report-problem-button');
export const getReportProblemConsumerLendingEnabled = isOn('report-problem-consumer-lending');
export const getReturnOrderForConsumerLendingEnabled = isOn(
  'return-order-for-consumer-lending-enabled',
);
export const getIsSamsungPayEnabled = isOn('samsung-pay');
export const getShipmentTrackingEnabled = isOn('shipment-tracking');

// Service card, in-store shopping, credit and membership card
export const getLumoraCardEnabled = isOn('lumora-card');
export const getLumoraCardOnForegroundEnabled = isOn('lumora-card-on-foreground');
export const getCardOnboardingExperimentLmCardBenefits = isOn(
  'card-onboarding-experiment-lm-card-benefits',
);
export const getCardOnboardingExperimentSimplifyTutorialEnabledTwo = isOn(
  'card-onboarding-experiment-simplify-tutorial-two',
);
export const getCreditCheckAgreementEnabled = isOn('credit-check-agreement');
export const getCreditCheckConsent = isOn('credit-check-consent');
export const getInStoreCategoryCarouselsEnabled = isOn('in-store-category-carousels');
export const getIsInStoreCategoryDistanceFilterEnabled = isOn('in-store-category-distance-filter');
export const getIsInStoreChangeCarouselsEnabled = isOn('in-store-change-carousels');
export const getIsIDVInStoreEnabled = isOn('in-store-idv');
export const getIsInStoreMembershipSignupEnabled = isOn('in-store-membership-signup');
export const getIsInStoreMerchantGoogleInfoEnabled = isOn('in-store-merchant-google-details');
export const getInStoreRecommendationCarouselEnabled = isOn('in-store-recommendation-carousel');
export const getIsInStoreSearchDistanceFilterEnabled = isOn('in-store-search-distance-filter');
export const getIsInStoreSearchResultsShowProductsEnabled = isOn(
  'in-store-search-results-show-products',
);
export const getInStoreServicesEnabled = isOn('in-store-services');
export const getMembershipAllowChangeDetails = isOn('membership-allow-change-details');
export const getMembershipSignupBypass = isOn('membership-signup-bypass');
export const getMembershipWaitlistEnabled = isOn('membership-waitlist');
export const getMyLumoraTabEnabled = isOn('my-lumora-tab');
export const getOtbInApBrowserEnabled = isOn('otb-in-app-browser');
export const getOtbLimitTransparencyEnabled = isOn('otb-limit-transparency');
export const getShopDirectoryInStoreEnabled = isOn('shop-directory-in-store');
export const getIsShopInstoreOnlyTile = isOn('shop-in-store-only-tile');
export const getStoreCardRedesignV2 = isOn('storecard-redesign-v2');
export const getNativePinFlowEnabled = isOn('use-native-card-pin-flow');

// Shop directory, feed, search, products, favourites and storefronts
export const getAffiliateOfferBottomSheetV2Enable = isOn('affiliate-offer-bottom-sheet-redesign');
export const getIsAutoScrollBannerCarouselsEnabled = isOn('auto-scroll-banner-carousels');
export const getIsBannerCarouselV2 = isOn('banner-carousel-v2');
export const getBrowseForGuestEnabled = isOn('browse-for-guest');
export const getBuilderNativeLandingPagesEnabled = isOn('builder-native-landing-pages');
export const getHideFavoritesIconEnabled = isOn('hide-favorites-icon');
export const getMerchantsAffiliateDisclaimerEnabled = isOn('merchants-affiliate-disclaimer');
export const getShopRecommendedStoresEnabled = isOn('recommended-stores');
export const getIsSearchBarAvailable = isOn('search-bar-available');
export const getIsStoreFrontEntryEnabled = isOn('shop-dedicated-storefront-category');
export const getShopFeedAdUnitEnabled = isOn('shop-feed-ad-unit');
export const getShopFeedAPIProductCollectionEnabled = isOn('shop-feed-api-product-collection');
export const getIsShopFeedHeaderDisplayInfoEnabled = isOn('shop-feed-display-info');
export const getShopFeedForAuthEnabled = isOn('shop-feed-for-auth');
export const getIsProductCollectionUpdatedTagEnabled = isOn('shop-product-collection-updated-tag');
export const getIsProductDisplaySalePercentEnabled = isOn('shop-product-display-sale-percent');
export const getIsShopProductSearchFeedApiEnabled = isOn('shop-product-search-feed-api-rollout');
export const getIsProductTileDesignV3Enabled = isOn('shop-product-tile-design-v3');
export const getIsProductsDynamicRenderEnabled = isOn('shop-products-dynamic-render');
export const getIsProductsOnBrowseEnabled = isOn('shop-products-on-browse');
export const getIsProductsOnBrowseFilterEnabled = isOn('shop-products-on-browse-filter');
export const getIsProductsUseProductSearchEnabled = isOn('shop-products-use-product-search');
export const getShopRecentlyViewedItemsEnabled = isOn('shop-recently-viewed-items');
export const getShopRecommendedCategoriesEnabled = isOn('shop-recommended-categories');
export const getShopReducerDeeplinkEnabled = isOn('shop-reducer-deeplink');
export const getIsShopStoreSearchFeedApiEnabled = isOn('shop-store-search-feed-api-rollout');
export const getShopTrendingSearchesEnabled = isOn('shop-trending-searches');

// Ads and sponsored results
export const getIsAdmobBannerEnabled = isOn('admob-ads-banner');
export const getAdsRelevancyScoreEnabled = isOn('kevel_ads_relevancy_score');
export const getProfileAdsSlot1Enabled = isOn('kevel_profile_ad_slot1');
export const getShopAdsSlot1Enabled = isOn('kevel_shop_ad_slot1');
export const getShopAdsSlot2Enabled = isOn('kevel_shop_ad_slot2');
export const getShopAdsSlot3Enabled = isOn('kevel_shop_ad_slot3');
export const getShopAdsSlot4Enabled = isOn('kevel_shop_ad_slot4');
export const getShopAdsSlot2RefactorEnabled = isOn('kevel_shop_slot2_refactor');
export const getSpotlightVideoEnabled = isOn('kevel_shop_spotlight_video');
export const getStorefrontAdsSlot1Enabled = isOn('kevel_storefront_ad_slot1');
export const getValidateAdsEndDateEnabled = isOn('kevel_validate_datetime');
export const getPostCheckoutAdsInnEnabled = isOn('post-checkout-ads-inn');
export const getPostCheckoutAdsInStoreEnabled = isOn('post-checkout-ads-instore');
export const getPostCheckoutAdsSupEnabled = isOn('post-checkout-ads-sup');
export const getIsSponsoredCategoryStoresEnabled = isOn('shop-sponsored-category-stores');
export const getIsSponsoredProductSearchEnabled = isOn('shop-sponsored-product-searches');
export const getIsSponsoredSearchEnabled = isOn('shop-sponsored-searches');
export const getIsSponsoredSearchAffiliateApiEnabled = isOn(
  'shop-sponsored-searches-affiliate-api',
);

// In-app browser and single-use card
export const getGhostCardCarouselRedesignEnabled = isOn('ghost-card-carousel-redesign');
export const getGhostCardFillrDebugModeEnabled = isOn('ghost-card-fillr-debug-mode');
export const getGhostCardStoreGridRedesignEnabled = isOn('ghost-card-store-grid-redesign');
export const getGhostCardUpdateUsingAdjust = isOn('ghost-card-update-using-adjust');
export const getIabOnErrorPreventDefaultEnabled = isOn('iab-on-error-prevent-default');
export const getInAppBrowserEnabled = isOn('in-app-browser');
export const getInAppBrowserNavigateEventsEnabled = isOn('in-app-browser-navigate-events');
export const getPassCheckoutTokenEnabled = isOn('pass-checkout-token-to-iframe');
export const getFavoritesInAppBrowserEnabled = isOn('shop-favorites-in-app-browser');
export const getSkipLoginInAppBrowserEnabled = isOn('skip-login-in-app-browser');

// Loyalty, cashback, promotions and referral
export const getCardLinkedOffersEnabled = isOn('card-linked-offers');
export const getIsCashbackComingSoonPromptEnabled = isOn('cashback-coming-soon-prompt');
export const getCashbackGeneralAvailabilityEnabled = isOn('cashback-general-availability');
export const getIsLoyaltyGPCEnabled = isOn('group-point-challenges');
export const getIsLoyaltyClaimableOffersEnabled = isOn('loyalty-claimable-offers');
export const getIsLoyaltyOnboardingOptInEnabled = isOn('loyalty-onboarding-opt-in');
export const getIsLoyaltyPointsAppBrowserEnabled = isOn('loyalty-points-app-browser');
export const getIsSixtyDayQuestMobileFlagEnabled = isOn('loyalty-sixty-day-quest');
export const getOfferTermsExtraTextEnabled = isOn('offer-terms-extra-text');
export const getPromoWalletEnabled = isOn('promo-wallet');
export const getReferralEnabled = isOn('refer-a-friend');

// Whether a feature sends its analytics events
export const getLogOrphanedRefundEvents = isLogging('orphaned-refunds');
export const getLogBuilderNativeLandingEvent = isLogging('builder-native-landing-pages');
export const getLogInAppBrowserEvents = isLogging('in-app-browser');

// Several conditions together
export const getInStoreServicesProfileEnabled = (state: RootState): boolean =>
  getInStoreServicesEnabled(state) && isFeatureFlagEnabled(state, 'in-store-services-profile');
export const getInStoreServicesSearchEnabled = (state: RootState): boolean =>
  getInStoreServicesEnabled(state) && isFeatureFlagEnabled(state, 'in-store-services-search');
export const getIsDebugMenuEnabled = (state: RootState): boolean =>
  environment.isDev || isFeatureFlagEnabled(state, 'debug-menu-enabled');

/** Of the European countries only the United Kingdom is served everywhere; a flag opens the others. */
export const getCountryCodesByRegion = createSelector(
  [getFRITESCountriesEnabled],
  (areAllServed): Record<Region, CountryCode[]> => ({
    ...COUNTRY_CODES_BY_REGION,
    EUROPE: areAllServed ? ['GB', 'FR', 'ES', 'IT'] : ['GB'],
  }),
);
