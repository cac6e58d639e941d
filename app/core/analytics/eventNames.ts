/** Names of product-analytics events. Each is sent exactly as written. */
export const analyticsEventNames = {
  // Service card, in-store payment and pre-approval
  CALCULATOR_CARD_CLICK: 'Calculator - Card - Click',
  CARD_HOW_IT_WORKS_CLICK: 'Card - HowItWorks - Click',
  CARD_MAP_CLICK: 'Card - Map - Click',
  CARD_SETUP_CLICK: 'Card - Setup - Click',
  CARD_TAB_SETUP_NOW_SAMSUNG_PAY: 'Card tab - Setup now - Samsung Pay',
  CHANGE_PAYMENT_METHOD: 'Change Payment Method',
  CLICKED_SET_CARD_PIN: 'Clicked Set Card PIN',
  CLICKED_SET_OR_UPDATE_CARD_PIN: 'Clicked Set or Update Card PIN',
  CLOSED_PROVISIONING_SET_PIN: 'Closed - Provisioning Set PIN',
  CONFIRMED_SET_CARD_PIN: 'Confirmed Set Card PIN',
  DISPLAYED_CARD_ACTIVATION_WATCH_TOAST: 'Displayed - Card Activation Watch Toast',
  ORDER_RETURNING_IN_STORE_V2: 'Order - Returning in-store - V2',
  PRESSED_PROVISIONING_SMS_VERIFICATION_BACK_BUTTON:
    'Pressed - Provisioning SMS Verification Back Button',
  PRESSED_PROVISIONING_SMS_VERIFICATION_RESEND: 'Pressed - Provisioning SMS Verification Resend',
  READY_TO_PAY_CARD_CLICK: 'Ready to pay - Card - Click',
  STARTED_PURCHASE_IN_STORE_CLICK: 'Started Purchase - In-Store - Click',
  DISPLAY_IN_STORE_PROMO_TOOLTIP: 'Display Promo Tooltip',
  IN_STORE_PROMO_TOOLTIP_CLICK: 'Click In-Store Promo Button',
  PAY_IN_STORE_SHOP_CLICK: 'Pay In-Store - Shop - Click',
  LM_CARD_MISMATCH: 'Lumora Card Mismatch',
  VIEWED_PPA: 'Viewed PPA',
  IN_STORE_MEMBERSHIP_BANNER_CLICK: 'In-Store Membership Banner Clicked',
  IN_STORE_RECOMMENDATION_CAROUSEL_VIEW: 'In-Store - Recommendation Carousel - View',
  HOW_IT_WORKS_HELP_CENTER_CLICKED: 'How It Works - Clicked Help Center',
  IN_STORE_SET_PIN_BANNER_CLICK: 'In-Store Set PIN Banner Clicked',
  LUMORA_CARD_VERIFY_SMS: 'Lumora Card - Verify SMS',
  CLICKED_SETUP_CARD_ON_IPHONE: 'Clicked -  Setup Card on iPhone',
  CREATED_PRE_APPROVAL: 'Created Pre-approval',
  CREATED_PRE_APPROVAL_SUMMARY: 'Created Pre-approval-summary',
  FINISHED_CHANGE_CARD_PIN: 'Finished Change Card PIN',
  FINISHED_GETTING_APPLE_PAY_TOKEN: 'Finished Getting Apple Pay Token',
  FINISHED_PURCHASE: 'Finished Purchase',
  FINISHED_TOKENISATION: 'Finished Tokenisation',
  STARTED_CHANGE_CARD_PIN: 'Started Change Card PIN',
  STARTED_GETTING_APPLE_PAY_TOKEN: 'Started Getting Apple Pay Token',
  STARTED_PURCHASE: 'Started Purchase',
  PREAPPROVED_SPEND_START_SHOPPING_CTA_CLICK: 'Preapproved Spend - Start Shopping CTA - Click',
  PREAPPROVED_SPEND_SETUP_CARD_CTA_CLICK: 'Preapproved Spend - Setup Card CTA - Click',

  // In-store merchant pages
  ADDRESS_STORE_CLICK: 'Address - Store - Click',
  MERCHANT_PAGE_WEBSITE_CLICK: 'Merchant Page - Website - Click',
  MERCHANT_BOOK_ONLINE_CLICK: 'Merchant Book Online - Click',
  OPEN_HOURS_STORE_CLICK: 'Open hours - Store - Click',
  VIEWED_IN_STORE_MERCHANT_OFFER_TILE: 'Viewed In-Store Merchant Offer Tile',
  CLICKED_IN_STORE_MERCHANT_OFFER_TILE: 'Clicked In-Store Merchant Offer Tile',
  INSTORE_LOCATIONS_BROWSER_CLICK: 'Instore Locations - Browser - Click',
  IN_STORE_SERVICES_PROFILE_VIEWED: 'In-Store Services Profile Viewed',

  // In-store offers
  CASHBACK_OUT_OUT_CONFIRM_CLICK: 'In-Store Offers Opt-out Confirmation - Opt-out - Clicked',
  CASHBACK_BALANCE_CLICK: 'In-Store Offers Earnings Balance - Clicked',
  CASHBACK_REDEEM_BUTTON_VIEWED: 'In-Store Offers Redeem Button - Viewed',
  CASHBACK_REDEEM_BUTTON_CLICKED: 'In-Store Offers Redeem Button - Clicked',
  CASHBACK_CREATED_REDEMPTION: 'Created In-Store Offers Redemption',
  CASHBACK_HOW_IT_WORKS_CLICKED: 'In-Store Offers - How It Works - Clicked',
  CASHBACK_SETTINGS_OPT_IN_CLICK: 'In-Store Offers Settings - Opt-in - Clicked',
  CASHBACK_SETTINGS_OPT_OUT_CLICK: 'In-Store Offers Settings - Opt-out - Clicked',
  CASHBACK_OFFERS_CAROUSEL_VIEWED: 'In-Store Offers Carousel - Viewed',
  CASHBACK_OFFERS_LIST_VIEWED: 'In-Store Offers List - Viewed',
  OFFER_DETAILS_ACTIVATE_CLICK: 'In-Store Offers Details - Activate - Clicked',

  // Membership and identity checks
  MEMBERSHIP_COMMON_Q1: 'Membership - Common Q1 - Clicked',
  MEMBERSHIP_COMMON_Q2: 'Membership - Common Q2 - Clicked',
  MEMBERSHIP_COMMON_Q3: 'Membership - Common Q3 - Clicked',
  MEMBERSHIP_GET_STARTED_CLICK: 'Membership - Get Started - Clicked',
  MEMBERSHIP_DISMISS_CLICK: 'Membership - Dismiss - Clicked',
  MEMBERSHIP_IDV_CHANGE_DETAILS_INITIATED: 'Membership - IDV change details - Initiated',
  MEMBERSHIP_IDV_CHANGE_DETAILS_CONTINUE_CLICK:
    'Membership - IDV change details continue button - Clicked',
  MEMBERSHIP_IDV_WHY_THIS_CLICK: 'Membership - IDV SSN why this - Clicked',
  MEMBERSHIP_VERIFY_IDENTITY_CLICK: 'Membership - IDV verify identify button - Clicked',
  MEMBERSHIP_IDV_FAILED_TRY_AGAIN_CLICK:
    'Membership - IDV failed screen try again button - Clicked',
  MEMBERSHIP_PAY_NOW_BUTTON_CLICK: 'Membership - Pay Now Button - Clicked',
  MEMBERSHIP_PAYMENT_DECLINE_CLOSE_BUTTON_CLICK:
    'Membership - Payment Decline Close Button - Clicked',
  MEMBERSHIP_PAYMENT_DECLINE_TRY_AGAIN_CLICK:
    'Membership - Corvane Payment Decline - Try Again - Clicked',
  MEMBERSHIP_PAYMENT_TIMEOUT_BACK_TO_SHOP_CLICK:
    'Membership - Corvane Payment Timeout - Back to Shop - Clicked',
  MEMBERSHIP_CONFIRM_JOIN_NOW_BUTTON_CLICK:
    'Membership - Confirm Membership Join Now Button - Clicked',
  MEMBERSHIP_JOIN_SUCCESS: 'Membership - Join Membership Success',
  MEMBERSHIP_JOIN_FAIL: 'Membership - Join Membership Fail',
  MEMBERSHIP_REFUND_SUCCESS: 'Membership - Refund - Success',
  MEMBERSHIP_REFUND_FAIL: 'Membership - Refund - Fail',
  INSTORE_IDV_CHANGE_DETAILS_INITIATED: 'In-store - IDV change details - Initiated',
  INSTORE_IDV_CHANGE_DETAILS_CONTINUE_CLICK:
    'In-store - IDV change details continue button - Clicked',
  INSTORE_IDV_WHY_THIS_CLICK: 'In-store - IDV SSN why this - Clicked',
  INSTORE_VERIFY_IDENTITY_CLICK: 'In-store - IDV verify identify button - Clicked',
  INSTORE_IDV_FAILED_TRY_AGAIN_CLICK: 'In-store - IDV failed screen try again button - Clicked',
  CHANGE_MEMBERSHIP_PAYMENT_METHOD_CLICKED: 'Change Membership Payment Method - Clicked',
  CANCEL_MEMBERSHIP_CLICKED: 'Cancel Membership - Clicked',
  KEEP_BENEFITS_CLICKED: 'Keep Benefits - Clicked',
  RENEW_MEMBERSHIP_BUTTON_CLICKED: 'Renew Membership Button - Clicked',
  MEMBERSHIP_MANAGEMENT_CLICK: 'Membership - Management - Click',

  // Shop directory
  SHOPDIRECTORY_CATEGORY_LIST_VIEW: 'ShopDirectory - Category List - View',
  SHOPDIRECTORY_IN_STORE_BADGE_CLICK: 'ShopDirectory - In-Store Badge - Click',
  SHOPDIRECTORY_OFFER_BADGE_CLICK: 'ShopDirectory - Offer Badge - Click',
  SHOPDIRECTORY_OFFER_CODE_COPIED: 'ShopDirectory - Offer Code - Copied',
  SHOPDIRECTORY_OFFER_HALF_SHEET_VIEWED: 'ShopDirectory - Offer Half Sheet - Viewed',
  SHOPDIRECTORY_OFFER_HALF_SHEET_SHARED: 'ShopDirectory - Offer Half Sheet - Shared',
  SHOPDIRECTORY_SEARCH_BAR_CLICK: 'ShopDirectory - Search Bar - Click',
  SHOPDIRECTORY_SEARCH_IN_STORE_MAP_FILTER_CLICK:
    'ShopDirectory - Search In-Store Map Filter - Click',
  SHOPDIRECTORY_SEARCH_RESULTS_VIEW: 'ShopDirectory - Search Results - View',
  SHOPDIRECTORY_SEARCH_STORE_FILTER_CLICK: 'ShopDirectory - Search Store Filter - Click',
  SHOPDIRECTORY_SEARCH_TERM_CLICK: 'ShopDirectory - Search Term - Click',
  SHOPDIRECTORY_SEARCH_SERVICES_CATEGORIES_VIEW:
    'ShopDirectory - Search Services Categories - View',
  SHOPDIRECTORY_SEARCH_SERVICES_CATEGORY_CLICK: 'ShopDirectory - Search Services Category - Click',
  SHOPDIRECTORY_STORE_CLICK: 'ShopDirectory - Store - Click',
  SHOPDIRECTORY_STORE_FAVORITE: 'ShopDirectory - Store - Favorite',
  SHOPDIRECTORY_STORE_UNFAVORITE: 'ShopDirectory - Store - UnFavorite',
  SHOPDIRECTORY_CATEGORY_CLICK: 'ShopDirectory - Category - Click',
  SHOPDIRECTORY_PRODUCT_MISSING_IMAGE: 'ShopDirectory - Product - Missing Image',
  SHOP_METADATA_MISSING: 'Shop Metadata Missing',

  // Referral entry points
  F2F_PLACEMENT_TITLE: 'F2F_placement',
  F2F_PLACEMENT_APPACCOUNT: 'app account',
  F2F_PLACEMENT_APPACCOUNT_TILE: 'app account tile',

  // Loyalty
  OFFER_SHARE_SHEET_FAILURE: 'Loyalty - Offer share sheet failure',
  OFFER_SHARE_SHEET_SUCCESS: 'Loyalty - Offer share sheet - Successfully shared',
  GPC_INVITE_SUCCESS: 'Loyalty - GPC invite success',
  GPC_INVITE_FAILURE: 'Loyalty - GPC invite failure',

  // Inbox
  INBOX_MESSAGE_TAPPED: 'messageTapped',

  // Over-the-air updates
  CODEPUSH_DEPLOY_SUCCESS: 'Codepush - Deploy - Success',
  CODEPUSH_DEPLOY_FAILURE: 'Codepush - Deploy - Failure',

  // In-app browser
  BROWSER_NAVIGATE_NAVIGATION_STARTED: 'Browser Navigate NavigationStarted',
  BROWSER_NAVIGATE_NAVIGATION_PROGRESS: 'Browser Navigate NavigationProgress',
  BROWSER_NAVIGATE_NAVIGATION_FINISHED: 'Browser Navigate NavigationFinished',
  BROWSER_NAVIGATE_NAVIGATION_FAILED: 'Browser Navigate NavigationFailed',
  BROWSER_CHECKOUT_COMPLETED: 'Browser Checkout Completed',
  BROWSER_CHECKOUT_LOADED: 'Browser Checkout Loaded',
  BROWSER_CHECKOUT_ERROR: 'Browser Checkout Error',

  // Pay-day alignment
  POP_UP_CHOOSE_PREFERRED_DAY_VIEWED: 'Align Pay Day - Pop Up - Choose a Preferred Day Viewed',
  POP_UP_CHOOSE_PREFERRED_DAY_CLICKED: 'Align Pay Day - Pop Up - Choose a Preferred Day Clicked',
  POP_UP_PREFERRED_DAY_CLICKED: 'Align Pay Day - Pop Up - Preferred Day Clicked',
  POP_UP_OK_BUTTON_CLICKED: 'Align Pay Day - Pop Up - Ok Button Clicked',
  SETTING_CHOOSE_PREFERRED_DAY_VIEWED: 'Align Pay Day - Setting - Choose a Preferred Day Viewed',
  SETTING_CHOOSE_PREFERRED_DAY_CLICKED: 'Align Pay Day - Setting - Choose a Preferred Day Clicked',
  SETTING_PREFERRED_DAY_CLICKED: 'Align Pay Day - Setting - Preferred Day Clicked',
  SETTING_OK_BUTTON_CLICKED: 'Align Pay Day - Setting - Ok Button Clicked',
  TURNOFF_PREFERRED_PAYMENT_DAY_CLICKED: 'Align Pay Day - Turn Off Preferred Payment Day Clicked',
  TURNOFF_BUTTON_CLICKED: 'Align Pay Day - Turn Off Button Clicked',
  SET_PREFERRED_DAY_BUTTON_CLICKED: 'Align Pay Day - Set Preferred Day Button Clicked',
  CLOSE_BUTTON_CLICKED: 'Align Pay Day - Close Button Clicked',
} as const;
