/** The steps of the redesigned flow. */
export const ACCOUNT_STEP = 1;
export const SMS_STEP = 2;
export const PROFILE_STEP = 3;
