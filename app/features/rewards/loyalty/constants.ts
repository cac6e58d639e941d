/** Marks of the device, whoever is signed in. They outlive a sign-out. */
export const HAS_SHOWN_LOYALTY_HUB_TUTORIAL = '@Lumora:hasShownLoyaltyHubTutorial';
export const LAST_NUMBER_OFFERS_TO_ACTIVATE = '@Lumora:lastNumberOffersToActivate';
export const IS_A_NON_HELD_OUT_USER = '@Lumora:isANonHeldOutUser';
export const LAST_LOYALTY_TIER_UNLOCKED_ID = '@Lumora:lastLoyaltyTierUnlockedId';
export const HAS_SHOWN_IN_APP_BROWSER_LOYALTY_OFFER_TOAST =
  '@Lumora:hasShownInAppBrowserLoyaltyOfferToast';
export const HAS_SHOWN_GPC_SUCCESS_SCREEN = '@Lumora:hasShownGPCSuccessScreen';
export const HAS_SHOWN_OFFER_SHARING_TOOLTIP = '@Lumora:hasShownOfferTooltip';

/** The back-end's answer for a consumer whom the program leaves out. */
export const NOT_FOUND = 'NOT_FOUND';

export const LOYALTY_SNACKBAR_DURATION = 5000;

/** What the final payment of an order earns. */
export const FINAL_PAYMENT_POINTS = 40;
