export const HAS_BEEN_PROMPTED_FOR_PUSH = '@Lumora:hasLoggedInBefore';
export const HAS_BEEN_PROMPTED_FOR_TOUCH_ID = '@Lumora:hasBeenPromptedForTouchID';
export const HAS_BEEN_PROMPTED_FOR_PIN_CODE = '@Lumora:hasBeenPromptedForPinCode';
export const HAS_BEEN_PROMPTED_FOR_PRE_APPROVAL_SPEND =
  '@Lumora:hasBeenPromptedForPreApprovalSpend';
export const LAST_USER_EMAIL = '@Lumora:lastUserEmail';
export const LAST_USER_MOBILE = '@Lumora:lastUserMobile';
export const HAS_LAUNCHED_BEFORE = '@Lumora:hasLaunchedBefore';
export const HAS_REGISTERED_LOGGED_IN_BEFORE = '@Lumora:hasRegisteredLoggedInBefore';
export const FIRST_LAUNCH_SKIP = '@Lumora:firstLaunchSkip';
export const HAS_SHOWN_HIW = '@Lumora:hasShownPerpHiw';
export const PIN_CODE_ENABLED_FOR = '@Lumora:pinCodeEnabledFor';
export const PIN_REGION = '@Lumora:pinRegion';
export const PIN_COUNTRY_CODE = '@Lumora:pinCountryCode';
export const BASIC_LOGIN_REGION = '@Lumora:basicLoginRegion';
export const BASIC_LOGIN_COUNTRY_CODE = '@Lumora:basicLoginCountryCode';
export const COOKIES_OWNER = '@Lumora:cookiesOwner';
export const GUEST_USER_ID = '@Lumora:guestUserId';
/** Reserved for the flag service's guest. */
export const GUEST_LD_USER = '@Lumora:guestLDUser';
export const ID_CHECK_POST_LOGIN_COUNT = '@Lumora:idCheckPostLoginCount';
export const SHOWED_APPLE_PAY_TOOL_TIP = '@Lumora:showedAppleToolTip';
export const HAS_SHOWN_INSTORE_TOOL_TIP = '@Lumora:hasShownInStoreToolTip';
export const HAS_SHOWN_INSTORE_SOFT_NOTIFICATION = '@Lumora:hasShownInStoreSoftNotification';
export const HAS_SHOWN_IN_STORE_SERVICES_BOTTOM_SHEET =
  '@Lumora:hasShownInStoreServicesBottomSheet';
export const LUMORA_CARD_DETAILS_KEY = '@Lumora:lumoraCardDetailsKey';
export const HAS_SHOWN_CASHBACK_SOFT_NOTIFICATION = '@Lumora:hasShownCashbackSoftNotification';
export const CASHBACK_EARNINGS = '@Lumora:CashbackEarnings';
export const CASHBACK_ENROLLED_PENDING = '@Lumora:CashbackEnrolledPending';
export const SHOULD_SHOW_CASHBACK_READY_TOAST = '@Lumora:ShouldShouldCashbackReadyToast';
export const HAS_SHOWN_CHANGE_NEXT_PAYMENT_TOOLTIP = 'Lumora:hasShownChangeNextPaymentTooltip';
export const PAYMENT_SUMMARY_DISPLAY_PREFERENCE = '@Lumora:ordersPagePreference';
export const SHOULD_HIDE_VIBILE_LIMIT_INFOTIP = '@Lumora:shouldHideVisibleLimitInfotip';
export const SHOULD_SHOW_SLIDER_WIGGLE = '@Lumora:shouldShowSliderWiggle';
export const HAS_SHOWN_CARD_CTA_PROMPT = '@Lumora:hasShownCardCTA';
export const HAS_SHOWN_FAVORITES_BROWSER_TOOLTIP = '@Lumora:hasShownFavoritesBrowserTooltip';
export const HAS_SHOWN_FAVORITES_INTRO_TOOLTIP = '@Lumora:hasShownFavoritesIntroTooltip';
export const HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP = '@Lumora:hasShownFavoritesBudgetingTooltip';
export const HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP_TIMES =
  '@Lumora:hasShownFavoritesBudgetingTooltipTimes';
export const HAS_SHOWN_LOCATION_PERMISSIONS_PROMPT = '@Lumora:hasShownLocationPermissionsPrompt';
export const HAS_SHOWN_STORES_NEAR_HOME_ADDRESS_NOTIFICATION =
  '@Lumora:hasShownStoresNearHomeAddressNotification';
export const IN_STORE_SERVICES_CATEGORY_SEEN_COUNT = '@Lumora:inStoreServicesCategorySeenCount';
export const IN_STORE_SEARCH_SERVICES_CATEGORY_SEEN_COUNT =
  '@Lumora:inStoreSearchServicesCategorySeenCount';
export const IN_STORE_UNIQUE_CAROUSEL_SEEN_COUNT = '@Lumora:inStoreUniqueCarouselSeenCount';
export const HAS_SHOWN_PRODUCTS_EDUCATION_SHEET = '@Lumora:hasShownProductsEducationSheet';
export const LAST_OPTIONAL_UPGRADE_VERSION = '@Lumora:lastOptionalUpgradeVersion';
export const SHOW_OPTIONAL_UPGRADE_COUNT = '@Lumora:showOptionalUpgradeCount';
export const PAID_CHANNEL_EVENT_TRACKING = '@Lumora:paidChannelEventTracking';
export const RAKUTEN_CLICK_ID_KEY = '@Lumora:rakutenClickIdKey';
export const FEATURE_FLAG_OVERRIDE_STORAGE_KEY = '@Lumora:debug:featureFlagsOverrides';

/** Removed together when a new account is registered. The push-prompt mark stays: the system asks only once. */
export const ONBOARDING_FLAGS = [
  HAS_BEEN_PROMPTED_FOR_TOUCH_ID,
  HAS_BEEN_PROMPTED_FOR_PIN_CODE,
  HAS_SHOWN_HIW,
  PIN_CODE_ENABLED_FOR,
  HAS_BEEN_PROMPTED_FOR_PRE_APPROVAL_SPEND,
  HAS_SHOWN_PRODUCTS_EDUCATION_SHEET,
];
