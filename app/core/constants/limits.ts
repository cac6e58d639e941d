export const MAX_CVV_LENGTH = 3;
export const MAX_CVV_AMEX_LENGTH = 4;
/** As displayed: the digits with their separating spaces. */
export const MAX_NUMBER_LENGTH = 19;
/** Of the month field and of the year field, each. */
export const MAX_EXPIRY_LENGTH = 2;
export const MAX_FIRST_SIX_LENGTH = 6;
export const MAX_MOBILE_LENGTH = 10;
export const VERIFICATION_CODE_LENGTH = 6;
export const MINIMUM_PHONE_NUMBER_LENGTH = 8;
export const MINIMUM_EMAIL_ADDRESS_LENGTH = 3;

/** Points, for a drag that a tap must not start: no gesture needs it yet. */
export const DRAG_THRESHOLD = 30;
/** Milliseconds. */
export const STANDARD_ANIMATION_DURATION = 300;
export const SHOW_BUDGETING_TOOLTIP_TIMES = 3;
/** Milliseconds after the first login from which a launch counts as the second one. */
export const FIRST_AND_SECOND_LAUNCH_TIME_INTERVAL = 86_400_000;
/** Percentage from which the in-app browser counts a page as loaded. */
export const DEFAULT_SUFFICIENT_LOAD_PROGRESS_THRESHOLD = 30;

/** Messages of the inbox asked for at a time. */
export const INBOX_PAGE_SIZE = 20;
