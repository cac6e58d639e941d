/** Page of the shop host to which a bank's own log-in returns. */
export const REDIRECT_URI = 'account/plaid-oauth';

export const ACH_BANK_ACCOUNT_METHOD_TYPE = 'ACH_BANK_ACCOUNT';
export const TINDLE_PAY_METHOD_TYPE = 'TINDLE_PAY';

/** What the note on a linked account's currency names. Who may link one, the back-end decides. */
export const ACH_SUPPORTED_CURRENCIES = ['US'] as const;

export const BANK_LOGO_SIZE = 48;

/** Shared by the warning as the accounts load and that of an order, so that only one of them shows. */
export const UNLINKED_TOAST_ID = 'unlinked-toast';
