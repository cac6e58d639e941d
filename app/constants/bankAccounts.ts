/** Page of the shop host to which a bank's own log-in returns. */
export const REDIRECT_URI = 'account/plaid-oauth';
