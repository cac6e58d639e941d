/** Typed on the screen for codes. */
export const ADD_PROMO_CODE_CONTEXT_PROFILE = 0;
/** Carried by a link to the wallet. */
export const ADD_PROMO_CODE_CONTEXT_DEEPLINK = 1;

/** Where a code came from. */
export type AddPromoContext =
  | typeof ADD_PROMO_CODE_CONTEXT_PROFILE
  | typeof ADD_PROMO_CODE_CONTEXT_DEEPLINK;

export interface PromoVerifyState {
  /** Of the last code that was answered. */
  context: AddPromoContext;
  successMessage: string | null;
  errorMessage: string | null;
}
